/*
 * Plays a robot's run in one session and judges it. One Robot goes through the stages in a fixed
 * order: place, script, monkey, drops, grid, pictures. An exception skips the stages that are
 * left. The verdict joins the reports on drops and grid, whether a stage broke off, and the errors
 * in the log.
 */
using Quarn.Qa;

namespace Quarn.Desktop;

/// <summary>The robot plays its script, then the monkey its seconds.</summary>
static class RobotRun
{
    /// <summary>True when every line held and no error was logged.</summary>
    public static bool Play(Options options, Platform platform, GameWindow? window, LogFile log)
    {
        var script = options.Script is null ? "" : File.ReadAllText(options.Script);
        var hasHeld = true;
        var display = window is null ? null : new RobotDisplay(window, showsPlay: options.Picture is null);
        using (var session = new Session(platform, display))
        {
            try
            {
                var robot = new Robot(session, WriteReport);
                session.Launch();
                if (options.Place is not null) robot.Play($"goto \"{options.Place}\"", "--place");
                robot.Play(script, options.Script ?? "");
                if (options.MonkeySeconds > 0) robot.PlayAtRandom(options.MonkeySeconds);
                if (options.Drops > 0 && robot.TryDrops(options.Drops) is var drops) hasHeld = Print(drops, drops.IsGoodEnough);
                // With &= a failure of the drops stays, and the grid's report is printed all the
                // same.
                if (options.Grid is not null && robot.TryGrid(options.Grid) is var grid)
                    hasHeld &= Print(grid, grid.IsGoodEnough);
                if (options.Picture is not null) PaintByDayAndNight(robot, options.Picture, options.Show);
            }
            catch (Exception failure) when (failure is RobotException or OperationCanceledException)
            {
                // A window closed early lands here too, through RobotDisplay.Pump. Other
                // exceptions go on to Program.
                Console.Error.WriteLine(failure.Message);
                hasHeld = false;
            }
        }

        // Read after the session is disposed, so that errors logged while it closes count too.
        if (options.MonkeySeconds > 0 || log.Errors > 0) Console.WriteLine($"{log.Errors} errors logged");
        return hasHeld && log.Errors == 0;
    }

    static void PaintByDayAndNight(Robot robot, string title, string marks)
    {
        foreach (var time in (string[])["day", "night"])
        {
            var path = $"out/pictures/{title}-{time}.png";
            // Title Farm with marks "names,ruler" gives, by day, the last line: picture
            // "out/pictures/Farm-day.png" names ruler.
            robot.Play($"{time}\ngoto \"{title}\"\nwait 2\npicture \"{path}\" {marks.Replace(',', ' ')}", "--picture");
            Console.WriteLine(path);
        }
    }

    static bool Print(object report, bool isGoodEnough)
    {
        Console.WriteLine(report);
        return isGoodEnough;
    }

    static void WriteReport(string path, byte[] bytes)
    {
        new FileInfo(path).Directory?.Create();
        File.WriteAllBytes(path, bytes);
    }
}
