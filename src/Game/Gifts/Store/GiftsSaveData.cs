using System.Text;

namespace Quarn.Gifts;

/// <summary>The received gifts in the order of their arrival, and the form of their file: see the README one folder up.</summary>
public sealed class GiftsSaveData
{
    static readonly UTF8Encoding StrictUtf8 = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    public OrderedDictionary<string, GiftSaveState> Gifts { get; } = [];

    /// <summary>Ignores what follows the last entry, and throws if the file is damaged before that.</summary>
    public static GiftsSaveData Load(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), StrictUtf8);
        var data = new GiftsSaveData();
        reader.ReadInt32(); // All versions have the same form.
        for (var left = ReadCount(reader); left > 0; left--)
        {
            var key = ReadText(reader);
            var gift = ReadGift(reader);
            if (gift.GiftID != key || !Enum.IsDefined(gift.State)) throw new InvalidDataException("An entry is garbled.");

            data.Gifts.Add(key, gift);
        }
        return data;
    }

    public byte[] ToBytes()
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes, StrictUtf8);
        writer.Write(SaveDataWriter.CurrentVersion);
        writer.Write(Gifts.Count);
        foreach (var (key, gift) in Gifts)
        {
            WriteText(writer, key);
            WriteGift(writer, gift);
        }
        return bytes.ToArray();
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

    static int ReadCount(BinaryReader reader) =>
        reader.ReadInt32() is >= 0 and var count && count <= reader.BaseStream.Length - reader.BaseStream.Position
            ? count
            : throw new InvalidDataException("A count does not fit the length of the file.");
}
