namespace Quarn.Ui;

public enum VornAspectRatio : byte { None = 0, Wide16x9 = 1, Tablet4x3 = 2, Phone812x375 = 3 }

/// <summary>A view's size and place on screens of one shape. Between two shapes it takes a blend.</summary>
public readonly record struct VornAspectOverride(
    [property: Authored] VornAspectRatio AspectRatio,
    [property: Authored] Vector2 Size,
    [property: Authored] Vector2 UIPosition)
{
    float Aspect => AspectRatio switch
    {
        VornAspectRatio.Wide16x9 => 16f / 9f,
        VornAspectRatio.Tablet4x3 => 4f / 3f,
        VornAspectRatio.Phone812x375 => 812f / 375f,
        _ => throw new ContentException($"Float value for aspect ratio {AspectRatio} has not been implemented"),
    };

    /// <summary>Beyond the narrowest and the widest of the list, that one holds as it is.</summary>
    public static VornAspectOverride Blend(VornAspectOverride[] overrides, float aspect)
    {
        VornAspectOverride? below = null, above = null;
        foreach (var entry in overrides)
        {
            if (entry.Aspect >= aspect && entry.Aspect < (above?.Aspect ?? float.MaxValue)) above = entry;
            if (entry.Aspect < aspect && entry.Aspect > (below?.Aspect ?? 0f)) below = entry;
        }

        var (from, to) = ((below ?? above)!.Value, (above ?? below)!.Value);
        var share = Maths.InverseLerp(from.Aspect, to.Aspect, aspect);
        return new(default, Vector2.Lerp(from.Size, to.Size, share), Vector2.Lerp(from.UIPosition, to.UIPosition, share));
    }
}
