namespace Quarn.Characters;

/// <summary>What is heard of a character or pet that is touched on the toilet.</summary>
static class ToiletSounds
{
    const float ChanceOfFart = 0.6f;

    public static AudioParams? Play(Node sitter, float pitch)
    {
        if (ResourcePackageGeneral.Instance is not { } sounds) return null;

        var farts = sounds.Sfx_Farts;
        var doesFart = farts.Length > 1 && Game.Random.Value < ChanceOfFart;
        var clip = doesFart ? farts[Game.Random.Range(1, farts.Length)] : sounds.Sfx_PutInToilet;
        var sound = AudioParams.Create(clip, sitter, pitch: pitch);
        AudioManager.Play(sound);
        return sound;
    }
}
