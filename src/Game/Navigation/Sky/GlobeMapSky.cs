namespace Quarn.Navigation;

/// <summary>The sky behind the globe. Its top and bottom colours follow the district in view and the time of day.</summary>
public sealed class GlobeMapSky : Renderer, ILateUpdate
{
    [Authored] public GlobeMapDistrictManager DistrictManager = null!;

    /// <summary>How much of the neighbour's colour there is, by the progress towards it.</summary>
    [Authored] public Curve InterpolationCurve = Curve.Of(Ease.Linear);

    [Authored] public Vector2 Size = new(200f, 20f);

    /// <summary>The y of its lower edge.</summary>
    [Authored] public float OffsetY = -5f;

    const float EasingRate = 10f;

    (Color Top, Color Bottom)? shown;

    /// <summary>The colours that it is easing towards.</summary>
    public (Color Top, Color Bottom) CurrentColors
    {
        get
        {
            var (center, neighbor, progress) = DistrictManager.Blend;
            return Lerp(ColorsOver(center), ColorsOver(neighbor), InterpolationCurve.Evaluate(progress));
        }
    }

    /// <summary>Measured against the top's y, not the sky's height: all that is high has the top's colour.</summary>
    public Color ColorAt(float worldY)
    {
        var (top, bottom) = CurrentColors;
        return Color.Lerp(bottom, top, (worldY - OffsetY) / (OffsetY + Size.Y));
    }

    public void LateUpdate(float dt)
    {
        var (top, bottom) = (shown = Lerp(shown ?? CurrentColors, CurrentColors, dt * EasingRate)).Value;
        Game.MainCamera?.Background = top; // The bars beside a very wide window.
        if (Mesh is not { Colors: { } colors } mesh || (colors[0], colors[2]) == ((Color32)bottom, (Color32)top)) return;

        colors[0] = colors[1] = (Color32)bottom;
        colors[2] = colors[3] = (Color32)top;
        mesh.Changed();
    }

    protected override Mesh MakeMesh()
    {
        var mesh = Mesh.Quad(new(new(-Size.X / 2f, OffsetY), new(Size.X / 2f, OffsetY + Size.Y)), Material.Opaque);
        mesh.Colors = new Color32[mesh.Vertices.Length];
        return mesh;
    }

    static (Color Top, Color Bottom) ColorsOver(GlobeDistrict district) => Lerp(
        (district.SkyColorDayTop, district.SkyColorDayBottom), (district.SkyColorNightTop, district.SkyColorNightBottom),
        SceneLighting.Instance?.DayToNight ?? 0f);

    static (Color Top, Color Bottom) Lerp((Color Top, Color Bottom) from, (Color Top, Color Bottom) to, float share) =>
        (Color.Lerp(from.Top, to.Top, share), Color.Lerp(from.Bottom, to.Bottom, share));
}
