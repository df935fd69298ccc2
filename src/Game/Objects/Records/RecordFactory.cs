using System.Collections.Frozen;

namespace Quarn.Objects;

/// <summary>Makes the empty record for a number in a file. It finds all record classes, and they say their numbers.</summary>
public static class RecordFactory
{
    static readonly FrozenDictionary<int, Type> Classes =
        Number(AllClasses).ToFrozenDictionary(each => each.Number, each => each.Class);

    public static IEnumerable<Type> AllClasses => typeof(RecordFactory).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(SerializableInternalCC)));

    public static SerializableInternalCC InstantiateSICCFromTypeID(int typeId) =>
        Classes.TryGetValue(typeId, out var found) ? Make(found) : throw new ArgumentException($"Unknown typeId: {typeId}");

    /// <summary>A complaint about each number that several classes have. The build fails with them.</summary>
    public static List<string> FindClashes(IEnumerable<Type> classes)
    {
        var numbered = Number(classes).ToLookup(each => each.Number, each => each.Class.Name);
        return
        [
            .. numbered.Where(same => same.Count() > 1).Select(same =>
                $"{string.Join(" and ", same)} have the same number in saved worlds, {same.Key}. "
                + $"Give the newest of them the next free one: GetUniqueID() => {numbered.Max(each => each.Key) + 1}."),
        ];
    }

    static IEnumerable<(int Number, Type Class)> Number(IEnumerable<Type> classes)
    {
        foreach (var type in classes)
        {
            var record = Make(type);
            yield return (record.GetUniqueID(), type);
            if (record.FormerID is { } former) yield return (former, type);
        }
    }

    static SerializableInternalCC Make(Type type) => (SerializableInternalCC)Activator.CreateInstance(type)!;
}
