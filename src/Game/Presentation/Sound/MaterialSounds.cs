namespace Quarn.Presentation;

/// <summary>What a thing sounds like when it is handled.</summary>
public enum AudioTypeEnum { Hard = 0, Light = 1, Wet = 2, Soft = 3, None = 4, GlassLike = 5 }

/// <summary>The shared sounds of picking up and putting down, by material and by water.</summary>
static class MaterialSounds
{
    public static SoundClip? For(Node thing, SoundEvents soundEvent, AudioTypeEnum material) => null; // PENDING(sound): needs the packages
}
