using System.Collections;

namespace Quarn.Engine;

/// <summary>Gathers what some content leads to through its authored fields: components, templates, settings and texts.</summary>
/// <param name="isEnd">Says of a thing that was found that what it names doesn't count.</param>
public sealed class ContentReach(Func<object, bool>? isEnd = null)
{
    readonly HashSet<object> found = new(ReferenceEqualityComparer.Instance);

    public IReadOnlySet<object> Found => found;

    public void Follow(object? thing)
    {
        if (thing is null || !found.Add(thing) || thing is string || isEnd?.Invoke(thing) == true) return;

        foreach (var part in PartsOf(thing)) Follow(part);
    }

    /// <summary>
    /// The authored fields that are empty, zero or off in all that was found, by the class that declares them. One that is
    /// usually on counts as used, since content may want it off.
    /// </summary>
    public IEnumerable<(Type Kind, string Field)> UnusedFields()
    {
        var fields =
            from kind in found.GroupBy(thing => thing.GetType())
            let table = FieldTable.Of(kind.Key)
            where table.Fields.Length > 0
            let usual = table.Make()
            from field in table.Fields
            group kind.Append(usual).All(thing => IsBlank(field.Get(thing))) by (Kind: field.Member.DeclaringType!, field.Name);
        return fields.Where(field => field.All(isBlank => isBlank)).Select(field => field.Key);
    }

    static bool IsBlank(object? value) => value switch
    {
        null or "" or ICollection { Count: 0 } => true,
        ValueType => value.Equals(Activator.CreateInstance(value.GetType())),
        _ => false,
    };

    static IEnumerable PartsOf(object thing) => thing switch
    {
        Template template => new[] { template.Root },
        Node node => node.GetAllInChildren<Component>(includeInactive: true),
        IDictionary table => table.Values,
        IEnumerable list => list,
        _ => FieldTable.Of(thing.GetType()).Fields.Select(field => field.Get(thing)),
    };
}
