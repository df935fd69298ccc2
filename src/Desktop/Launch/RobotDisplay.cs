using System.Diagnostics;
using Quarn.Qa;

namespace Quarn.Desktop;

/// <summary>The window while the robot plays. Where drawing is slow, it leaves pictures out rather than hold it up.</summary>
/// <param name="showsPlay">False draws only the pictures that the script asks for.</param>
public sealed class RobotDisplay(GameWindow window, bool showsPlay = true) : IDisplay
{
    readonly Stopwatch sinceDrawingBegan = new();
    double stepsToPassOver;

    public int Draws => window.Draws;

    public int Triangles => window.Triangles;

    public void Pump(World world)
    {
        window.PumpEvents(world);
        if (world.App.WantsToQuit) throw new OperationCanceledException("The window was closed before the robot had finished.");

        // The robot plays on even when the window loses the focus.
        world.App.SetFocused(true);
        world.App.SetPaused(false);
    }

    public bool TryDraw(World world)
    {
        if (!showsPlay || stepsToPassOver-- >= 1.0) return false;

        sinceDrawingBegan.Restart();
        window.Paint(world);
        return true;
    }

    public void Present()
    {
        window.Show();

        // Half a step is subtracted, because waiting for a 60 Hz screen takes about a whole one.
        stepsToPassOver = sinceDrawingBegan.Elapsed.TotalSeconds * Clock.StepsPerSecond - 0.5;
    }

    public void SavePicture(World world, string path) => window.SavePicture(world, path);

    public void Save(Texture picture, string path) => Png.Save(picture, path);
}
