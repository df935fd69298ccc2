namespace Quarn.Places;

/// <summary>A thing that travels is its template and its saved state, no more. This tells an author who expects more.</summary>
static class TravellerChecks
{
    static readonly string[] AlwaysSaved = ["is", "at", "angle", "under", "active", "children"];

    public static void Check(ComponentContainer thing, Action<string> complain)
    {
        if (thing is not { IsBaseObject: true, MySaveState.IsSaved: true } || !DefaultStates.IsLeftOut(thing.Node)) return;

        const string why = "It can travel, or lies on what can, so it is made anew from its template";
        if (thing.Node.Template?.Root.Get<ComponentContainer>() is not { } template)
        {
            complain($"{why}, and has none. Write one that needs no parameters, and place that.");
            return;
        }

        var lost = thing.Node.Overrides.Except(AlwaysSaved)
            .Where(key => !thing.IsSavedState(key[(key.IndexOf('.') + 1)..])).ToList();
        if (ThingParts.Of(thing).Count != ThingParts.Of(template).Count) lost.Add("parts");
        if (lost.Count > 0) complain($"{why}, and would lose its own {string.Join(", ", lost)}. Give it a template of its own.");
    }
}
