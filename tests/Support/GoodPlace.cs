namespace Quarn.Tests;

/// <summary>What a place offers before children come to it. The guide "Make a location" tells its makers the same.</summary>
static class GoodPlace
{
    const int FewestThings = 50, FewestProps = 10;
    const float Rounding = 0.002f;

    /// <summary>Whether a house on the map leads there. Without one it is still being built, and need not be full.</summary>
    public static bool IsOpenToChildren(string title) =>
        Game.Content.AllSettings<MapHouse>().Any(house => house.Locations.Contains(title));

    /// <summary>The loose things in plain view that a touch on them does not lift, each with what it takes instead.</summary>
    static IEnumerable<(Node Thing, Node Thief)> OutOfReach()
    {
        var place = ScrollingBackground.GetInstance()!;
        var (left, right) = (place.Range.LeftMostTouchX, place.Range.RightMostTouchX);
        var (low, high) = place.CameraPosYCurve is null ? (place.View.Min.Y, place.View.Max.Y) : (float.MinValue, float.MaxValue);
        var area = new Rect(new(left, low), new(right, high));
        foreach (var thing in Game.Scenes.FindAll<PlaysetObject>().Where(thing => thing.Drag.Enabled))
            if (area.Contains(thing.Node.Position2D) && Reach.ThiefOfTouches(thing.Node) is { } thief)
                yield return (thing.Node, thief);
    }

    /// <summary>The loose things that are drawn as if their feet were higher or lower than they are.</summary>
    public static IEnumerable<string> SortedElsewhere()
    {
        for (var group = SceneDepthHandler.Instance.BaseDepthHandlers.First; group is not null; group = group.Next)
            if (group.Value is { Owner: PlaysetObject { Drag.Enabled: true }, Node.ActiveInTree: true } sorter
                && MathF.Abs(group.Key - sorter.GetTheY()) > Rounding)
                yield return $"{sorter.Node.Path} is sorted by {group.Key}, and its foot is at {sorter.GetTheY()}.";
    }

    /// <summary>What the place in play still lacks, in words for whoever builds it.</summary>
    public static IEnumerable<string> Lacks()
    {
        var title = Game.Scenes.Active.Title;
        var nodes = Game.Scenes.Active.Roots.SelectMany(root => root.Walk(includeInactive: true)).ToList();
        var things = nodes.Count(node => Things.CanBeDragged(node) && node.Get<Character>() is null);
        var props = Rummager.Props.Count();
        var people = Character.AllInScene.Count;
        var mostPeople = title switch { "Home" => 6, "ToyHouse" or "Hospital" => 4, _ => 3 };

        if (things < FewestThings)
            yield return $"{things} things can be carried, and it needs {FewestThings}. Fill its tables, shelves and boxes.";
        if (props < FewestProps)
            yield return $"{props} fixed props answer a touch, and it needs {FewestProps}: lamps, taps, drawers, a clock.";
        if (!nodes.Exists(node => node.Get<Trash>() is not null)) yield return "It has no bin. Add a \"Pedal bin\", say.";
        if (nodes.Find(node => node.Name == "Floor")?.Get<WorldSurface>() is { MyStainMaker: null } floor)
            yield return $"No food stains its floor. Add Mess: {{ is: \"Floor stains\", on: \"/{floor.Node.Path}\" }}.";
        if (nodes.Find(node => node.Get<Item>() is { StainProducer.Enabled: true }) is { } food
            && !nodes.Exists(node => node.Get<Item>() is { StainRemover.Enabled: true }))
            yield return $"{food.Name} leaves stains that nothing there wipes up. Add a Sponge or a Broom.";
        if (people == 0)
            yield return $"Nobody is there. Invite somebody in content/scenes/SideWalk, with Character: {{ Place: {title} }}.";
        foreach (var (thing, thief) in OutOfReach())
            yield return $"{thing.Path} is seen, but {thief.Path} takes most touches on it. "
                + "Move it, or give that a smaller touch area.";
        if (people > mostPeople) yield return $"{people} people are there, and only {mostPeople} leave room to play.";
    }
}
