namespace Quarn.SaveTrials;

/// <summary>Plays wildly in each place, comes back twice, and prints what a child would then find otherwise.</summary>
static class ReturnTrial
{
    const int Looks = 6;
    const float SecondsBetweenLooks = 1.3f, LeastInView = 0.3f;

    public static int Run(int seconds)
    {
        foreach (var place in Titles.OfPlaces(Trials.Content))
        {
            using var session = new Session(new(Trials.Content, Trials.NewFolder("return")));
            var robot = new Robot(session, (_, _) => { });
            session.Launch();
            robot.Play($"goto \"{place}\"\nrummage\nmonkey {seconds}\nwait 20\nshelf close\nwait 2");
            var left = LookAround(session);

            robot.Play($"goto \"GlobalMap\"\ngoto \"{place}\"\nwait 6");
            var found = LookAround(session);
            Compare($"{place} on coming back", left, found);

            session.Restart();
            robot.Play($"goto \"{place}\"\nwait 6");
            Compare($"{place} after a restart", found, LookAround(session));
        }
        return 0;
    }

    static List<List<string>> LookAround(Session session)
    {
        List<List<string>> looks = [];
        while (looks.Count < Looks)
        {
            session.Wait(SecondsBetweenLooks);
            looks.Add([.. Census.Take(), .. Sights()]);
        }
        return looks;
    }

    // What changes by itself is no fact of either time.
    static void Compare(string visit, List<List<string>> before, List<List<string>> after)
    {
        Print("no longer", Steady(before).Except(after.SelectMany(look => look)));
        Print("now", Steady(after).Except(before.SelectMany(look => look)));

        static IEnumerable<string> Steady(List<List<string>> looks) => looks.Aggregate<IEnumerable<string>>(Enumerable.Intersect);

        void Print(string when, IEnumerable<string> facts)
        {
            foreach (var thing in Census.Write(facts).Split('\n', StringSplitOptions.RemoveEmptyEntries))
                Console.WriteLine($"{visit}, {when}: {thing}");
        }
    }

    static IEnumerable<string> Sights() =>
        from thing in Things.All
        where thing.Scene == Game.Scenes.Active && thing.ActiveInTree
            && thing.Get<ComponentContainer>() is { IsBaseObject: true }
        from sight in SightsOf(thing)
        select $"{thing.Get<ComponentContainer>()!.MySaveState.MyID} {thing.AuthoredName}: {sight}";

    static IEnumerable<string> SightsOf(Node thing)
    {
        if (Things.CanBeDragged(thing)) yield return Drawn.ShareInView(thing) < LeastInView ? "hidden" : "seen";
        foreach (var part in Things.PartsOf<SvgMeshInterface>(thing)) yield return $"shows {part.Drawing}";
    }
}
