using System.Collections.Concurrent;
using System.Diagnostics;

namespace Quarn.SaveTrials;

/// <summary>Kills one game after another in the midst of a save. Each next start must find the world before or after that save, whole.</summary>
sealed class KillTrial(int lane, ConcurrentQueue<string> outcomes)
{
    const int Lanes = 3; // Worlds that are tried side by side.
    const string Failure = "FAILED";

    readonly Folder data = Yard.NewFolder($"kill-{lane}");
    readonly Random random = new(lane);
    (string? Old, string New, string Moment)? killed;

    public static int Run(int kills)
    {
        var outcomes = new ConcurrentQueue<string>();
        Parallel.For(0, Lanes, lane => new KillTrial(lane, outcomes).Go((kills + lane) / Lanes));
        foreach (var (outcome, count) in outcomes.CountBy(outcome => outcome).OrderBy(pair => pair.Key)) Console.WriteLine($"{count,5} {outcome}");
        return outcomes.Any(outcome => outcome.StartsWith(Failure)) ? 1 : 0;
    }

    static string Difference(string found, string expected) =>
        found.Split('\t').Zip(expected.Split('\t')).Where(pair => pair.First != pair.Second)
            .Select(pair => $"\n  found    {pair.First}\n  expected {pair.Second}").FirstOrDefault(" in the number of things");

    void Go(int kills)
    {
        for (var round = 0; round <= kills; round++)
        {
            string[] arguments = [typeof(KillTrial).Assembly.Location, Victim.Command, data.Location, $"{random.Next()}"];
            using var game = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true, RedirectStandardInput = true })!;
            Judge(Await(game, Victim.Found));
            if (round < kills) KillWhileSaving(game);
            else game.Kill();
        }
    }

    // The first save is timed, so that the moment of the kill can fall anywhere in the second.
    void KillWhileSaving(Process game)
    {
        var old = Await(game, Victim.Saving);
        var clock = Stopwatch.StartNew();
        Await(game, Victim.Saved);
        var delay = clock.Elapsed * Math.Pow(random.NextDouble(), 2);

        var next = Await(game, Victim.Saving);
        clock.Restart();
        while (clock.Elapsed < delay) Thread.Yield();
        game.Kill();
        game.WaitForExit();

        var isSaved = game.StandardOutput.ReadToEnd().Contains(Victim.Saved);
        var moment = data.Exists(StateIO.CommitFile) ? "while renaming"
            : data.List().Any(name => name.EndsWith(".new")) ? "while writing"
            : isSaved ? "after the save"
            : "just before or after the writing";
        killed = (isSaved ? null : old, next, moment);
    }

    void Judge(string found)
    {
        if (killed is not var (old, next, moment)) return;

        if (found == next) outcomes.Enqueue($"killed {moment}: the new world");
        else if (found == old) outcomes.Enqueue($"killed {moment}: the old world");
        else outcomes.Enqueue($"{Failure}, killed {moment}: it differs from the new world{Difference(found, next)}\nand the old{Difference(found, old ?? next)}");
    }

    string Await(Process game, string word)
    {
        while (game.StandardOutput.ReadLine() is { } line)
        {
            if (line.StartsWith(word)) return line[word.Length..].Trim();
            if (line.StartsWith(Victim.Error)) outcomes.Enqueue($"{Failure}: {line}");
        }
        throw new InvalidOperationException($"The game in {data.Location} ended before it said \"{word}\".");
    }
}
