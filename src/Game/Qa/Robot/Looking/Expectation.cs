/*
 * Builds a repeatable check from a script line. Read takes the words once and returns a closure
 * that finds the thing by name on each call and puts it to a Claim, which pairs a test with the
 * words for a failure. Most claims judge the present moment, but the one from Moves remembers a
 * pose between calls, so the same closure must be kept and called again for it to hold.
 */
using System.Globalization;

namespace Quarn.Qa;

/// <summary>Parses what follows "expect" into a check that can be repeated in every step.</summary>
static class Expectation
{
    const float Near = 0.1f;
    const float SameNumber = 0.01f;

    /// <summary>The check returns null when the claim holds, and otherwise says what is true instead.</summary>
    public static Func<string?> Read(ScriptLine line)
    {
        if (line.Skip("place")) return PlaceIs(line.Name());
        if (line.Skip("everything") && line.Skip("rests")) return EverythingRests;

        var name = line.Name();
        if (line.Skip("exists")) return () => Things.Named(name).Any() ? null : "there is none";
        if (line.Skip("missing")) return () => Things.Named(name).FirstOrDefault() is { } found ? $"{found} is there" : null;

        // "not" stands before the claim and must be taken first, or ReadClaim would see it as an
        // unknown word and throw.
        var isDenied = line.Skip("not");
        var claim = ReadClaim(line);
        // The first thing of the name is judged, which Things.Named makes an active one if there
        // is any. The check fails when Holds equals isDenied, so a "not" claim fails on true and a
        // plain one on false.
        return () => Things.Named(name).FirstOrDefault() switch
        {
            null => $"there is no \"{name}\" in {Game.Scenes.Active}",
            var thing => claim.Holds(thing) == isDenied ? claim.Describe(thing) : null,
        };
    }

    static Func<string?> PlaceIs(string title) => () =>
    {
        if (Game.Scenes.Active.Title != title) return $"it is {Game.Scenes.Active}";
        return LoadingManager.PlaceTakesTouches ? null : "it takes no touches";
    };

    /// <summary>
    /// The query stops at the first draggable thing without support. When there is none,
    /// FirstOrDefault gives null, which means that the claim holds.
    /// </summary>
    static string? EverythingRests() => Things.All
        .Where(node => node.ActiveInTree && Things.CanBeDragged(node) && !Whereabouts.IsSupported(node))
        .Select(thing => $"{thing} does not: {Whereabouts.Describe(thing)}")
        .FirstOrDefault();

    static Claim ReadClaim(ScriptLine line) => line.Word() switch
    {
        "on" => Relation(line.Name(), Whereabouts.RestsOn),
        "in" => Relation(line.Name(), Whereabouts.LiesIn),
        "held" when line.Skip("by") => Relation(line.Name(), Whereabouts.IsHeldBy),
        "at" => At(line.Pair()),
        "moves" => Moves(),
        "state" => State(line.Word(), line.Word()),
        _ => throw new RobotException("A thing can be expected on, in, held by, at, in a state, to move, exist or be missing."),
    };

    // A name that fits nothing is a mistake in the script, also after "not".
    static Claim Relation(string name, Func<Node, Node, bool> holds) => new(
        thing => holds(thing, Things.Find(name)) || Things.Named(name).Any(other => holds(thing, other)),
        Whereabouts.Describe);

    static Claim At(Vector2 place) => new(thing => Vector2.Distance(thing.Position2D, place) <= Near, Whereabouts.Describe);

    // Compares with how the thing was at the first look.
    static Claim Moves()
    {
        (Vector2, float, Vector3)? first = null;
        // The first call stores the pose and compares it with itself, so "moves" can't hold before
        // a second call, while "not moves" holds at once. Later calls compare with that first pose
        // exactly, without a tolerance, and not with the previous step.
        return new(thing => PoseOf(thing) != (first ??= PoseOf(thing)), _ => "it stands still");

        static (Vector2, float, Vector3) PoseOf(Node thing) => (thing.Position2D, thing.Angle, thing.Scale);
    }

    /// <summary>
    /// ValueOf throws when the thing has no such value, so a wrong key ends in an exception and not
    /// in a failed claim.
    /// </summary>
    static Claim State(string key, string value) => new(
        thing => AreSame(Inspection.ValueOf(thing, key), value),
        thing => $"its {key} is {Inspection.ValueOf(thing, key)}");

    /// <summary>
    /// Text that isn't a number becomes NaN, and a comparison with NaN is false, so the text
    /// comparison decides. "0.5" and "0.50" agree as numbers, "True" and "true" as text.
    /// </summary>
    static bool AreSame(string found, string wanted) =>
        MathF.Abs(AsNumber(found) - AsNumber(wanted)) < SameNumber || found.Equals(wanted, StringComparison.OrdinalIgnoreCase);

    static float AsNumber(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : float.NaN;

    sealed record Claim(Predicate<Node> Holds, Func<Node, string> Describe);
}
