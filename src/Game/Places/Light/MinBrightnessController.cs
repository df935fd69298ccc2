/*
 * Sets the least brightness of LitUpObject by the share of its switches that are on. Start gathers
 * the tappables and listens to both their events. Each event counts them all afresh, so there is
 * no running count to keep in step.
 */
namespace Quarn.Places;

/// <summary>Brightens one drawing in the dark by the number of its switches that are on: a statue with floodlights.</summary>
public sealed class MinBrightnessController : Component, IChecksContent
{
    /// <summary>Things or props with a tappable.</summary>
    [Authored] public List<ComponentContainer> LightSwitches = [];

    [Authored] public SvgMeshInterface LitUpObject = null!;
    [Authored] public float LightLevelForOneLight = 0.6f;
    [Authored] public float MaxLightLevel = 0.9f;

    TappableObject[] tappables = [];

    [Reported] public float Level => LitUpObject.Lit.MinimumBrightness;

    public void UpdateNumberOfLitSwitches()
    {
        var lit = tappables.Count(tappable => tappable.IsOn);
        // None lit is a case apart, which also keeps an empty array from 0 / 0. Of three switches,
        // one lit gives 0.6 + 0.3 / 3 = 0.7, and three give 0.9.
        LitUpObject.Lit.MinimumBrightness =
            lit == 0 ? 0f : Maths.Lerp(LightLevelForOneLight, MaxLightLevel, lit / (float)tappables.Length);
    }

    public void CheckContent(Action<string> complain)
    {
        if (LightSwitches.Count == 0) complain("It needs at least one of LightSwitches.");
    }

    protected override void Start()
    {
        // Owners without a tappable drop out, so they do not lower the share.
        tappables = [.. LightSwitches.Select(owner => owner.GetPart<TappableObject>()).OfType<TappableObject>()];
        foreach (var tappable in tappables)
        {
            tappable.OnTurnedOn += HandleSwitchToggle;
            tappable.OnTurnedOff += HandleSwitchToggle;
        }
        UpdateNumberOfLitSwitches();
    }

    void HandleSwitchToggle(bool silently, bool remotely) => UpdateNumberOfLitSwitches();
}
