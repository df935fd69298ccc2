namespace Quarn.Locations;

public enum BrushTypeEnum { Default = 0, Square = 1, Spray = 2 }

/// <summary>One size step of a brush.</summary>
public sealed class BrushSizeSetting
{
    [Authored] public float SizeMod = 1f;
    [Authored] public float Alpha = 1f;
    [Authored] public bool CanDrip;

    /// <summary>At 1 a spray fills nearly its whole disc; at 0 it thins out from the middle to the rim.</summary>
    [Authored] public float SprayThickness = 1f;
}

/// <summary>A brush, spray can or sponge as content describes it.</summary>
public sealed class BrushSettings
{
    static readonly BrushSizeSetting OnlySize = new();

    [Authored] public BrushTypeEnum Type;

    /// <summary>Keeps painting while the finger rests.</summary>
    [Authored] public bool ConstantDraw;

    /// <summary>Joins the finger's samples, so that a fast stroke has no gaps.</summary>
    [Authored] public bool ConnectDrawnBrushes = true;

    /// <summary>The size in pixels of a brush without an <see cref="Area"/>.</summary>
    [Authored] public int Diameter = 64;

    [Authored] public CollisionArea? Area;

    /// <summary>Blends with the paint beneath instead of replacing it.</summary>
    [Authored] public bool UseAdditiveColors;

    [Authored] public PlayRandomClip DrawSoundStart = new(), DrawSoundMoving = new(), DrawSoundEnd = new();
    [Authored] public BrushSizeSetting[] Sizes = [];

    /// <summary>The brush in pixels, at the surface's size step and resolution.</summary>
    public BrushTip TipOn(DrawSurface surface)
    {
        var size = Sizes.Length == 0 ? OnlySize : Sizes[Math.Clamp(surface.CurrentSizeIndex, 0, Sizes.Length - 1)];
        var extent = Area is { BoxTestRect.Width: > 0f } ? Area.GetLocalSize() * surface.ResolutionScaler : new(Diameter);
        return new(Type, (int)(size.SizeMod * (int)extent.X), (int)(size.SizeMod * (int)extent.Y), UseAdditiveColors, size);
    }

    public void PlaySounds(TouchPhase phase, Node emitter)
    {
        PlayWhile(DrawSoundStart, phase == TouchPhase.Began);
        PlayWhile(DrawSoundMoving, phase == TouchPhase.Moved || (phase == TouchPhase.Stationary && ConstantDraw));
        PlayWhile(DrawSoundEnd, phase == TouchPhase.Ended);

        void PlayWhile(PlayRandomClip sound, bool isDue)
        {
            if (isDue) sound.PlayAt(emitter);
            else if (sound.IsPlaying) sound.Stop();
        }
    }
}
