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
        using (var session = new Session(platform, window is null ? null : new RobotDisplay(window)))
        {
            try
            {
                var robot = new Robot(session, WriteReport);
                session.Launch();
                if (options.Place is not null) robot.Play($"goto \"{options.Place}\"", "--place");
                robot.Play(script, options.Script ?? "");
                if (options.MonkeySeconds > 0) robot.PlayAtRandom(options.MonkeySeconds);
            }
            catch (Exception failure) when (failure is RobotException or OperationCanceledException)
            {
                Console.Error.WriteLine(failure.Message);
                hasHeld = false;
            }
        }

        if (options.MonkeySeconds > 0 || log.Errors > 0) Console.WriteLine($"{log.Errors} errors logged");
        return hasHeld && log.Errors == 0;
    }

    static void WriteReport(string path, byte[] bytes) =>
        new Folder(Path.GetDirectoryName(Path.GetFullPath(path))!).Write(Path.GetFileName(path), bytes);
}
