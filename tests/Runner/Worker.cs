using System.Diagnostics;

namespace Quarn.Tests.Runner;

/// <summary>A process that runs tests from the queue, one after another.</summary>
static class Worker
{
    public const string Option = "--worker";

    static readonly string OnOwnScreen = Path.Join(TestGame.Project.Root, "tests", "Runner", "on-own-screen");

    /// <summary>Starts a worker, and another whenever a test has brought it down. False when one ended badly.</summary>
    public static bool Supervise(TestQueue queue)
    {
        var endedWell = true;
        for (var before = int.MaxValue; queue.WaitingCount is > 0 and var waiting && waiting < before; before = waiting)
        {
            using var worker = Process.Start(OnOwnScreen, ["dotnet", TestAssembly.Location, Option, queue.Location]);
            worker.WaitForExit();
            endedWell &= worker.ExitCode == 0;
        }
        return endedWell;
    }

    public static int Run(TestQueue queue)
    {
        using var tests = new TestAssembly();
        queue.WorkOff(tests.Run);
        return 0;
    }
}
