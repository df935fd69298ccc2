namespace Quarn.Tests.Ui;

/// <summary>A scene of views in which a world unit is a screen unit, and 0 0 is the middle of the screen.</summary>
sealed class ViewScene(string roots) : IDisposable
{
    static readonly Vector2 Middle = new(960f, 540f);

    public TestGame Game { get; } = TestGame.In("Camera: { at: [0, 0, -100], Camera: { Size: 540 } }\n" + roots);

    public Input Input => Game.World.Input;

    public VornView this[string path] => Game.Get<VornView>(path);

    public T Get<T>(string path) where T : class => Game.Get<T>(path);

    public void Step(int steps = 1) => Game.Step(steps);

    public void Down(float x, float y, int finger = 1) => Tell(Input.FingerDown, finger, x, y);

    public void Move(float x, float y, int finger = 1) => Tell(Input.FingerMoved, finger, x, y);

    public void Up(float x, float y, int finger = 1) => Tell(Input.FingerUp, finger, x, y);

    public void Tap(float x, float y, int finger = 1)
    {
        Down(x, y, finger);
        Up(x, y, finger);
    }

    public void Wheel(float notches)
    {
        Input.TurnWheel(new(0f, notches), Middle);
        Step();
    }

    /// <summary>Tells how often the button has been tapped from now on.</summary>
    public Func<int> CountTaps(string button)
    {
        var taps = 0;
        Get<VornButton>(button).Tapped += () => taps++;
        return () => taps;
    }

    public void Dispose() => Game.Dispose();

    void Tell(Action<int, Vector2> report, int finger, float x, float y)
    {
        report(finger, Middle + new Vector2(x, y));
        Step();
    }
}
