namespace Quarn.Places;

/// <summary>What the <see cref="Sun"/> tints as it turns: the sky, the clouds, and any other drawings.</summary>
public sealed class SkyColors
{
    [Authored] public SkyGradient? SkyGradient;

    /// <summary>Skies of one colour, for a scene without a gradient.</summary>
    [Authored] public List<SvgMeshInterface> SkyMeshInterfaces = [];

    /// <summary>At the horizon.</summary>
    [Authored] public Color SkyColorDay = Color.White;

    /// <summary>At the top of the gradient.</summary>
    [Authored] public Color SkyColorDay2 = Color.White;

    [Authored] public Color SkyColorNight = Color.White;
    [Authored] public Color SkyColorNight2 = Color.White;

    [Authored] public List<SvgMeshInterface> CloudMeshInterfaces = [];
    [Authored] public Color CloudColorNight = Color.White;

    [Authored] public List<SvgMeshInterface> MiscMeshInterfaces = [];
    [Authored] public Color MiscColorNight = Color.White;

    public void Show(float dayToNight)
    {
        if (SkyGradient is not null) Paint(SkyGradient, dayToNight);
        else Tint(SkyMeshInterfaces, Horizon(dayToNight));

        Tint(CloudMeshInterfaces, Color.Lerp(Color.White, CloudColorNight, dayToNight));
        Tint(MiscMeshInterfaces, Color.Lerp(Color.White, MiscColorNight, dayToNight));
    }

    public void Paint(SkyGradient sky, float dayToNight) =>
        sky.Paint(Color.Lerp(SkyColorDay2, SkyColorNight2, dayToNight), Horizon(dayToNight));

    Color Horizon(float dayToNight) => Color.Lerp(SkyColorDay, SkyColorNight, dayToNight);

    static void Tint(List<SvgMeshInterface> drawings, Color color)
    {
        foreach (var drawing in drawings) drawing.SetColor(color);
    }
}
