using System.Collections.Frozen;

namespace Quarn.Objects;

/// <summary>Makes the empty record for a number in a file. It finds all record classes, and they say their numbers.</summary>
public static class RecordFactory
{
    static readonly Lazy<FrozenDictionary<int, Type>> Classes = new(() => Number(
        typeof(RecordFactory).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(SerializableInternalCC)))));

    /// <summary>Throws if two record classes have the same number. Called at the start, before any file is touched.</summary>
    public static void Check() => _ = Classes.Value;

    public static SerializableInternalCC InstantiateSICCFromTypeID(int typeId) =>
        Classes.Value.TryGetValue(typeId, out var found) ? Make(found) : throw new ArgumentException($"Unknown typeId: {typeId}");

    public static FrozenDictionary<int, Type> Number(IEnumerable<Type> classes)
    {
        var numbered = new Dictionary<int, Type>();
        var clashes = new List<(int Number, Type Class)>();
        foreach (var type in classes)
        {
            var record = Make(type);
            foreach (var number in (int?[])[record.GetUniqueID(), record.FormerID])
                if (number is { } taken && !numbered.TryAdd(taken, type)) clashes.Add((taken, type));
        }
        if (clashes is []) return numbered.ToFrozenDictionary();

        throw new InvalidOperationException(string.Join('\n', clashes.Select(clash =>
            $"{clash.Class.Name} has the number {clash.Number} of {numbered[clash.Number].Name}, and their records could not be told "
            + $"apart in a saved world. Give the newer class the next free one: GetUniqueID() => {numbered.Keys.Max() + 1}.")));
    }

    static SerializableInternalCC Make(Type type) => (SerializableInternalCC)Activator.CreateInstance(type)!;
}
