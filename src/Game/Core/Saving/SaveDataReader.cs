using System.Buffers;
using System.Buffers.Binary;
using System.Text;

namespace Quarn.Core;

/// <summary>Reads the values of a save container in the order in which they were written, checking every count.</summary>
public sealed class SaveDataReader : SaveData
{
    const int FirstVersionWithWholeIds = 20;

    readonly byte[] bytes;
    readonly string[] palette;

    /// <summary>Reads the version and the palette, and stops at the start of the content.</summary>
    public SaveDataReader(byte[] bytes, string debugLocation) : base(isReading: true)
    {
        this.bytes = bytes;
        DebugLocation = debugLocation;
        Version = ReadInt();
        palette = new string[ReadCount(sizeof(int))];
        for (var i = 0; i < palette.Length; i++) palette[i] = ReadString();
    }

    public int Version { get; }

    /// <summary>The file's name in error messages.</summary>
    public string DebugLocation { get; }

    public int Position { get; set; }

    /// <summary>The scenes that the hashed ids of old files may stand for.</summary>
    public IEnumerable<string> SceneTitles { get; init; } = [];

    public byte ReadByte() => Take(sizeof(byte))[0];

    public uint ReadUInt() => BinaryPrimitives.ReadUInt32LittleEndian(Take(sizeof(uint)));

    public int ReadInt() => Int(default);

    public Color32 ReadColor32() => Color32(default);

    /// <summary>The length of a list. Never read one as a plain int: a damaged file could ask for all memory.</summary>
    public int ReadCount(int leastBytesEach = 1)
    {
        var count = ReadInt();
        return count >= 0 && (long)count * leastBytesEach <= bytes.Length - Position
            ? count
            : throw new InvalidDataException($"{DebugLocation} has no room for the {count} entries that it announces.");
    }

    public string? ReadPaletteString() => ReadUInt() switch
    {
        Absent => null,
        var index when index < palette.Length => palette[index],
        var index => throw new InvalidDataException($"{DebugLocation} has no text number {index}."),
    };

    public IDcomponent? ReadID() => Id(null);

    public IDcomponent? ReadIDComponentOrLegacyHash() =>
        IsOlderThan(FirstVersionWithWholeIds) ? LegacyIdHashes.ReverseIDHash(ReadInt(), SceneTitles) : ReadID();

    public override bool IsOlderThan(int version) => Version < version;

    public override byte Byte(byte value) => ReadByte();

    public override uint UInt(uint value) => ReadUInt();

    public override double Double(double value) => BinaryPrimitives.ReadDoubleLittleEndian(Take(sizeof(double)));

    public override string? Text(string? text) => ReadPaletteString();

    public override byte[] Bytes(byte[] bytes) => Take(ReadCount()).ToArray();

    public override IDcomponent? IdOrLegacyHash(IDcomponent? id) => ReadIDComponentOrLegacyHash();

    /// <summary>Throws for an unknown version, in which a record's layout may differ.</summary>
    public void RequireKnownVersion()
    {
        if (Version is < 0 or > SaveDataWriter.CurrentVersion)
            throw new InvalidDataException($"Unsupported version {Version} when reading {DebugLocation}!");
    }

    protected override int Count(int count) => ReadCount();

    string ReadString()
    {
        var units = ReadCount();
        var start = Position;
        while (units > 0)
        {
            if (Rune.DecodeFromUtf8(bytes.AsSpan(Position), out var rune, out var length) != OperationStatus.Done)
                throw new InvalidDataException($"{DebugLocation} holds a broken text.");

            Position += length;
            units -= rune.Utf16SequenceLength;
        }
        return Encoding.UTF8.GetString(bytes, start, Position - start);
    }

    ReadOnlySpan<byte> Take(int count)
    {
        if (count > bytes.Length - Position) throw new EndOfStreamException($"{DebugLocation} ends too soon.");

        Position += count;
        return bytes.AsSpan(Position - count, count);
    }
}
