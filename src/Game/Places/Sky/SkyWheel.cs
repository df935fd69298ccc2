namespace Quarn.Places;

/// <summary>A sun and a moon that go round with the scene's <see cref="Sun"/>. A tap on the one that is up turns them.</summary>
public sealed class SkyWheel : Component, IUpdate
{
    /// <summary>The node that turns, with both bodies on it.</summary>
    [Authored] public Node Sky = null!;

    [Authored] public CelestialBody SunBody = null!;
    [Authored] public CelestialBody MoonBody = null!;
    [Authored] public TouchInputParser TouchParser = null!;

    protected override void TurnedOn()
    {
        TouchParser.OnRelease += OnRelease;
        if (HasStarted) ScrollingBackground.RegisterFallthrough(TouchParser);
    }

    protected override void Start()
    {
        ScrollingBackground.RegisterFallthrough(TouchParser);
        Update(0f);
    }

    public void Update(float dt)
    {
        if (Sun.GetInstance() is not { } sun) return;

        Sky.LocalAngle = sun.SkyAngle;
        var (up, down) = sun.ShowsDay ? (SunBody, MoonBody) : (MoonBody, SunBody);
        up.InitAnimation();
        if (!sun.IsRotating) down.PauseAnimation();
    }

    protected override void TurnedOff()
    {
        TouchParser.OnRelease -= OnRelease;
        ScrollingBackground.ReleaseFallthrough(TouchParser);
    }

    // A slow press counts too; a scroll that began on the sun does not.
    void OnRelease(Touch touch, bool insideTouchArea)
    {
        if (insideTouchArea && (touch.IsTapNotSwipe || !touch.HasMoved)) Sun.GetInstance()?.Toggle();
    }
}
