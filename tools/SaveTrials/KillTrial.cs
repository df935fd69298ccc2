using System.Collections.Concurrent;
using System.Diagnostics;

namespace Quarn.SaveTrials;

/// <summary>Kills game after game while it saves. Each next start must find the world before or after, whole.</summary>
sealed class KillTrial(int lane, ConcurrentQueue<string> outcomes)
{
    const int Lanes = 3; // Worlds that are tried side by side.
    const string Failure = "FAILED";

    readonly Folder data = Trials.NewFolder($"kill-{lane}");
    readonly Random random = new(lane);
    (string? Old, string New, string Moment)? killed;

    public static int Run(int kills)
    {
        var outcomes = new ConcurrentQueue<string>();
        Parallel.For(0, Lanes, lane => new KillTrial(lane, outcomes).Go((kills + lane) / Lanes));
        Trials.Tally(outcomes);
        return outcomes.Any(outcome => outcome.StartsWith(Failure)) ? 1 : 0;
    }

    static string Difference(string found, string expected) =>
        found.Split('\t').Zip(expected.Split('\t')).Where(pair => pair.First != pair.Second)
            .Select(pair => $"\n  found    {pair.First}\n  expected {pair.Second}")
            .FirstOrDefault("; the number of things differs");

    void Go(int kills)
    {
        for (var round = 0; round <= kills; round++)
        {
            using var game = Trials.StartOwnProcess(Victim.Command, data.Location, $"{random.Next()}");
            Judge(Await(game, Victim.Found));
            if (round < kills) KillWhileSaving(game);
            else game.Kill();
        }
    }

    // The last save but one is timed, so that the moment of the kill can fall anywhere in the last.
    void KillWhileSaving(Process game)
    {
        for (var warmUp = Victim.Saves - 2; warmUp > 0; warmUp--) Await(game, Victim.Saved);
        var old = Await(game, Victim.Saving);
        var clock = Stopwatch.StartNew();
        Await(game, Victim.Saved);
        var delay = clock.Elapsed * random.NextDouble();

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
        else outcomes.Enqueue($"{Failure}, killed {moment}: neither world{Difference(found, next)}");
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
