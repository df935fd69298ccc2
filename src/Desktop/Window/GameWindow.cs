using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quarn.Desktop;

/// <summary>The game's window. It keeps nothing of a world, so games may come and go while it stays open.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    static readonly PosixSignal[] StopSignals = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP];

    readonly GlSurface surface;
    readonly Painter painter;
    readonly PaintTarget target;
    readonly WindowEvents events;
    readonly ResizeWatch resizeWatch;
    readonly PosixSignalRegistration[] signals;
    readonly Picture picture = new();
    readonly DrawingPace pace = new();
    readonly Stopwatch sinceLastPicture = Stopwatch.StartNew();
    string? paintedScene;
    volatile bool wasInterrupted;

    /// <param name="size">In the system's units. Without one, the window takes what the screen has.</param>
    /// <exception cref="NoDisplayException"/>
    public GameWindow(string title, Vector2? size = null, int mostSamples = 8)
    {
        WindowEvents.SetHints();
        surface = new(title, size);
        painter = new(surface.Gl);
        target = new(surface.Gl, mostSamples);
        PictureTaker = new PictureTaker(surface.Gl, painter, mostSamples);
        events = new(surface);
        resizeWatch = new(() => HeldByResizing?.Invoke());
        signals = Array.ConvertAll(StopSignals, signal => PosixSignalRegistration.Create(signal, Interrupt));
    }

    /// <summary>Raised inside <see cref="PumpEvents"/>, on systems that hold it while the window is moved or resized.</summary>
    public event Action? HeldByResizing;

    /// <summary>
    /// Raised inside <see cref="PumpEvents"/> on Windows: true before it ends the program because the user logs off,
    /// and false when the user stays after all.
    /// </summary>
    public event Action<bool>? SessionEnds
    {
        add => surface.SessionEnds += value;
        remove => surface.SessionEnds -= value;
    }

    public IPictureTaker PictureTaker { get; }

    /// <summary>In pixels.</summary>
    public Vector2 Size => surface.PixelSize;

    /// <inheritdoc cref="GlSurface.IsVisible"/>
    public bool IsVisible => surface.IsVisible;

    /// <summary>The draw calls of the last picture.</summary>
    public int Draws => picture.Draws;

    public int Triangles => picture.Triangles;

    /// <summary>Tells the world what happened since the last call. Closing the window and Ctrl-C make it want to quit.</summary>
    public void PumpEvents(World world)
    {
        world.Screen.WindowSize = Size;
        SDL_Event news;
        while (SDL_PollEvent(&news)) events.Tell(world, news);
        if (wasInterrupted) world.App.WantsToQuit = true;
    }

    /// <summary>Shows the world as it is.</summary>
    public void Draw(World world, bool waitForScreen = true)
    {
        pace.Begin();
        Paint(world);
        AdjustSmoothing();
        surface.Show(waitForScreen);
    }

    /// <summary>Shows what was last painted.</summary>
    public void Show() => surface.Show(true);

    /// <summary>The whole window as it would be drawn now, bars included.</summary>
    public Texture Capture(World world)
    {
        Paint(world);
        return target.ReadBack();
    }

    public void SavePicture(World world, string path) => Png.Save(Capture(world), path);

    public void Dispose()
    {
        foreach (var signal in signals) signal.Dispose();
        resizeWatch.Dispose();
        surface.Dispose();
    }

    internal void Paint(World world)
    {
        world.Time.NoteFrame((float)sinceLastPicture.Elapsed.TotalSeconds);
        sinceLastPicture.Restart();
        world.Screen.WindowSize = Size;
        picture.Compose(world);
        target.Begin(world.Screen.WindowSize);
        painter.Paint(picture, world.Screen.Viewport);
        target.End();
        FreeLastScene(current: world.Scenes.Active.Title);
    }

    // A machine may only be busy for a while, so it also goes the other way.
    void AdjustSmoothing()
    {
        var pace = this.pace.Judge(surface.Gl);
        if (pace == Pace.TooSlow && target.TrySmoothLess()) Log.Info("Drawing is slow here, so edges are smoothed less.");
        if (pace == Pace.HasTimeToSpare && target.TrySmoothMore())
            Log.Info("Drawing is quick again, so edges are smoothed more.");
    }

    void FreeLastScene(string current)
    {
        if (paintedScene is not null && paintedScene != current)
        {
            painter.SettleScene();
            FreedMemory.GiveBack();
        }
        paintedScene = current;
    }

    // A second Ctrl-C ends a game that hangs. A closing terminal may hang up twice, and that must not cut the save short.
    void Interrupt(PosixSignalContext signal)
    {
        signal.Cancel = !wasInterrupted || signal.Signal == PosixSignal.SIGHUP;
        wasInterrupted = true;

        // Windows ends the program as soon as this returns, or after 5 seconds. By then the game has saved and ended by itself.
        var isConsoleClosing = signal.Signal is PosixSignal.SIGHUP or PosixSignal.SIGTERM;
        if (OperatingSystem.IsWindows() && isConsoleClosing) Thread.Sleep(Timeout.Infinite);
    }
}
