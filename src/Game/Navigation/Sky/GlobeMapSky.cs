namespace Quarn.Navigation;

/// <summary>The sky behind the globe. Its top and bottom colours follow the district in view and the time of day.</summary>
public sealed class GlobeMapSky : SkyGradient, ILateUpdate
{
    [Authored] public GlobeMapDistrictManager DistrictManager = null!;
    [Authored] public MapAnimationManager AnimationManager = null!;

    /// <summary>How much of the neighbour's colour there is, by the progress towards it.</summary>
    [Authored] public Curve InterpolationCurve = Curve.Of(Ease.Linear);

    const float EasingRate = 10f;

    SkyTones? shown;

    /// <summary>The colours that it is easing towards.</summary>
    public SkyTones CurrentColors
    {
        get
        {
            if (AnimationManager.RunningAnimation is { } arrival) return arrival.GetSkyColor(this);

            var (center, neighbor, progress) = DistrictManager.Blend;
            return GetSkyColorsForDistricts(center, neighbor, progress);
        }
    }

    public SkyTones GetSkyColorsForDistricts(GlobeDistrict center, GlobeDistrict neighbor, float progress) =>
        SkyTones.Lerp(center.SkyAt(Sun.DayToNight), neighbor.SkyAt(Sun.DayToNight), InterpolationCurve.Evaluate(progress));

    /// <summary>The sky's colour at a height. The share is measured against the top's y, not against the sky's height.</summary>
    public Color ColorAt(float worldY)
    {
        var (top, bottom) = CurrentColors;
        return Color.Lerp(bottom, top, (worldY - OffsetY) / (OffsetY + Size.Y));
    }

    public void LateUpdate(float dt)
    {
        var wanted = CurrentColors;
        var eased = SkyTones.Lerp(shown ?? wanted, wanted, dt * EasingRate);
        shown = eased;
        Game.MainCamera?.Background = eased.Top; // The background shows in the bars beside a very wide window.
        Paint(eased.Top, eased.Bottom);
    }
}

public readonly record struct SkyTones(Color Top, Color Bottom)
{
    public static SkyTones Lerp(SkyTones from, SkyTones to, float share) =>
        new(Color.Lerp(from.Top, to.Top, share), Color.Lerp(from.Bottom, to.Bottom, share));
}
