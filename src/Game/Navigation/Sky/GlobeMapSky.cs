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
        var wanted = CurrentColors;
        var eased = Lerp(shown ?? wanted, wanted, dt * EasingRate);
        shown = eased;
        Game.MainCamera?.Background = eased.Top; // The bars beside a very wide window.
        Paint((Color32)eased.Top, (Color32)eased.Bottom);
    }

    protected override Mesh MakeMesh()
    {
        var mesh = Mesh.Quad(new(new(-Size.X / 2f, OffsetY), new(Size.X / 2f, OffsetY + Size.Y)), Material.Opaque);
        mesh.Colors = new Color32[mesh.Vertices.Length];
        return mesh;
    }

    void Paint(Color32 top, Color32 bottom)
    {
        if (Mesh is not { Colors: { } corners } mesh || (corners[0] == bottom && corners[2] == top)) return;

        corners[0] = corners[1] = bottom;
        corners[2] = corners[3] = top;
        mesh.Changed();
    }

    static (Color Top, Color Bottom) ColorsOver(GlobeDistrict district)
    {
        var byDay = (district.SkyColorDayTop, district.SkyColorDayBottom);
        var atNight = (district.SkyColorNightTop, district.SkyColorNightBottom);
        return Lerp(byDay, atNight, SceneLighting.Instance?.DayToNight ?? 0f);
    }

    static (Color Top, Color Bottom) Lerp((Color Top, Color Bottom) from, (Color Top, Color Bottom) to, float share) =>
        (Color.Lerp(from.Top, to.Top, share), Color.Lerp(from.Bottom, to.Bottom, share));
}
