namespace Quarn.Navigation;

/// <summary>Leads from the map back to the start screen, on a tap or on Escape.</summary>
public sealed class HomeButton : BaseButton, IUpdate
{
    public event Action? Leaving;

    public void Update(float dt)
    {
        if (World.Input.WentDown(Key.Escape) && !LoadingManager.LockGuiInteractions) Action();
    }

    protected override void Action()
    {
        if (PlaysetPlugin.StartScene is not { } start) return;

        LoadingManager.TransitionToScene(start);
        Leaving?.Invoke();
    }
}
