/*
 * Copies nodes, components and their authored fields in two passes. CopyShape first makes every
 * node and component and notes which copy belongs to which original. Only then does CopyFields
 * carry the values over, so that a reference finds its counterpart even if that stands later in
 * the tree. The table of counterparts is handed on from one copy to the next through a static
 * slot, to save allocating it again.
 */
using System.Collections;

namespace Quarn.Engine;

/// <summary>Copies a tree into a sleeping one. References that stay inside it point into the copy.</summary>
sealed class TreeCopier(Predicate<Node>? leaveOut)
{
    const int LargestThing = 1000;

    static Dictionary<Entity, Entity>? spare; // Empty, but already large enough for a person.

    /// <summary>
    /// Taking the table out of the slot in one step keeps two threads from sharing it; whoever
    /// finds the slot empty makes a new one.
    /// </summary>
    readonly Dictionary<Entity, Entity> copies = Interlocked.Exchange(ref spare, null) ?? [];

    public static Node Copy(Node original, Predicate<Node>? leaveOut = null)
    {
        var copier = new TreeCopier(leaveOut);
        var copy = copier.CopyShape(original);
        // Only components have fields left to copy, as CopyShape has already set everything on the
        // nodes.
        foreach (var (from, to) in copier.copies)
            if (from is Component) copier.CopyFields(from, to, original);

        // Emptied before it is handed on, so that the slot keeps no trees alive. Trimming limits
        // the room that one huge tree leaves behind.
        copier.copies.Clear();
        copier.copies.TrimExcess(LargestThing);
        spare = copier.copies;
        return copy;
    }

    Node CopyShape(Node original)
    {
        var copy = new Node(original.World, original.Name)
        {
            Layer = original.Layer,
            Tag = original.Tag,
            Template = original.Template,
            Source = original.Source,
            OwnText = original.OwnText,
            Active = original.Active,
            LocalPosition = original.LocalPosition,
            LocalAngles = original.LocalAngles,
            LocalScale = original.LocalScale,
        };
        copies[original] = copy;

        foreach (var component in original.Components)
            copies[component] = copy.Add((Component)FieldTable.Of(component.GetType()).Make());
        // A child left out is skipped with all below it, so none of them gets an entry in copies.
        // The root itself is never asked about.
        foreach (var child in original.Children)
            if (leaveOut is null || !leaveOut(child)) CopyShape(child).Link(copy, null);
        return copy;
    }

    object CopyFields(object from, object to, Node top)
    {
        // What a boxed struct already holds is the original's.
        foreach (var field in FieldTable.Of(from.GetType()).Fields)
            field.Set(to, field.IsPlain ? field.Get(from) : CopyValue(field.Get(from), from == to ? null : field.Get(to), top));
        return to;
    }

    /// <summary>
    /// The usual value is what the new holder's constructor put in the field; it is reused where
    /// possible instead of making another object.
    /// </summary>
    object? CopyValue(object? value, object? usual, Node top)
    {
        switch (value)
        {
            case null or string:
                return value;

            case Entity entity:
                // This says only that the entity lies inside the copied tree. If it does and has
                // no copy, it was left out and the reference becomes null; an entity outside the
                // tree is kept as it is.
                var wasLeftOut = (entity as Node ?? ((Component)entity).Node).IsWithin(top);
                return copies.GetValueOrDefault(entity) ?? (wasLeftOut ? null : entity);

            case IList { Count: 0 } when usual is IList { Count: 0 }:
                return usual;

            case IList list:
                // The new list first holds the original's items, which the loop then replaces one
                // by one with their copies.
                var items = list is Array array ? (IList)array.Clone() : (IList)Activator.CreateInstance(list.GetType(), list)!;
                for (var i = 0; i < items.Count; i++) items[i] = CopyValue(items[i], null, top);
                return items;

            case IDictionary dictionary:
                var entries = (IDictionary)Activator.CreateInstance(dictionary.GetType())!;
                foreach (DictionaryEntry entry in dictionary) entries.Add(entry.Key, CopyValue(entry.Value, null, top));
                return entries;

            // Other generic collections, such as sets, are made anew around the same items.
            case IEnumerable when value.GetType().IsGenericType:
                return Activator.CreateInstance(value.GetType(), value);

            default:
                var table = FieldTable.Of(value.GetType());
                // Assets end here and stay shared between the original and the copy.
                if (!table.IsRecord) return value;

                // A struct arrives as a boxed copy, so its references can be replaced in place.
                if (value is ValueType) return CopyFields(value, value, top);

                return CopyFields(value, usual?.GetType() == value.GetType() ? usual : table.Make(), top);
        }
    }
}
