/*
 * Plays in a place, leaves for the map, comes back and prints which facts about the place differ.
 * Run plays a single title itself and starts this program again for each of several. Play compares
 * three times: after planned drags, after wild play and after a restart. Both sides of a
 * comparison are series of looks, so that passing changes can be told from lasting ones.
 * Differences are only printed; they do not change the exit code.
 */
using Quarn.Comparison;

namespace Quarn.SaveTrials;

/// <summary>Plays in each place, comes back to it, and prints what a child would then find otherwise.</summary>
static class ReturnTrial
{
    public const string Command = "return";

    const int Drags = 200, Looks = 6;
    const float SecondsBetweenLooks = 1.3f, LeastInView = 0.3f;

    /// <param name="places">Titles. None stands for the whole town. Each of several has a process of its own.</param>
    public static int Run(string[] places)
    {
        // A single title ends the recursion, as each child is given just one. The running game
        // sits in statics such as Game.Scenes, so places played side by side need separate
        // processes.
        if (places is [var place]) Play(place);
        else Parallel.ForEach(places is [] ? Titles.OfPlaces(Trials.Content) : places, PlayInOwnProcess);
        return 0;
    }

    static void PlayInOwnProcess(string place)
    {
        using var trial = Trials.StartOwnProcess(Command, place);
        // Reading to the end also waits until the child closes its output, and keeps the lines of
        // one place together.
        Console.Write(trial.StandardOutput.ReadToEnd());
    }

    static void Play(string place)
    {
        var drags = new DragPlan(place, seed: 1).Make(Drags);
        using var session = new Session(new(Trials.Content, Trials.NewFolder($"return-{place}")));
        var robot = new Robot(session, (_, _) => { });
        session.Launch();
        robot.Play($"goto \"{place}\"");
        foreach (var drag in drags) Try(drag.Replace("; ", "\n"));
        LeaveAndReturn("drags");

        robot.Play("rummage\nmonkey 60\nwait 20\nshelf close\nwait 2");
        var found = LeaveAndReturn("wild play");

        // Nothing is played between taking these looks and the restart, so they serve as the state
        // to compare with.
        session.Restart();
        Compare("after a restart", found, Enter());

        void Try(string drag)
        {
            try
            {
                robot.Play(drag);
            }
            catch (RobotException)
            {
                // An earlier drag has put the thing out of reach.
            }
        }

        List<List<string>> LeaveAndReturn(string play)
        {
            var left = LookAround(session);
            robot.Play("goto \"GlobalMap\"");
            var found = Enter();
            Compare($"on coming back after {play}", left, found);
            return found;
        }

        List<List<string>> Enter()
        {
            robot.Play($"goto \"{place}\"\nwait 6");
            return LookAround(session);
        }

        void Compare(string visit, List<List<string>> before, List<List<string>> after)
        {
            foreach (var difference in Differences(before, after)) Console.WriteLine($"{place} {visit}, {difference}");
        }
    }

    static List<List<string>> LookAround(Session session)
    {
        List<List<string>> looks = [];
        // A wait precedes the first look too, so the six looks take 6 × 1.3 = 7.8 seconds.
        while (looks.Count < Looks)
        {
            session.Wait(SecondsBetweenLooks);
            looks.Add([.. Census.Take(), .. Sights()]);
        }
        return looks;
    }

    // What changes by itself is no fact of either time.
    static IEnumerable<string> Differences(List<List<string>> before, List<List<string>> after)
    {
        // A fact is listed if every look of one side has it and no look of the other does. An
        // apple seen in 6 of 6 looks before and 1 of 6 after is not listed, nor is one seen in
        // only 5 before.
        return [.. List("no longer", before, after), .. List("now", after, before)];

        static IEnumerable<string> List(string when, List<List<string>> some, List<List<string>> others) =>
            Census.Write(some.Aggregate<IEnumerable<string>>(Enumerable.Intersect).Except(others.SelectMany(look => look)))
                .Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(thing => $"{when}: {thing}");
    }

    static IEnumerable<string> Sights()
    {
        var things = Things.All.Where(thing => thing.Scene == Game.Scenes.Active && thing.ActiveInTree
            && thing.Get<ComponentContainer>() is { IsBaseObject: true }).ToList();
        var loose = things.Where(Things.CanBeDragged)
            .Select(thing => (Node: thing, Box: thing.DrawnBounds()?.Rect ?? default)).ToList();
        // The lower Z lies in front: if a tray at 1 overlaps an apple at 2, the apple is behind
        // the tray. Equal Z gives no such fact, and neither does a thing in front that is within
        // the one behind.
        return
        [
            .. from thing in things
               from part in Things.PartsOf<SvgMeshInterface>(thing)
               select Fact(thing, $"shows {part.Drawing}"),
            .. loose.Select(thing => Fact(thing.Node, Drawn.ShareInView(thing.Node) < LeastInView ? "hidden" : "seen")),
            .. from thing in loose
               from other in loose
               where other.Node.Z < thing.Node.Z && other.Box.Overlaps(thing.Box) && !other.Node.IsWithin(thing.Node)
               select Fact(thing.Node, $"behind {other.Node.AuthoredName}"),
        ];

        // Needs a thing with a ComponentContainer, which the filter on things ensures. The ID
        // tells things of the same name apart.
        static string Fact(Node thing, string sight) =>
            $"{thing.Get<ComponentContainer>()!.MySaveState.MyID} {thing.AuthoredName}: {sight}";
    }
}
