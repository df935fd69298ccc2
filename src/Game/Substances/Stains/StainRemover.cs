namespace Quarn.Substances;

/// <summary>Makes an item a sponge or brush, which fades the stains and mud under it a little at each move.</summary>
public sealed class StainRemover : VornComponent, IChecksContent
{
    const float MudPerMove = 0.01f;

    [Authored] public bool Enabled;
    [Authored] public CollisionArea? DetectionArea;
    [Authored] public PlayRandomClip ScrubSound = new();

    /// <summary>Gives one particle for each step of scrubbing.</summary>
    [Authored] public ParticleSystem? ScrubParticles;

    public override void Awake(ComponentContainer owner)
    {
        if (!Enabled) return;

        base.Awake(owner);
    }

    public void OnMove()
    {
        if (!Enabled) return;

        var hasScrubbed = false;
        foreach (var receiver in StainReceiver.AllStainReceivers) hasScrubbed |= receiver.Scrub(DetectionArea!);
        foreach (var mud in DirtComponent.AllDirtComponents) hasScrubbed |= Scrub(mud);
        if (!hasScrubbed) return;

        ScrubSound.Play();
        ScrubParticles?.Emit(1);
    }

    public void CheckContent(Action<string> complain)
    {
        if (Enabled && DetectionArea is null) complain("Stain removers need a detection area");
    }

    bool Scrub(DirtComponent mud)
    {
        if (!mud.IsDirty || !DetectionArea!.Touches(mud.OwnerPet.WorldCollisionDetector.GroundCollisionBox)) return false;

        mud.Scrub(MudPerMove);
        return true;
    }
}
