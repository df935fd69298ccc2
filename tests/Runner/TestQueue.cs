using System.Text.Json;

namespace Quarn.Tests.Runner;

/// <param name="Case">As xunit serializes it.</param>
sealed record QueuedTest(string Name, string Case);

/// <summary>Of one test case. A theory whose rows xunit cannot tell apart beforehand counts several times.</summary>
sealed record Outcome(string Name, int Passed, List<string> Failures, List<string> ReasonsToSkip, double Seconds);

/// <summary>Tests that wait in a folder, a file each. Moving a file is atomic, so only one worker gets it.</summary>
sealed class TestQueue(string folder)
{
    public string Location => folder;

    public int WaitingCount => Files("waiting").Count;

    public void Fill(IEnumerable<QueuedTest> tests)
    {
        foreach (var (index, test) in tests.Index()) Write(Path.Join(folder, $"{index:00000}.waiting"), test);
    }

    /// <summary>Runs tests in their order until none waits.</summary>
    public void WorkOff(Func<QueuedTest, Outcome> run)
    {
        foreach (var waiting in Files("waiting"))
        {
            var running = Path.ChangeExtension(waiting, "running");
            if (!TryMove(waiting, running)) continue;

            Write(running, run(Read<QueuedTest>(running)));
            File.Move(running, Path.ChangeExtension(waiting, "done"));
        }
    }

    /// <summary>Once all workers have ended. A test that did not come to its end has failed.</summary>
    public List<Outcome> Outcomes() =>
    [
        .. Files("done").Select(Read<Outcome>),
        .. Files("running").Select(file => Unfinished(file, "Its process ended in the middle of it.")),
        .. Files("waiting").Select(file => Unfinished(file, "No process came to run it.")),
    ];

    static Outcome Unfinished(string file, string why)
    {
        var name = Read<QueuedTest>(file).Name;
        return new(name, 0, [$"{name}\n{why}"], [], 0);
    }

    static bool TryMove(string from, string to)
    {
        try
        {
            File.Move(from, to, overwrite: true);
            return true;
        }
        catch (FileNotFoundException)
        {
            return false;
        }
    }

    static void Write<T>(string file, T value) => File.WriteAllText(file, JsonSerializer.Serialize(value));

    static T Read<T>(string file) => JsonSerializer.Deserialize<T>(File.ReadAllText(file))!;

    List<string> Files(string state) => [.. Directory.EnumerateFiles(folder, $"*.{state}").Order()];
}
