namespace Quarn.Behaviours;

/// <summary>Opens and closes a hidden part of the place, such as a cellar, with the toggle on its node.</summary>
public sealed class ToggleScrollingAreasOnTap : Component
{
    public enum HowToDoStuffEnum { UseAlternativeAreasWhenTurnedOn, UseAlternativeAreasWhenTurnedOff }

    /// <summary>The hidden part's floor. Nothing lands on it while the part is closed.</summary>
    [Authored] public WorldSurface? ToggleSurface;

    [Authored] public HowToDoStuffEnum HowToDoStuff = HowToDoStuffEnum.UseAlternativeAreasWhenTurnedOff;

    int? surfaceLayer;

    TappableObject Toggle => field ??= Node.Need<ISwitchable>().Toggle;

    protected override void TurnedOn() => Toggle.OnSwitched += OnSwitched;

    protected override void TurnedOff() => Toggle.OnSwitched -= OnSwitched;

    void OnSwitched(bool silently, bool remotely)
    {
        var isOpen = Toggle.IsOn == (HowToDoStuff == HowToDoStuffEnum.UseAlternativeAreasWhenTurnedOn);
        ScrollingBackground.GetInstance()?.SwitchToAlternativeArea(isOpen, shouldTryMoveCamera: !silently);
        if (ToggleSurface?.Node is not { } floor) return;

        surfaceLayer ??= floor.Layer;
        floor.Layer = isOpen ? surfaceLayer.Value : LayerFlags.IgnoreRaycast.Number();
    }
}
