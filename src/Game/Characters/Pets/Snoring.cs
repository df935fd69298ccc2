namespace Quarn.Characters;

/// <summary>What is heard and seen of a pet's sleep: snores, bubbles, and now and then a dream.</summary>
public sealed class Snoring : VornComponent
{
    /// <summary>Rises from the mouth.</summary>
    [Authored] public Template? SleepParticles;

    [Authored] public Node? SleepBubble;

    /// <summary>Small pets snore higher.</summary>
    [Authored] public float Pitch = 1f;

    Node? spawnedParticles;
    AudioParams? snore;

    Pet Pet => (Pet)Owner;

    public void Begin()
    {
        Sleep.PlayLieDownSound(Pet);
        snore = Sleep.SnoreOf(ResourcePackageGeneral.Instance?.Sfx_SleepAdult, Node, Pitch);
        Resume();
        spawnedParticles = Makeover.Show(SleepParticles, Pet.MyMouth?.Node ?? Node);
        SleepBubble?.Active = Game.Random.Value < Sleep.ChanceOfDream && Pet.HeldBy is null;
        Owner.Restack();
    }

    /// <summary>A dream would hide the face of whoever takes the pet into their arms.</summary>
    public void EndDream() => SleepBubble?.Active = false;

    public void End()
    {
        Pause();
        snore = null;
        spawnedParticles.OrNull()?.Destroy();
        EndDream();
    }

    /// <summary>A pet that is shut away is not heard.</summary>
    public void Pause() => AudioManager.Stop(snore);

    public void Resume()
    {
        if (snore is not null && Pet.IsLive) AudioManager.Play(snore);
    }
}
