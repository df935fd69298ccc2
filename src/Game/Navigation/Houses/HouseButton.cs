namespace Quarn.Navigation;

/// <summary>A house that gives way under a finger, and tells a tap from a drag of the map.</summary>
public abstract class HouseButton : Component
{
    [Authored] public Squash Squash = null!;

    TouchInputParser parser = null!;

    /// <summary>Where on the screen the finger went down, for as long as it may still become a tap.</summary>
    Vector2? tapBegan;

    protected abstract bool TakesTouches { get; }

    protected override void Created()
    {
        parser = Node.Need<TouchInputParser>();
        parser.OnPick += Pick;
        parser.OnMove += Move;
        parser.OnRelease += Release;
        parser.OnForceRelease += Release;
    }

    protected virtual void SetPushed(bool isPushed) => Squash.SetPushed(isPushed);

    protected abstract void Tapped();

    void Pick(Touch touch, bool inside)
    {
        if (!IsLive || !TakesTouches || LoadingManager.LockGuiInteractions) return;

        tapBegan = touch.Position;
        SetPushed(true);
    }

    // Both points go through the camera as it is now, for it may move with the finger.
    void Move(Touch touch, bool inside)
    {
        if (tapBegan is not { } began || parser.TargetCamera is not { } camera) return;

        if (Vector2.Distance(camera.ScreenToWorld(began), parser.WorldPointOf(touch)) >= parser.TouchMoveThreshold) LetGo();
    }

    void Release(Touch touch, bool inside)
    {
        if (tapBegan is null) return;

        LetGo();
        if (!inside || touch.Phase == TouchPhase.Cancelled) return;
        if (!LoadingManager.LockGuiInteractions && !TouchParserManager.Instance.BlockAllInputs) Tapped();
    }

    void LetGo()
    {
        tapBegan = null;
        SetPushed(false);
    }
}
