using System.Text;

namespace Quarn.Core;

/// <summary>The first pass: writes nothing, adds up the length and gathers the texts.</summary>
public sealed class PrepassSaveDataWriter(int version) : SaveDataWriter(version)
{
    int length;
    string? lastText; // Most records name the same scene as the one before.

    public override int DataLength => length;

    /// <summary>Each text with its index, in the order of first use.</summary>
    public OrderedDictionary<string, uint> StringPalette { get; } = [];

    /// <summary>The writer of the second pass, which must write the same values again, and the bytes that it will fill.</summary>
    public MemoryStreamSaveDataWriter BeginFilling(out byte[] bytes)
    {
        bytes = new byte[DataLength];
        var filling = new MemoryStreamSaveDataWriter(new(bytes), StringPalette, Version);
        filling.WriteHeader();
        return filling;
    }

    public override void WriteHeader()
    {
        base.WriteHeader();
        WriteInt(0);
    }

    public override byte Byte(byte value)
    {
        length += sizeof(byte);
        return value;
    }

    public override uint UInt(uint value)
    {
        length += sizeof(uint);
        return value;
    }

    public override double Double(double value)
    {
        length += sizeof(double);
        return value;
    }

    public override string? Text(string? text)
    {
        length += sizeof(uint);
        if (text is not null && !ReferenceEquals(text, lastText) && StringPalette.TryAdd(text, (uint)StringPalette.Count))
            WriteString(text);
        return lastText = text;
    }

    protected override void WriteBlock(ReadOnlySpan<byte> bytes) => length += bytes.Length;

    protected override void WriteChars(string text) => length += Encoding.UTF8.GetByteCount(text);
}
