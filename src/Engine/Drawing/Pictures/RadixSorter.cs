namespace Quarn.Engine;

/// <summary>
/// Sorts by whole-number keys, a byte at a time, and keeps the order of equal ones. For the thousands of renderers in a picture
/// it is several times as fast as a sort that compares.
/// </summary>
sealed class RadixSorter
{
    Entry[] spare = [];

    /// <summary>A key that sorts as the number does.</summary>
    public static ulong KeyOf(float number)
    {
        var bits = BitConverter.SingleToInt32Bits(number + 0f); // Adding turns -0 into 0.
        return (uint)(bits < 0 ? ~bits : bits ^ int.MinValue);
    }

    /// <summary>A key that sorts by the first number, and then by the second.</summary>
    public static ulong KeyOf(int first, int second) =>
        ((ulong)(uint)(first ^ int.MinValue) << 32) | (uint)(second ^ int.MinValue);

    public void Sort(Span<Entry> entries)
    {
        if (spare.Length < entries.Length) spare = new Entry[entries.Length * 2];

        var differingBits = 0ul;
        foreach (var entry in entries) differingBits |= entry.Key ^ entries[0].Key;
        for (var shift = 0; shift < 64; shift += 8)
            if ((byte)(differingBits >> shift) != 0) SortByByte(entries, shift);
    }

    void SortByByte(Span<Entry> entries, int shift)
    {
        Span<int> ends = stackalloc int[256];
        foreach (var entry in entries) ends[(byte)(entry.Key >> shift)]++;
        for (var i = 1; i < ends.Length; i++) ends[i] += ends[i - 1];

        var sorted = spare.AsSpan(0, entries.Length);
        for (var i = entries.Length - 1; i >= 0; i--) sorted[--ends[(byte)(entries[i].Key >> shift)]] = entries[i];
        sorted.CopyTo(entries);
    }

    /// <param name="Index">Tells the caller what the entry stands for.</param>
    public readonly record struct Entry(ulong Key, int Index);
}
