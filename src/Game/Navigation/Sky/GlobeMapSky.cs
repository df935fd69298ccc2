namespace Quarn.Navigation;

/// <summary>The sky behind the globe. Its top and bottom colours follow the district in view and the time of day.</summary>
public sealed class GlobeMapSky : SkyGradient, ILateUpdate
{
    [Authored] public GlobeMapDistrictManager DistrictManager = null!;

    /// <summary>How much of the neighbour's colour there is, by the progress towards it.</summary>
    [Authored] public Curve InterpolationCurve = Curve.Of(Ease.Linear);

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

    /// <summary>The sky's colour at a height. The share is measured against the top's y, not against the sky's height.</summary>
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
        Game.MainCamera?.Background = eased.Top; // The background shows in the bars beside a very wide window.
        Paint(eased.Top, eased.Bottom);
    }

    static (Color Top, Color Bottom) ColorsOver(GlobeDistrict district)
    {
        var byDay = (district.SkyColorDayTop, district.SkyColorDayBottom);
        var atNight = (district.SkyColorNightTop, district.SkyColorNightBottom);
        return Lerp(byDay, atNight, Sun.DayToNight);
    }

    static (Color Top, Color Bottom) Lerp((Color Top, Color Bottom) from, (Color Top, Color Bottom) to, float share) =>
        (Color.Lerp(from.Top, to.Top, share), Color.Lerp(from.Bottom, to.Bottom, share));
}
