namespace Quarn.Places;

/// <summary>
/// A travelling thing is rebuilt from its template and record alone. This reports authored values that it would lose.
/// </summary>
static class TravellerChecks
{
    static readonly string[] AlwaysSaved = ["is", "at", "angle", "under", "active", "savedAs"];

    public static void Check(ComponentContainer thing, Action<string> complain)
    {
        if (thing is not { IsBaseObject: true, MySaveState.IsSaved: true } || !DefaultStates.IsLeftOut(thing.Node)) return;

        const string why = "It can travel, or lies on what can, so it is made anew from its template";
        if (thing.Node.Template?.Root.Get<ComponentContainer>() is not { } template)
        {
            complain($"{why}, and has none. Write one that needs no parameters, and place that.");
            return;
        }

        var lost = Override.AllOf(thing.Node).Where(given => !Survives(given, thing, template.Node)).ToList();
        if (lost.Count > 0) complain($"{why}, and would lose its own {string.Join(", ", lost)}. Give it a template of its own.");
    }

    static bool Survives(Override given, ComponentContainer thing, Node template)
    {
        var field = given.Key[(given.Key.IndexOf('.') + 1)..];
        if (given.Below is "") return AlwaysSaved.Contains(given.Key) || thing.IsSavedState(field);

        // Overrides of a carried thing are checked with that thing. One that was removed is found only in the template.
        var path = given.Below.Split('/', StringSplitOptions.RemoveEmptyEntries);
        return LeadsToLoad(path, thing.Node) || LeadsToLoad(path, template);
    }

    static bool LeadsToLoad(string[] path, Node? node)
    {
        foreach (var name in path)
        {
            node = node?.Find(name);
            if (node?.Get<ComponentContainer>() is { IsBaseObject: true }) return true;
        }
        return false;
    }
}
