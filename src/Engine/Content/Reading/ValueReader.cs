/*
 * Fills an object's authored fields from a map, with each field's type deciding how its text is
 * read. Control runs from Fill through Set to Read, which tries plain values, then arrays and
 * collections, then takes a single word as a name and anything else as a record. Records lead back
 * to Set for their own fields, so nesting can go to any depth. Paths are followed from the holder,
 * so the nodes and components they name must exist before Fill runs; TreeReader sees to that.
 */
using System.Collections;
using System.Reflection;

namespace Quarn.Engine;

/// <summary>Turns text into the values of authored fields. A mistake is reported and costs only its own field.</summary>
/// <param name="holder">The node from which paths are followed; none in settings.</param>
sealed class ValueReader(ContentLibrary content, Node? holder)
{
    public void Fill(object target, Map text)
    {
        var table = FieldTable.Of(target.GetType());
        // "kind" is no field: ReadRecord has already used it to choose the class.
        foreach (var (name, value) in text.Entries)
            if (name != "kind") content.Attempt(value, () => Set(target, table.Find(name, value), value));
    }

    void Set(object target, Field field, Value value)
    {
        // A null leaves the field at its default, while a null inside a list or dictionary becomes
        // an item. The current value goes along so that a record can be filled in place.
        if (!value.IsNull) field.Set(target, Read(value, field.Type, field.Get(target)));
    }

    object? Read(Value value, Type type, object? usual = null)
    {
        if (value.IsNull) return null;
        // Must come before any reading, or a parameter that nobody filled in would pass as
        // ordinary text.
        if (Parameters.Unfilled(value) is { } name) throw value.Mistake($"No template here takes {name}.");

        // An "int?" is read as an int, since a boxed int can be set on either.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (PlainValues.TryRead(value, type) is { } plain) return plain;
        if (type.IsArray) return ReadArray(value, type.GetElementType()!);
        if (type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable))) return ReadCollection(value, type);
        return value is Word word ? ReadNamed(word, type) : ReadRecord(value, type, usual);
    }

    Array ReadArray(Value value, Type element)
    {
        var items = PlainValues.Items(value);
        var array = Array.CreateInstance(element, items.Count);
        for (var i = 0; i < items.Count; i++) array.SetValue(Read(items[i], element), i);
        return array;
    }

    object ReadCollection(Value value, Type type)
    {
        // Two type arguments mean a dictionary, otherwise the first one is the type of the items.
        // A field typed as an interface gets the array itself; a class such as List is constructed
        // from it.
        if (type.GenericTypeArguments is not [var keys, var values])
        {
            var items = ReadArray(value, type.GenericTypeArguments[0]);
            return type.IsInterface ? items : Activator.CreateInstance(type, items)!;
        }

        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        // The key is wrapped as a quoted word so that it goes through Read like any value, which
        // allows enums and numbers as keys. It borrows the item's place for mistakes.
        foreach (var (key, item) in value.AsMap().Entries)
            dictionary.Add(Read(new Word(key, WordForm.Quoted, item.Where), keys)!, Read(item, values));
        return dictionary;
    }

    object? ReadNamed(Word name, Type type)
    {
        var fromText = FieldTable.Of(type).FromText;
        if (type == typeof(Binding)) return ReadBinding(name);
        // For an asset that can also be made from text, settings of that name win. An asset that
        // cannot is always looked up in the settings.
        if (type.IsAssignableTo(typeof(Asset)) && (fromText is null || content.HasSettings(name.Text)))
            return content.Settings(name.Text, type);
        // Without this flag, a mistake thrown inside the method would arrive wrapped in a
        // TargetInvocationException and lose its type.
        if (fromText is not null)
            return fromText.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [name.Text, content], null);
        // An interface is looked for among a node's components, so a field can ask for anything
        // that implements it.
        if (type.IsInterface || type.IsAssignableTo(typeof(Entity))) return Follow(name, type);
        throw name.Mistake($"A {type.Name} is written as its fields in {{ }}.");
    }

    object ReadRecord(Value value, Type type, object? usual)
    {
        // Comes before the test for abstract classes, since "kind" is how content picks a concrete
        // one. The kind must belong to the family of the field's type.
        if ((value as Map)?["kind"] is { } kind) type = content.Kinds.Find(kind.AsText(), type, kind);
        if (type.IsAssignableTo(typeof(Entity))) throw value.Mistake($"The path to a {type.Name} should stand here.");
        if (type.IsAbstract) throw value.Mistake($"Say which kind of {type.Name} this is, with \"kind\".");

        var table = FieldTable.Of(type);
        if (table.FromText is not null && table.Fields.Length == 0)
            throw value.Mistake($"The name of a {type.Name} should stand here.");

        // Fills the record that the code set as the default, unless that is a shared asset.
        var record = usual is not (null or Asset) && type.IsInstanceOfType(usual) ? usual : table.Make();
        if (value is Map map) Fill(record, map);
        else FillInOrder(record, table.Fields, (Row)value);
        return record;
    }

    void FillInOrder(object record, Field[] fields, Row row)
    {
        // A record that is nothing but a list is written as that list.
        var isOnlyAList = fields is [{ Type: var type }] && type != typeof(string) && type.IsAssignableTo(typeof(IEnumerable));
        // For a record whose only field is a float[], [1, 2, 3] is that field's value; for one
        // with three floats, each number goes to its own field.
        var items = isOnlyAList ? [row] : row.Items;
        if (items.Count > fields.Length) throw row.Mistake($"A {record.GetType().Name} has only {fields.Length} fields.");

        // A shorter row leaves the remaining fields at their defaults. The fields are set without
        // an Attempt of their own, so a mistake in one ends the whole row.
        foreach (var (field, item) in fields.Zip(items)) Set(record, field, item);
    }

    Binding ReadBinding(Word text)
    {
        var (colon, dot) = (text.Text.IndexOf(':'), text.Text.LastIndexOf('.'));
        // With neither mark both are -1, so the colon needs its own test. The second test catches
        // a missing dot and one that stands only in the path.
        if (colon < 0 || dot < colon) throw text.Mistake("Write an operation as \"path:Kind.Operation\".");

        // "door:Lock.Open" follows "door:Lock" to the component and keeps "Open" as the operation.
        return new((Component)Follow(text with { Text = text.Text[..dot] }, typeof(Component)), text.Text[(dot + 1)..]);
    }

    // "path", "path:Kind" or "path:Kind#2"
    object Follow(Word reference, Type type)
    {
        var parts = reference.Text.Split(':', '#');
        var node = holder?.Find(parts[0]) ?? throw reference.Mistake($"No node lies at \"{parts[0]}\", seen from {holder}.");
        if (type == typeof(Node)) return node;

        // The named kind must fit the field's type. Without one, the field's type itself is looked
        // for.
        if (parts.Length > 1) type = content.Kinds.Find(parts[1], type, reference);
        var ordinal = parts.Length > 2 && int.TryParse(parts[2], out var number) ? number : 1;
        // Ordinals count from 1 among the components of that type or derived from it:
        // "crate:Hinge#2" takes index 1. An ordinal out of range finds nothing and is reported.
        return node.Components.Where(type.IsInstanceOfType).ElementAtOrDefault(ordinal - 1)
            ?? throw reference.Mistake($"{node} has no {type.Name}{(ordinal > 1 ? $"#{ordinal}" : "")}.");
    }
}
