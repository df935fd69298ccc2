namespace Quarn.Behaviours;

/// <summary>Keeps a target on while any of several switches is in a certain state, and off otherwise.</summary>
public sealed class RemoteSwitchOr : Component, IChecksContent
{
    [Authored] public ISwitchable[] TapSwitches = [];
    [Authored] public ISwitchable TappableToTrigger = null!;
    [Authored] public TappableObject.StateEnum StateToCheckFor = TappableObject.StateEnum.On;

    bool IsAnyInState => Array.Exists(TapSwitches, source => source.Toggle.State == StateToCheckFor);

    public void CheckContent(Action<string> complain)
    {
        if (TappableToTrigger is null || TapSwitches.Contains(TappableToTrigger))
            complain("A RemoteSwitchOr needs a TappableToTrigger that is not one of its TapSwitches.");
    }

    // Listens from here on, when all switches have been loaded, and also while the target hides this node. A target that obeys
    // wires only has not shown its loaded state yet.
    protected override void Start()
    {
        TappableToTrigger.Toggle.SetOn(IsAnyInState, silently: true, remotely: true);
        foreach (var source in TapSwitches) source.Toggle.OnSwitched += HandleSwitchToggle;
    }

    protected override void Removed()
    {
        foreach (var source in TapSwitches) source.Toggle.OnSwitched -= HandleSwitchToggle;
    }

    void HandleSwitchToggle(bool silently, bool remotely)
    {
        if (TappableToTrigger.Toggle.IsOn != IsAnyInState) TappableToTrigger.Toggle.SetOn(IsAnyInState, silently, remotely: true);
    }
}
