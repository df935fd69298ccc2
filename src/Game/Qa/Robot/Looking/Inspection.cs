using System.Text.Json.Nodes;

namespace Quarn.Qa;

/// <summary>Reads the state of things for the robot's "state" and "expect".</summary>
public static class Inspection
{
    const StringComparison AnyCase = StringComparison.OrdinalIgnoreCase;

    /// <summary>Every free-standing thing of the place, in the order of the tree.</summary>
    public static JsonObject State()
    {
        var things = Things.All.Where(node => node.Scene == Game.Scenes.Active && IsThing(node));
        return new() { ["place"] = Game.Scenes.Active.Title, ["things"] = new JsonArray([.. things.Select(Describe)]) };
    }

    /// <summary>
    /// The first value on the node or its parts whose name ends in the key. "Active", "Node.Angle" and "Node.ScaleX" are the
    /// node's own, as seen in the world.
    /// </summary>
    public static string ValueOf(Node node, string key)
    {
        if (key.Equals("Active", AnyCase)) return node.ActiveInTree ? "true" : "false";
        if (key.Equals("Node.Angle", AnyCase))
            return FormattableString.Invariant($"{MathUtils.NormalizeAngle(node.Angle):0.###}");
        if (key.Equals("Node.ScaleX", AnyCase)) return FormattableString.Invariant($"{node.Scale.X:0.###}");

        var readings = OwnNodes(node).SelectMany(Reading.Of);
        if (readings.FirstOrDefault(reading => $".{reading.Name}".EndsWith($".{key}", AnyCase)) is { } found) return found.Text;

        var suggestion = Spelling.Suggest(key, readings.Select(reading => reading.Member.Name));
        throw new RobotException($"{node} has no value \"{key}\".{suggestion}");
    }

    static bool IsThing(Node node) => node.Get<ComponentContainer>() is { IsBaseObject: true };

    static IEnumerable<Node> OwnNodes(Node node) =>
        node.Walk(includeInactive: true).Where(part => Things.OwnerOf(part) == Things.OwnerOf(node));

    static JsonObject Describe(Node thing)
    {
        var held = OwnNodes(thing).SelectMany(part => part.Children).Where(IsThing);
        return new()
        {
            ["name"] = thing.AuthoredName,
            ["template"] = thing.Template?.Name,
            ["parent"] = thing.Parent?.Path,
            ["position"] = new JsonArray(Math.Round(thing.X, 3), Math.Round(thing.Y, 3), Math.Round(thing.Z, 3)),
            ["holds"] = new JsonArray([.. held.Select(node => (JsonNode)node.AuthoredName)]),
            ["on"] = thing.ActiveInTree,
            ["values"] = ReportedValues(thing),
        };
    }

    /// <summary>The values marked [Reported] of a thing and its parts.</summary>
    public static JsonObject ReportedValues(Node thing)
    {
        JsonObject values = [];
        foreach (var part in OwnNodes(thing))
            foreach (var reading in Reading.Of(part).Where(reading => reading.IsReported))
                values.TryAdd($"{part.Path}/{reading.Name}"[(thing.Path.Length + 1)..], reading.Text);
        return values;
    }
}
