using System.Collections.Frozen;

namespace Quarn.Objects;

/// <summary>
/// Makes the empty record for a type id. Record classes are found by reflection, and say their ids in GetUniqueID.
/// </summary>
public static class RecordFactory
{
    // Throws if a class has not overridden GetUniqueID, because two classes then claim one id.
    static readonly FrozenDictionary<RecordType, Type> Classes = typeof(SerializableInternalCC).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(SerializableInternalCC)))
        .ToDictionary(type => Make(type).GetUniqueID())
        .ToFrozenDictionary();

    public static SerializableInternalCC InstantiateSICCFromTypeID(int typeId)
    {
        var type = (RecordType)typeId is RecordType.OldTheatricCurtain ? RecordType.TheatricCurtain : (RecordType)typeId;
        return Classes.TryGetValue(type, out var found) ? Make(found) : throw new ArgumentException($"Unknown typeId: {typeId}");
    }

    static SerializableInternalCC Make(Type type) => (SerializableInternalCC)Activator.CreateInstance(type)!;
}
