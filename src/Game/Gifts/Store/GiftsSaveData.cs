/*
 * Turns the received gifts into the bytes of their save file and back. ToBytes and Load hand
 * JoinedFile one method for each direction, WriteEntry and ReadEntry, which treat one gift at a
 * time. Both sides must handle the same fields in the same order, since the fields are written
 * without names; a change to one side needs the same change in the other.
 */
namespace Quarn.Gifts;

/// <summary>The received gifts in the order of their arrival, and the form of their file: see the README one folder up.</summary>
public sealed class GiftsSaveData
{
    public const string FilePath = "gifts/gift_save_data.dat";

    public OrderedDictionary<string, GiftSaveState> Gifts { get; } = [];

    /// <summary>Ignores what follows the last entry, and throws if the file is damaged before that.</summary>
    public static GiftsSaveData Load(byte[] bytes)
    {
        var data = new GiftsSaveData();
        // Add throws on a second gift with the same id.
        foreach (var gift in JoinedFile.Read(bytes, FilePath, ReadEntry)) data.Gifts.Add(gift.GiftID, gift);
        return data;
    }

    public byte[] ToBytes() => JoinedFile.Write(FilePath, Gifts, WriteEntry);

    static GiftSaveState ReadEntry(BinaryReader reader)
    {
        var key = ReadText(reader);
        var gift = ReadGift(reader);
        // The id stands in an entry twice, as its key and within the gift, so a mismatch reveals
        // shifted or damaged bytes.
        return gift.GiftID == key && Enum.IsDefined(gift.State) ? gift : throw new InvalidDataException("An entry is garbled.");
    }

    static void WriteEntry(KeyValuePair<string, GiftSaveState> entry, BinaryWriter writer)
    {
        WriteText(writer, entry.Key);
        WriteGift(writer, entry.Value);
    }

    static GiftSaveState ReadGift(BinaryReader reader)
    {
        var gift = new GiftSaveState(ReadText(reader))
        {
            State = (GiftSaveState.GiftState)reader.ReadInt32(),
            Date = GiftDate.Load(reader),
            IsReset = reader.ReadBoolean(),
        };
        for (var left = ReadCount(reader); left > 0; left--) gift.ActiveSubContentIndices.Add(reader.ReadInt32());
        return gift;
    }

    static void WriteGift(BinaryWriter writer, GiftSaveState gift)
    {
        WriteText(writer, gift.GiftID);
        writer.Write((int)gift.State);
        gift.Date.Write(writer);
        writer.Write(gift.IsReset);
        writer.Write(gift.ActiveSubContentIndices.Count);
        foreach (var index in gift.ActiveSubContentIndices) writer.Write(index);
    }

    static string ReadText(BinaryReader reader) => new(reader.ReadChars(ReadCount(reader)));

    static void WriteText(BinaryWriter writer, string text)
    {
        writer.Write(text.Length);
        writer.Write(text.AsSpan());
    }

    /// <summary>
    /// Each counted character or index takes at least one byte, so a count above the number of
    /// bytes left must be wrong and is refused before anything is read for it. The stream must know
    /// its length and position.
    /// </summary>
    static int ReadCount(BinaryReader reader) =>
        reader.ReadInt32() is >= 0 and var count && count <= reader.BaseStream.Length - reader.BaseStream.Position
            ? count
            : throw new InvalidDataException("A count does not fit the length of the file.");
}
