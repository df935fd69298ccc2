/*
 * Turns the words of a script line into a function that is called again for as long as the answer
 * matters. Read consumes the words once, in order, so a claim of unknown form throws there; things
 * are looked up afresh on each call, so one that appears or changes later is noticed. ReadClaim
 * supplies a test and a description, and Read combines them with "not".
 */
using System.Globalization;

namespace Quarn.Qa;

/// <summary>Reads what follows "expect" into a question that can be asked again in every step.</summary>
static class Expectation
{
    const float Near = 0.1f;

    /// <summary>The question gives none when it holds, and else what is true instead.</summary>
    public static Func<string?> Read(ScriptLine line)
    {
        if (line.Skip("place")) return PlaceIs(line.Name());
        if (line.Skip("everything") && line.Skip("rests")) return EverythingRests;

        var name = line.Name();
        if (line.Skip("exists")) return () => Things.Named(name).Any() ? null : "there is none";
        if (line.Skip("missing")) return () => Things.Named(name).FirstOrDefault() is { } found ? $"{found} is there" : null;

        var isDenied = line.Skip("not");
        var (holds, describe) = ReadClaim(line);
        // The claim fails when the test's result equals isDenied: "not on" with a thing that is on
        // gives true == true, and the description is returned. A thing that can't be found fails
        // the claim even after "not".
        return () => Things.Named(name).FirstOrDefault() is not { } thing ? $"there is no \"{name}\" in {Game.Scenes.Active}"
            : holds(thing) == isDenied ? describe(thing)
            : null;
    }

    static Func<string?> PlaceIs(string title) => () =>
        Game.Scenes.Active.Title != title ? $"it is {Game.Scenes.Active}" : LoadingManager.PlaceTakesTouches ? null : "it takes no touches";

    static string? EverythingRests() =>
        Things.All.FirstOrDefault(node => node.ActiveInTree && Things.CanBeDragged(node) && !Whereabouts.IsSupported(node)) is { } thing
            ? $"{thing} does not: {Whereabouts.Describe(thing)}"
            : null;

    static (Predicate<Node> Holds, Func<Node, string> Describe) ReadClaim(ScriptLine line)
    {
        // Words are taken from the line in the order they are written. "held" without "by" falls
        // through to the exception.
        switch (line.Word())
        {
            case "on": return (Relation(line.Name(), Whereabouts.RestsOn), Whereabouts.Describe);
            case "in": return (Relation(line.Name(), Whereabouts.LiesIn), Whereabouts.Describe);
            case "held" when line.Skip("by"): return (Relation(line.Name(), Whereabouts.IsHeldBy), Whereabouts.Describe);
            case "at":
                var place = line.Pair();
                return (thing => Vector2.Distance(thing.Position2D, place) <= Near, Whereabouts.Describe);
            case "state":
                var (key, value) = (line.Word(), line.Word());
                return (thing => AreSame(Inspection.ValueOf(thing, key), value), thing => $"its {key} is {Inspection.ValueOf(thing, key)}");
            default:
                throw new RobotException("A thing can be expected: on, in, held by, at, state (each also with not), exists, missing.");
        }
    }

    /// <summary>
    /// One match among the things of that name is enough. When there are none, DefaultIfEmpty
    /// yields a single null and Find throws, so a misspelt name can't make a "not" claim hold.
    /// </summary>
    static Predicate<Node> Relation(string name, Func<Node, Node, bool> holds) => thing =>
        Things.Named(name).DefaultIfEmpty().Any(other => holds(thing, other ?? Things.Find(name)));

    /// <summary>
    /// Two numbers may differ by less than 0.01, so "1.004" equals "1" but "1.02" doesn't. Anything
    /// else is compared as text, ignoring case.
    /// </summary>
    static bool AreSame(string found, string wanted) =>
        float.TryParse(found, CultureInfo.InvariantCulture, out var a) && float.TryParse(wanted, CultureInfo.InvariantCulture, out var b)
            ? MathF.Abs(a - b) < 0.01f
            : found.Equals(wanted, StringComparison.OrdinalIgnoreCase);
}
