namespace Quarn.Presentation;

/// <summary>What a thing sounds like when it is handled.</summary>
public enum AudioTypeEnum { Hard = 0, Light = 1, Wet = 2, Soft = 3, None = 4, GlassLike = 5 }

/// <summary>Splashes when handled in water. A thing without this counts as dry.</summary>
public interface ICanBeInWater
{
    bool IsInWater { get; }

    bool ShouldIFloat();
}

/// <summary>A character: put down on dry land, it makes the sound of feet whatever its material.</summary>
public interface ILandsOnFeet
{
    /// <summary>How high its feet sound: a baby's above 1, a grown-up's below.</summary>
    float PitchOfFeet => 1f;
}

/// <summary>The shared sounds of picking up and putting down, by material and by water.</summary>
static class MaterialSounds
{
    static ResourcePackageGeneral? General => ResourcePackageGeneral.Instance;

    static ResourcePackageWater? Water => ResourcePackageWater.Find();

    public static SoundClip? For(Node thing, SoundEvents soundEvent, AudioTypeEnum material)
    {
        if (soundEvent is not (SoundEvents.Pickup or SoundEvents.DropDown)) return null;

        var isPickup = soundEvent == SoundEvents.Pickup;
        if (thing.Get<ICanBeInWater>() is { IsInWater: true } swimmer) return InWater(swimmer, isPickup, material);
        return !isPickup && thing.Get<ILandsOnFeet>() is not null ? General?.Sfx_CharacterDrop : OnLand(isPickup, material);
    }

    static SoundClip? OnLand(bool isPickup, AudioTypeEnum material) => material switch
    {
        AudioTypeEnum.Hard => General?.Sfx_PickUpHard,
        AudioTypeEnum.Light => General?.Sfx_PickUpLight,
        AudioTypeEnum.Wet => General?.Sfx_PickUpWet,
        AudioTypeEnum.Soft => General?.Sfx_PickUpSoft,
        AudioTypeEnum.GlassLike => isPickup ? General?.Sfx_PickUpGlassLike : General?.Sfx_PutDownGlassLike,
        _ => null,
    };

    static SoundClip? InWater(ICanBeInWater thing, bool isPickup, AudioTypeEnum material) => material switch
    {
        AudioTypeEnum.None => null,
        _ when isPickup => thing.ShouldIFloat() ? Water?.PickUpFromWater : Water?.PickUpFromWaterBottom,
        AudioTypeEnum.Light or AudioTypeEnum.Soft => Water?.DropInWaterLight,
        _ => Water?.DropInWaterHard,
    };
}
