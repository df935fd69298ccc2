using System.Collections;

namespace Quarn.Engine;

/// <summary>Gathers all that some content leads to through its authored fields: components, templates, settings and texts.</summary>
public sealed class ContentReach
{
    readonly HashSet<object> found = new(ReferenceEqualityComparer.Instance);

    public IReadOnlySet<object> Found => found;

    public void Follow(object? thing)
    {
        if (thing is null || !found.Add(thing) || thing is string) return;

        foreach (var part in PartsOf(thing)) Follow(part);
    }

    static IEnumerable PartsOf(object thing) => thing switch
    {
        Template template => new[] { template.Root },
        Node node => node.GetAllInChildren<Component>(includeInactive: true),
        IDictionary table => table.Values,
        IEnumerable list => list,
        _ => FieldTable.Of(thing.GetType()).Fields.Select(field => field.Get(thing)),
    };
}
