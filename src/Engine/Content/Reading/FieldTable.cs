/*
 * Finds the members of a type that are marked as authored and wraps each in a getter and a setter,
 * so that callers can treat all kinds alike. Of builds a type's table on the first request and
 * keeps it. Building one asks Of for the tables of the base class and of the value types among the
 * fields, so tables come about recursively.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Quarn.Engine;

/// <param name="IsPlain">The field's value holds no references that a copy would have to follow.</param>
sealed record Field(
    string Name, Type Type, MemberInfo Member, bool IsPlain, Func<object, object?> Get, Action<object, object?> Set);

/// <summary>The authored fields of one kind. This one table serves reading, copying and checking.</summary>
sealed class FieldTable
{
    /// <summary>
    /// Only a type's own members, since those of its base classes come from the parent's table and
    /// would otherwise be listed twice.
    /// </summary>
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldTable> tables = new();

    readonly Type kind;

    FieldTable(Type kind)
    {
        this.kind = kind;
        var own = kind.GetMembers(Own).Where(member => member.IsDefined(typeof(AuthoredAttribute), inherit: false));
        // Inherited fields come first. ValueReader fills records written as a row in this order,
        // so moving a field changes what such content means.
        Fields = [.. kind.BaseType is { } parent ? Of(parent).Fields : [], .. own.Select(Describe)];

        // Only an interface closed over the kind itself counts: a class that merely inherits
        // IFromText of its base gets no FromText.
        var fromText = kind.GetInterfaces().FirstOrDefault(face =>
            face.IsGenericType && face.GetGenericTypeDefinition() == typeof(IFromText<>) && face.GenericTypeArguments[0] == kind);
        FromText = fromText is null ? null : kind.GetInterfaceMap(fromText).TargetMethods[0];

        // A class without authored fields still counts as a record if it has a public constructor
        // without parameters.
        var isBlankRecord = FromText is null && kind.IsClass && kind.GetConstructor([]) is not null;
        // Assets and entities are referred to, not owned, so a copied holder keeps pointing at
        // them or at their counterpart.
        var isShared = kind.IsAssignableTo(typeof(Asset)) || kind.IsAssignableTo(typeof(Entity));
        IsRecord = !isShared && (Fields.Length > 0 || isBlankRecord);
    }

    public Field[] Fields { get; }

    /// <summary>The fields whose type allows no null.</summary>
    public Field[] Required => field ??= Array.FindAll(Fields, AllowsNoNull);

    public MethodInfo? FromText { get; }

    /// <summary>A value of this kind belongs to its holder, so a copy of the holder gets its own.</summary>
    public bool IsRecord { get; }

    /// <summary>
    /// Two threads may both build a table for the same kind, but only one is kept and handed to
    /// both.
    /// </summary>
    public static FieldTable Of(Type kind) => tables.GetOrAdd(kind, static kind => new(kind));

    public object Make() => Activator.CreateInstance(kind, nonPublic: true)!;

    public Field Find(string name, Value where) =>
        Array.Find(Fields, field => field.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
        ?? throw where.Mistake(
            $"{kind.Name} has no field \"{name}\".{Spelling.Suggest(name, Fields.Select(field => field.Name))}");

    /// <summary>
    /// A property without a setter is written through its backing field, and then gets its own name
    /// back, since content is matched against Name.
    /// </summary>
    static Field Describe(MemberInfo member) => member switch
    {
        PropertyInfo { CanWrite: true, PropertyType: var type } property =>
            new(property.Name, type, property, IsPlain(type), property.GetValue, property.SetValue),
        FieldInfo field => new(field.Name, field.FieldType, field, IsPlain(field.FieldType), field.GetValue, field.SetValue),
        _ => Describe(BackingFieldOf(member)) with { Name = member.Name },
    };

    static bool AllowsNoNull(Field field)
    {
        if (field.Type.IsValueType) return false;

        var context = new NullabilityInfoContext();
        var type = field.Member is PropertyInfo property ? context.Create(property) : context.Create((FieldInfo)field.Member);
        return type.ReadState == NullabilityState.NotNull;
    }

    static FieldInfo BackingFieldOf(MemberInfo property) =>
        property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Own)
        ?? throw new InvalidOperationException($"{property.DeclaringType}.{property.Name} is authored, so it needs a setter.");

    /// <summary>
    /// A float is plain, and so is a struct whose authored fields are all plain. One authored
    /// reference other than a string makes the struct, and any struct that holds it, not plain.
    /// </summary>
    static bool IsPlain(Type type) => type == typeof(string) || (type.IsValueType && Of(type).Fields.All(field => field.IsPlain));
}
