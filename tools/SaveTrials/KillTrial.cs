/*
 * Runs a game in a process of its own, kills it in the middle of a save, and checks what the next
 * start finds. Run divides the kills among lanes that work in parallel, each with its own data
 * folder and random generator; only the queue of outcomes is shared. Go repeats the round: start,
 * judge the world found against the last kill, kill again, meddle with the files. The folder lives
 * on from round to round, and killed carries the worlds to compare from one round to the next. The
 * two processes keep in step through lines on the game's standard output, which Await reads.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;

namespace Quarn.SaveTrials;

/// <summary>Kills game after game while it saves. Each next start must find the world before or after, whole.</summary>
sealed class KillTrial(int lane, ConcurrentQueue<string> outcomes)
{
    const string Failure = "FAILED";
    const float Slack = 0.15f; // Some props sway and take their load along, and what floats bobs.

    // Worlds that are tried side by side, and where the robot plays.
    static readonly string[] Lanes = ["Yard", "Home", Victim.AllOverTown, Victim.AllOverTown];

    readonly Folder data = Trials.NewFolder($"kill-{lane}");
    readonly Random random = new(lane);
    (string? Old, string New, string Moment)? killed;

    public static int Run(int kills)
    {
        var outcomes = new ConcurrentQueue<string>();
        // The shares add up to kills: 10 kills give the four lanes 2, 2, 3 and 3.
        Parallel.For(0, Lanes.Length, lane => new KillTrial(lane, outcomes).Go((kills + lane) / Lanes.Length));
        Trials.Tally(outcomes);
        return outcomes.Any(outcome => outcome.StartsWith(Failure)) ? 1 : 0;
    }

    /// <summary>
    /// Splits both texts at brackets and commas and compares them piece by piece. Pieces must be
    /// equal, or both be numbers less than Slack apart: 1.2 matches 1.3 but not 1.4.
    /// </summary>
    static bool IsSame(string found, string expected)
    {
        string[] a = found.Split('[', ',', ']'), b = expected.Split('[', ',', ']');
        return a.Length == b.Length && a.Zip(b).All(pair => pair.First == pair.Second
            || (float.TryParse(pair.First, out var x) && float.TryParse(pair.Second, out var y) && MathF.Abs(x - y) < Slack));
    }

    void Go(int kills)
    {
        if (Lanes[lane] == Victim.AllOverTown) KeptWorld.Unpack(data);
        // Runs one round more than there are kills, since each kill is judged by the start after
        // it. The first round has nothing to judge.
        for (var round = 0; round <= kills; round++)
        {
            using var game = Trials.StartOwnProcess(Victim.Command, data.Location, Lanes[lane], $"{random.Next()}");
            Judge(Await(game, Victim.Found));
            if (round < kills) KillWhileSaving(game);
            else game.Kill();
            if (round < kills) Meddle();
        }
    }

    // Times the last save but one, then kills the game at a random moment within that time into the last save.
    void KillWhileSaving(Process game)
    {
        for (var warmUp = Victim.Saves - 2; warmUp > 0; warmUp--) Await(game, Victim.Saved);
        var old = Await(game, Victim.Saving);
        // If this save takes 40 ms and the random number is 0.25, the next one is killed 10 ms
        // after it begins.
        var clock = Stopwatch.StartNew();
        Await(game, Victim.Saved);
        var delay = clock.Elapsed * random.NextDouble();

        var next = Await(game, Victim.Saving);
        clock.Restart();
        while (clock.Elapsed < delay) Thread.Yield();
        game.Kill();
        // The files are looked at only once the process is gone, so they can no longer change.
        game.WaitForExit();

        // Once the game has reported the save as done, the old world is no longer a valid find, so
        // killed then holds null for it.
        var isSaved = game.StandardOutput.ReadToEnd().Contains(Victim.Saved);
        var moment = data.Exists(StateIO.CommitFile) ? "while renaming"
            : data.List().Any(name => name.EndsWith(".new")) ? "while writing"
            : isSaved ? "after the save"
            : "just before or after the writing";
        killed = (isSaved ? null : old, next, moment);
    }

    // Only what costs no newest file, so that the next start must still find the exact world.
    void Meddle()
    {
        string[] stores = [.. data.List(FilePaths.ActiveStates).Where(name => name.EndsWith(".dat"))];
        string[] copies = [.. stores.Select(name => name + StateIO.LastGoodEnding)];
        var mishap = random.Next(6) switch
        {
            0 => Mishaps.DamagePreferences(data, random),
            1 => Mishaps.Swap(data, stores, random),
            2 => Mishaps.PutFolderInPlace(data, copies, random),
            _ => null,
        };
        if (mishap is not null) outcomes.Enqueue($"and after the kill, {mishap}");
    }

    void Judge(string found)
    {
        if (killed is not var (old, next, moment)) return;

        // The new world is tried first, so when the two are alike the outcome counts as new.
        if (IsSame(found, next)) outcomes.Enqueue($"killed {moment}: the new world");
        else if (old is not null && IsSame(found, old)) outcomes.Enqueue($"killed {moment}: the old world");
        else outcomes.Enqueue($"{Failure}, killed {moment}: see {Keep(found, old, next)}");
    }

    string Keep(string found, string? old, string next)
    {
        var folder = Trials.NewFolder($"failure-{lane}-{outcomes.Count}");
        // Puts each tab-separated part on a line of its own, so that the texts can be compared
        // line by line. A missing old world gives an empty file.
        foreach (var (name, world) in (ReadOnlySpan<(string, string?)>)[("found", found), ("old", old), ("new", next)])
            folder.Write($"{name}.txt", Encoding.UTF8.GetBytes(world?.Replace('\t', '\n') ?? ""));
        return folder.Location;
    }

    /// <summary>
    /// Skips other lines until one starts with the word and returns the rest of it. An error line
    /// on the way is queued as a failure, but the reading goes on.
    /// </summary>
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
