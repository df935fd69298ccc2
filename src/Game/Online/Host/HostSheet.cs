namespace Quarn.Bramkit;

/// <summary>A panel of the host that covers the game, until its close button or Escape is pressed.</summary>
public abstract class HostSheet : Component, IUpdate
{
    const float SecondsToClose = 0.2f;
    const float BelowTheScreen = -12.5f;

    [Authored] public VornView Panel = null!;

    bool isClosing;

    public virtual void Update(float dt)
    {
        if (World.Input.WentDown(Key.Escape) && !ParentalLock.Visible && !LoadingManager.ScreenIsFading) Close();
    }

    [Operation]
    public void Close()
    {
        if (isClosing) return;

        isClosing = true;
        Panel.RejectsAllTouches = true;
        Panel.DOMoveY(BelowTheScreen, SecondsToClose).With(Ease.QuadIn).Then(Closed);
    }

    protected virtual void Closed() => Node.Destroy();
}
