/*
 * Turns the saved things of the active scene into text that can be stored and compared. Take draws
 * the facts from the running game, one string for each. Write folds those of one thing into one
 * line, and Read unfolds such lines into strings of the form that Take gives, so a stored census
 * can be checked against a later visit.
 */
namespace Quarn.SaveTrials;

/// <summary>What a child would notice of the open place, as facts like "Home12 Apple: on Table". Each has a line.</summary>
public static class Census
{
    const string AfterThing = ": ", BetweenFacts = "; ";

    public static List<string> Take() =>
    [
        .. Things.All.Where(node => node.Scene == Game.Scenes.Active).Select(node => node.Get<ComponentContainer>())
            .OfType<ComponentContainer>().Where(thing => thing is { IsBaseObject: true, MySaveState.IsSaved: true })
            .SelectMany(thing => FactsOf(thing.Node).Select(fact => $"{NameOf(thing)}{AfterThing}{fact}")),
    ];

    /// <summary>
    /// Splits at the first separator only, so a value may hold ": " itself. "Home12 Apple: on
    /// Table" and "Home12 Apple: open = true" become "Home12 Apple: on Table; open = true". Ordinal
    /// order keeps the text independent of the order in which things were found.
    /// </summary>
    internal static string Write(IEnumerable<string> facts) => string.Concat(facts
        .Select(fact => fact.Split(AfterThing, 2)).GroupBy(halves => halves[0], halves => halves[1])
        .Select(thing => $"{thing.Key}{AfterThing}{string.Join(BetweenFacts, thing)}\n").Order(StringComparer.Ordinal));

    internal static IEnumerable<string> Read(string text) =>
        from line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries)
        let halves = line.Split(AfterThing, 2)
        from fact in halves[1].Split(BetweenFacts)
        select $"{halves[0]}{AfterThing}{fact}";

    static string NameOf(ComponentContainer thing) => $"{thing.MySaveState.MyID} {thing.Node.AuthoredName}";

    /// <summary>
    /// A thing with a parent gives no position, only the name of what it is on. Values that are
    /// empty, false or zero give no fact.
    /// </summary>
    static IEnumerable<string> FactsOf(Node thing)
    {
        yield return thing.Parent is { } parent ? $"on {Things.OwnerOf(parent).AuthoredName}" : "free";
        if (thing.Parent is null) yield return PlaceOf(thing);
        foreach (var (name, value) in Inspection.ReportedValues(thing))
            if ((string?)value is not (null or "" or "false" or "0" or "null")) yield return $"{name} = {value}";
    }

    // What floats bobs up and down.
    static string PlaceOf(Node thing) => thing.Get<PlaysetObject>() is { Water.IsFloating: true }
        ? FormattableString.Invariant($"floats at {thing.X:0.0}")
        : FormattableString.Invariant($"at {thing.X:0.0} {thing.Y:0.0}");
}
