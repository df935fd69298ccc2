/*
 * Lists the public values of a node's components by reflection, each as a Reading with its dotted
 * name. Of starts at every component, Own collects the members of one object, and WithParts goes
 * on into those that IsPart accepts. A Reading holds a function and not a value, so each use of
 * Text reads the member anew.
 */
using System.Globalization;
using System.Reflection;

namespace Quarn.Qa;

/// <summary>One public value of a component or of one of its parts, named like "Item.Tappable.IsOn".</summary>
sealed record Reading(string Name, MemberInfo Member, Type Type, Func<object?> Read)
{
    /// <summary>
    /// Counts the steps below a component, and also ends the descent where parts refer to each
    /// other in a circle.
    /// </summary>
    const int DeepestPart = 2;
    const BindingFlags Public = BindingFlags.Instance | BindingFlags.Public;

    public bool IsReported => Member.IsDefined(typeof(ReportedAttribute));

    public string Text => Read() switch
    {
        null => "none",
        bool truth => truth ? "true" : "false",
        float number => number.ToString("0.###", CultureInfo.InvariantCulture),
        Node node => node.AuthoredName,
        Component component => component.Node.AuthoredName,
        var other => other.ToString() ?? "",
    };

    /// <summary>
    /// Judged by the declared type, so a member declared as an interface or as object isn't
    /// entered, whatever it holds.
    /// </summary>
    bool IsPart => Type.IsClass && Type.Assembly == typeof(Game).Assembly
        && !Type.IsAssignableTo(typeof(Entity)) && !Type.IsAssignableTo(typeof(SerializableInternalCC));

    public static IEnumerable<Reading> Of(Node node) =>
        node.Components.SelectMany(component => WithParts(Own(component, component.GetType().Name), DeepestPart));

    // An owner's own values come before those of its parts. Parts that are not enabled are left out.
    static IEnumerable<Reading> WithParts(List<Reading> own, int depth) => own.Concat(own
        .Where(reading => depth > 0 && reading.IsPart)
        .Select(part => Own(part.Read(), part.Name))
        .Where(readings => !readings.Any(reading => reading.Member.Name == "Enabled" && reading.Read() is false))
        .SelectMany(readings => WithParts(readings, depth - 1)));

    static List<Reading> Own(object? owner, string path)
    {
        // A part that is null has no members and so adds nothing to the readings.
        if (owner is null) return [];

        var properties = owner.GetType().GetProperties(Public)
            .Where(property => property.GetIndexParameters().Length == 0)
            .Select(property => Of(property, property.PropertyType, property.GetValue));
        return [.. properties, .. owner.GetType().GetFields(Public).Select(field => Of(field, field.FieldType, field.GetValue))];

        // The name grows with each level: path "Item.Tappable" and member "IsOn" give
        // "Item.Tappable.IsOn".
        Reading Of(MemberInfo member, Type type, Func<object, object?> get) =>
            new($"{path}.{member.Name}", member, type, () => get(owner));
    }
}
