using System.Runtime.CompilerServices;

namespace Quarn.Core;

/// <summary>
/// A save container on its way out or in, so that one list of fields serves both: <c>warmth = file.Float(warmth);</c>.
/// Writing returns the value that it was given, and reading the one in the file.
/// </summary>
public abstract class SaveData(bool isReading)
{
    /// <summary>Stands in place of a palette index or an id's number for null.</summary>
    public const uint Absent = uint.MaxValue;

    const int MostRoomAtOnce = 100; // A damaged file may announce far more items than there are.

    public bool IsReading => isReading;

    /// <summary>Whether this reads a file from before the version. Writing always uses today's layout.</summary>
    public abstract bool IsOlderThan(int version);

    public abstract byte Byte(byte value);

    public abstract uint UInt(uint value);

    public abstract double Double(double value);

    /// <summary>A text, which the file holds once however often it occurs.</summary>
    public abstract string? Text(string? text);

    /// <summary>A count, then the bytes.</summary>
    public abstract byte[] Bytes(byte[] bytes);

    public bool Bool(bool value) => Byte(value ? (byte)1 : (byte)0) != 0;

    public int Int(int value) => unchecked((int)UInt((uint)value));

    public float Float(float value) => BitConverter.UInt32BitsToSingle(UInt(BitConverter.SingleToUInt32Bits(value)));

    /// <summary>The number of an enum's value. Files keep it, so a saved enum may only grow.</summary>
    public T Enum<T>(T value) where T : struct, Enum => Unsafe.BitCast<int, T>(Int(Unsafe.BitCast<T, int>(value)));

    public Vector2 Vector2(Vector2 value) => new(Float(value.X), Float(value.Y));

    public Color Color(Color value) => new(Float(value.R), Float(value.G), Float(value.B), Float(value.A));

    public Color32 Color32(Color32 value) => new(Byte(value.R), Byte(value.G), Byte(value.B), Byte(value.A));

    public IDcomponent? Id(IDcomponent? id)
    {
        var number = UInt(id?.SceneID ?? Absent);
        if (number == Absent) return null;

        var scene = Text(id?.OriginalScene);
        return IsReading ? new(scene, number) : id;
    }

    /// <summary>An id for which files before version 20 hold a hash.</summary>
    public virtual IDcomponent? IdOrLegacyHash(IDcomponent? id) => Id(id);

    public List<IDcomponent> Ids(List<IDcomponent> ids) => List(ids, static (file, id) => file.Id(id));

    public List<IDcomponent> IdsOrLegacyHashes(List<IDcomponent> ids) => List(ids, static (file, id) => file.IdOrLegacyHash(id));

    public List<int> Ints(List<int> numbers) => List(numbers, static (file, number) => file.Int(number));

    /// <summary>A count, then each item. Reading gives <paramref name="exchange"/> a default, and omits absent items.</summary>
    public List<T> List<T>(List<T> items, Func<SaveData, T, T?> exchange) => Items(Count(items.Count), items, exchange);

    /// <summary>A list of at most 255 items, whose count is one byte.</summary>
    public List<T> ShortList<T>(List<T> items, Func<SaveData, T, T?> exchange) =>
        Items(Byte(checked((byte)items.Count)), items, exchange);

    /// <summary>A count, then each key with its value. Reading adds them to <paramref name="entries"/>.</summary>
    public void Entries<TKey, TValue>(
        Dictionary<TKey, TValue> entries, Func<SaveData, TKey?, TKey> key, Func<SaveData, TValue?, TValue> value)
        where TKey : notnull
    {
        var count = Count(entries.Count);
        if (IsReading)
            for (var left = count; left > 0; left--) entries[key(this, default)] = value(this, default);
        else
            foreach (var entry in entries) _ = (key(this, entry.Key), value(this, entry.Value));
    }

    /// <summary>The length of a list. Reading throws if the rest of the file has no room for so many entries.</summary>
    protected abstract int Count(int count);

    List<T> Items<T>(int count, List<T> items, Func<SaveData, T, T?> exchange)
    {
        if (!IsReading)
        {
            foreach (var item in items) exchange(this, item);
            return items;
        }

        var read = new List<T>(Math.Min(count, MostRoomAtOnce));
        for (var left = count; left > 0; left--)
            if (exchange(this, default!) is { } item) read.Add(item);
        return read;
    }
}
