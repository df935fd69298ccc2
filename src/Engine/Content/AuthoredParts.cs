using System.Collections;
using System.Collections.Concurrent;

namespace Quarn.Engine;

/// <summary>Finds the values of one kind that a thing holds in its authored fields, also in lists and records there.</summary>
public static class AuthoredParts<T> where T : class
{
    static readonly ConcurrentDictionary<Type, Field[]> fieldsWithParts = new();

    /// <summary>Those of a base class come first. It doesn't look into the parts themselves: ask each for its own.</summary>
    public static T[] Of(object holder)
    {
        var fieldCount = FieldsOf(holder).Length;
        if (fieldCount == 0) return [];

        var found = new List<T>(fieldCount);
        AddAll(holder, found);
        return [.. found];
    }

    static Field[] FieldsOf(object holder) => fieldsWithParts.GetOrAdd(
        holder.GetType(), static kind => Array.FindAll(FieldTable.Of(kind).Fields, static field => MayHold(field.Type, [])));

    static void AddAll(object holder, List<T> found)
    {
        foreach (var field in FieldsOf(holder)) Add(field.Get(holder), found);
    }

    static void Add(object? value, List<T> found)
    {
        if (value is T part) found.Add(part);
        else if (value is IList list)
            foreach (var item in list) Add(item, found);
        else if (value is not null) AddAll(value, found);
    }

    static bool MayHold(Type type, HashSet<Type> outer)
    {
        if (type.IsAssignableTo(typeof(T))) return true;
        if (type.IsAssignableTo(typeof(IList))) return MayHold(type.GetElementType() ?? type.GenericTypeArguments[0], outer);
        if (!FieldTable.Of(type).IsRecord || !outer.Add(type)) return false;

        // Content may write a record of a derived kind, which may have fields of its own.
        return !type.IsSealed || Array.Exists(FieldTable.Of(type).Fields, field => MayHold(field.Type, outer));
    }
}
