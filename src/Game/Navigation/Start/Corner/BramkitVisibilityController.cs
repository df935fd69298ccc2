namespace Quarn.Navigation;

/// <summary>Lets the host's tiles show shortly after the start screen opens, and hides them under popups and gates.</summary>
public sealed class BramkitVisibilityController : Component
{
    const float Delay = 0.8f;

    public void Initialize(StartScreenState startScreenState)
    {
        Run(ShowLater());
        startScreenState.OnPopupStateChanged += HandlePopupStateChange;
    }

    public void ShowBramkit()
    {
        StopRoutines();
        Facade.ShowGUI();
    }

    [Operation]
    public void HideBramkit()
    {
        StopRoutines();
        Facade.HideGUI();
    }

    // However the start screen is left, the tiles must not follow.
    protected override void TurnedOff() => HideBramkit();

    static IEnumerator<Wait> ShowLater()
    {
        yield return Wait.Seconds(Delay);
        Facade.ShowGUI();
    }

    void HandlePopupStateChange(StartScreenPopup popup)
    {
        if (popup == StartScreenPopup.None) ShowBramkit();
        else HideBramkit();
    }
}
