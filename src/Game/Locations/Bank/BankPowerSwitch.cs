/*
 * Lets the lamps follow the lever with a delay. A switch of the lever that is not silent starts a
 * routine, which waits for the lever's animation and then sets each lamp to the lever's state. A
 * world save that falls into the wait ends it early.
 */
namespace Quarn.Locations;

/// <summary>Switches all the lamps once the lever of the prop on its node has gone over.</summary>
public sealed class BankPowerSwitch : Component, INeedsRest
{
    [Authored] public SceneLamp[] Lamps = [];

    TappableObject lever = null!;
    Routine? toggleRoutine;

    bool INeedsRest.IsAtRest => toggleRoutine is not { IsRunning: true };

    protected override void Created() => lever = Node.Need<EffectObject>().Tappable;

    protected override void TurnedOn()
    {
        lever.OnSwitched += OnSwitched;
        OvraSerialization.Instance.GoingToSaveWorld += OnWillSaveWorld;
    }

    protected override void TurnedOff()
    {
        lever.OnSwitched -= OnSwitched;
        OvraSerialization.Instance.GoingToSaveWorld -= OnWillSaveWorld;
    }

    void OnSwitched(bool silently, bool remotely)
    {
        if (silently) return;

        // A second throw restarts the wait, so the lamps change only once, to where the lever ends
        // up.
        toggleRoutine?.Stop();
        toggleRoutine = Run(Toggle());
    }

    IEnumerator<Wait> Toggle()
    {
        yield return Wait.Seconds(lever.ToggleAnimation?.Duration ?? 0f);
        SwitchLamps(silently: false);
    }

    void OnWillSaveWorld(bool pauseSaving)
    {
        // Without this the save would hold the lever in its new position and the lamps in their
        // old one.
        if (toggleRoutine is not { IsRunning: true }) return;

        toggleRoutine.Stop();
        SwitchLamps(silently: true);
    }

    void SwitchLamps(bool silently)
    {
        foreach (var lamp in Lamps) lamp.Tappable.SetOn(lever.IsOn, silently);
    }
}
