/*
 * Uses reflection to list the public properties and fields of components, and turns them into
 * text. State describes the things of the active place as JSON with the values marked as reported,
 * while ValueOf searches marked and unmarked values for one name. Both go through ValuesOf, which
 * pairs each name with a function, so that a value is read when it is needed. Ownership by
 * Things.OwnerOf keeps the values of a held thing out of its holder's.
 */
using System.Globalization;
using System.Reflection;
using System.Text.Json.Nodes;

namespace Quarn.Qa;

/// <summary>Reads what things say of themselves: the public values of their components and of those components' parts.</summary>
public static class Inspection
{
    /// <summary>Every free-standing thing of the place, in the order of the tree.</summary>
    public static JsonObject State() => new()
    {
        ["place"] = Game.Scenes.Active.Title,
        ["things"] = new JsonArray([.. Things.All.Where(node => node.Scene == Game.Scenes.Active && IsThing(node)).Select(Describe)]),
    };

    /// <summary>The first value of this name ("IsOn", "Tappable.IsOn") on a node or in its parts, as text. "Active" is its switch.</summary>
    public static string ValueOf(Node node, string key)
    {
        if (key.Equals("Active", StringComparison.OrdinalIgnoreCase)) return AsText(node.ActiveInTree);

        var values = node.Walk(includeInactive: true).Where(part => Things.OwnerOf(part) == Things.OwnerOf(node)).SelectMany(ValuesOf);
        // The added dots make the key match whole names from the end: "IsOn" and "Tappable.IsOn"
        // fit "Item.Tappable.IsOn", but "On" doesn't. The first match wins, so the order of the
        // walk and of ValuesOf decides between equal names.
        foreach (var (name, read) in values)
            if ($".{name}".EndsWith($".{key}", StringComparison.OrdinalIgnoreCase)) return AsText(read());
        throw new RobotException($"{node} has no value \"{key}\".{Spelling.Suggest(key, values.Select(value => value.Name.Split('.')[^1]))}");
    }

    static bool IsThing(Node node) => node.Get<ComponentContainer>() is { IsBaseObject: true };

    /// <summary>
    /// "holds" lists things whose parent belongs to this thing, so what lies inside a held thing
    /// appears under that one instead. Value keys are paths relative to the thing: its own come out
    /// as "Item.IsOn", those of a child as "Lid/Item.IsOn". Siblings of the same name can give
    /// equal keys, which a JSON object can't hold twice, so the first is kept.
    /// </summary>
    static JsonObject Describe(Node thing) => new()
    {
        ["name"] = Things.NameOf(thing),
        ["template"] = thing.Template?.Name,
        ["parent"] = thing.Parent?.Path,
        ["position"] = new JsonArray(Math.Round(thing.X, 3), Math.Round(thing.Y, 3), Math.Round(thing.Z, 3)),
        ["holds"] = new JsonArray([.. thing.Walk(includeInactive: true).Skip(1)
            .Where(node => IsThing(node) && Things.OwnerOf(node.Parent!) == thing)
            .Select(node => (JsonNode)Things.NameOf(node))]),
        ["on"] = thing.ActiveInTree,
        ["values"] = new JsonObject(thing.Walk(includeInactive: true).Where(part => Things.OwnerOf(part) == thing)
            .SelectMany(part => ValuesOf(part, reportedOnly: true).Select(value => (Key: part.Path[thing.Path.Length..] + "/" + value.Name, value.Read)))
            .DistinctBy(value => value.Key)
            .Select(value => KeyValuePair.Create(value.Key[1..], (JsonNode?)AsText(value.Read())))),
    };

    static IEnumerable<(string Name, Func<object?> Read)> ValuesOf(Node node) => ValuesOf(node, reportedOnly: false);

    static IEnumerable<(string Name, Func<object?> Read)> ValuesOf(Node node, bool reportedOnly) =>
        node.Components.SelectMany(component => ValuesOf(component, component.GetType().Name, reportedOnly, depth: 2));

    // An owner's own values come before those of its parts. Parts that content left off have nothing to say.
    static IEnumerable<(string Name, Func<object?> Read)> ValuesOf(object owner, string path, bool reportedOnly, int depth)
    {
        var members = Readable(owner).ToList();
        // The filter applies to an owner's own values and not to the parts below, so a reported
        // value is found even when the member leading to it isn't marked.
        var own = members.Where(member => !reportedOnly || member.Info.IsDefined(typeof(ReportedAttribute)))
            .Select(member => ($"{path}.{member.Info.Name}", member.Read));
        // Depth falls from 2 to 0, giving names up to "Component.Part.Part.Value", and ends the
        // descent where objects refer back to each other. The declared type decides what is a
        // part: a class of the game's assembly that is neither an Entity nor a
        // SerializableInternalCC. Null parts are passed over.
        var parts = members.Where(member => depth > 0 && member.Type.Assembly == typeof(Game).Assembly && member.Type.IsClass)
            .Where(member => !member.Type.IsAssignableTo(typeof(Entity)) && !member.Type.IsAssignableTo(typeof(SerializableInternalCC)))
            .SelectMany(member => member.Read() is { } part && !IsOff(part) ? ValuesOf(part, $"{path}.{member.Info.Name}", reportedOnly, depth - 1) : []);
        return own.Concat(parts);
    }

    /// <summary>
    /// A part without a public "Enabled" counts as on.
    /// </summary>
    static bool IsOff(object part) => Readable(part).Any(member => member.Info.Name == "Enabled" && member.Read() is false);

    static IEnumerable<(MemberInfo Info, Type Type, Func<object?> Read)> Readable(object owner)
    {
        const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public;
        // Indexers are left out because they can't be read without an argument. Properties come
        // before fields, which matters where the first match is taken.
        foreach (var property in owner.GetType().GetProperties(Public).Where(property => property.GetIndexParameters().Length == 0))
            yield return (property, property.PropertyType, () => property.GetValue(owner));
        foreach (var field in owner.GetType().GetFields(Public)) yield return (field, field.FieldType, () => field.GetValue(owner));
    }

    /// <summary>
    /// Floats are rounded to three decimals with a point in any culture: 0.12345 becomes "0.123"
    /// and 2 becomes "2".
    /// </summary>
    static string AsText(object? value) => value switch
    {
        null => "none",
        bool truth => truth ? "true" : "false",
        float number => number.ToString("0.###", CultureInfo.InvariantCulture),
        Node node => Things.NameOf(node),
        Component component => Things.NameOf(component.Node),
        _ => value.ToString() ?? "",
    };
}
