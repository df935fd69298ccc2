namespace Quarn.Places;

/// <summary>
/// A travelling thing is rebuilt from its template and record alone. This reports authored values that it would lose.
/// </summary>
static class TravellerChecks
{
    const string TravellersBundle = "Playset";

    static readonly string[] AlwaysSaved = ["is", "at", "angle", "under", "active", "savedAs"];

    public static void Check(ComponentContainer thing, Action<string> complain)
    {
        var isTemplate = thing.Node.Parent is null;
        if (isTemplate && thing.IsMadeFromRecord) CheckDrawings(thing, complain);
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

    // Else a place would have to keep the bundles of all others at hand.
    static void CheckDrawings(ComponentContainer thing, Action<string> complain)
    {
        var stray = thing.Node.GetAllInChildren<SVGMeshComponent>(includeInactive: true).Select(shown => shown.Drawing)
            .FirstOrDefault(drawing => drawing is { BundleName: not TravellersBundle });
        if (stray is not null) complain($"It can travel, so \"{stray}\" belongs into the bundle {TravellersBundle}.");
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
