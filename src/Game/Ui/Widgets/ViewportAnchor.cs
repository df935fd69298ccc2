namespace Quarn.Ui;

/// <summary>
/// Puts its node at a corner, an edge or the middle of what a camera shows: once, and again on request or in a new window shape.
/// </summary>
public sealed class ViewportAnchor : Component, IUpdate
{
    public enum XAnchorEnum { Left = 0, Center = 1, Right = 2 }

    public enum YAnchorEnum { Bottom = 0, Center = 1, Top = 2 }

    [Authored] public XAnchorEnum XAnchor;
    [Authored] public YAnchorEnum YAnchor;

    /// <summary>From that point to the node, in world units.</summary>
    [Authored] public Vector2 Anchor;

    /// <summary>Null means the main camera.</summary>
    [Authored] public Camera? ViewportCamera;

    [Authored] public bool PixelCorrect;
    [Authored] public bool UseSafeAreaInsets;
    [Authored] public bool SkipCorrectPositionOnAwake;
    [Authored] public bool DelayOneFrame;

    float screenWidth;

    public event Action? OnCorrectedPosition;

    public bool HasCorrectedPosition { get; private set; }

    // While a scene is created its camera is not yet turned on.
    Camera? Camera => ViewportCamera.OrNull() ?? Game.MainCamera ?? Game.Scenes.FindAll<Camera>().Find(camera => camera.IsMain);

    [Operation]
    public void CorrectPosition()
    {
        if (Camera is not { } camera) return;

        var area = UseSafeAreaInsets ? World.Screen.SafeArea : new(Vector2.Zero, World.Screen.Size);
        var place = camera.ScreenToWorld(area.Min + area.Size * new Vector2((int)XAnchor, (int)YAnchor) / 2f) + Anchor;
        if (PixelCorrect)
            place = camera.ScreenToWorld(Vector2.Round(camera.WorldToScreen(place), MidpointRounding.ToNegativeInfinity));

        Node.Position2D = place;
        screenWidth = World.Screen.Width;
        HasCorrectedPosition = true;
        OnCorrectedPosition?.Invoke();
    }

    public void Update(float dt)
    {
        if (HasCorrectedPosition && World.Screen.Width != screenWidth) CorrectPosition();
    }

    protected override void Created()
    {
        if (DelayOneFrame) Run(CorrectInNextStep());
        else if (!SkipCorrectPositionOnAwake) CorrectPosition();
    }

    IEnumerator<Wait> CorrectInNextStep()
    {
        yield return Wait.NextStep;
        CorrectPosition();
    }
}
