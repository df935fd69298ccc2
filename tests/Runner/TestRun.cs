/*
 * Runs the tests whose names contain a word and gives the exit code. The tests found go into a
 * queue in a temporary folder, the slowest first by the times of earlier runs, and several workers
 * empty it side by side. Once all have ended, the outcomes are read from the same folder, the
 * times are saved for the next run, and failures, skips and sums are printed.
 */
namespace Quarn.Tests.Runner;

/// <summary>Shares the tests out among workers, and sums up.</summary>
static class TestRun
{
    // A worker spends some seconds warming up, which only this much work repays.
    const double SecondsPerWorker = 8;
    /// <summary>
    /// Stands in for a test that has no recorded time yet.
    /// </summary>
    const double SecondsOfUnknownTest = 0.15;

    /// <summary>How long each test took when it last ran, the slowest first.</summary>
    static readonly string TimesFile = Path.Join(TestGame.Project.Root, "out", "test-times.txt");

    public static int Run(string word)
    {
        using var assembly = new TestAssembly();
        var tests = assembly.Find(word);
        Console.WriteLine(tests.Count == 0 ? $"No test has \"{word}\" in its name." : $"Running {tests.Count} tests.");

        var times = ReadTimes();
        double Expected(QueuedTest test) => times.GetValueOrDefault(test.Name, SecondsOfUnknownTest);

        // The slowest go first, so that the workers end together.
        using var scratch = new TemporaryFolder();
        var queue = new TestQueue(scratch.Folder.Location);
        queue.Fill(tests.OrderByDescending(Expected));
        // Tests of 40 seconds ask for 5 workers, but 8 processors allow only 4. Rounding the half
        // up keeps the upper limit at 1 or more, below which Clamp would throw.
        var workers = Math.Clamp((int)(tests.Sum(Expected) / SecondsPerWorker), 1, (Environment.ProcessorCount + 1) / 2);
        var endedWell = RunWorkers(queue, workers);

        // Only now, as a test still running would be taken for one that broke off.
        var outcomes = queue.Outcomes();
        // Tests left out by the word keep their old times.
        foreach (var outcome in outcomes) times[outcome.Name] = outcome.Seconds;
        WriteTimes(times);

        var failures = outcomes.SelectMany(outcome => outcome.Failures).Order().ToList();
        foreach (var failure in failures) Console.WriteLine($"Failed {failure}\n");
        foreach (var reason in outcomes.SelectMany(outcome => outcome.ReasonsToSkip).CountBy(reason => reason))
            Console.WriteLine($"{reason.Value} skipped: {reason.Key}");
        Console.WriteLine($"{outcomes.Sum(outcome => outcome.Passed)} passed, {failures.Count} failed");
        // Finding no test is a failure too, so a mistyped word does not pass for success.
        return endedWell && tests.Count > 0 && failures.Count == 0 ? 0 : 1;
    }

    static bool RunWorkers(TestQueue queue, int count)
    {
        // Nothing starts until WhenAll reads this query. LongRunning asks for a thread of its own
        // for each supervisor instead of one from the pool.
        var workers = Enumerable.Range(0, count)
            .Select(_ => Task.Factory.StartNew(() => Worker.Supervise(queue), TaskCreationOptions.LongRunning));
        return Task.WhenAll(workers).Result.All(endedWell => endedWell);
    }

    static Dictionary<string, double> ReadTimes()
    {
        Dictionary<string, double> times = [];
        // Splits at the first space only, since names may contain more. Lines that do not fit are
        // passed over, and without a file no time is known.
        foreach (var line in File.Exists(TimesFile) ? File.ReadAllLines(TimesFile) : [])
            if (line.Split(' ', 2) is [var first, var name] && double.TryParse(first, out var seconds)) times[name] = seconds;
        return times;
    }

    static void WriteTimes(Dictionary<string, double> times) => File.WriteAllLines(
        TimesFile, times.OrderByDescending(time => time.Value).Select(time => $"{time.Value:0.000} {time.Key}"));
}
