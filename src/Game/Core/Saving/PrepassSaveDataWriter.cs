using System.Text;

namespace Quarn.Core;

/// <summary>The first pass: writes nothing, adds up the length and gathers the texts.</summary>
public sealed class PrepassSaveDataWriter(int version) : SaveDataWriter(version)
{
    int length;

    public override int DataLength => length;

    /// <summary>Each text with its index, in the order of first use.</summary>
    public OrderedDictionary<string, uint> StringPalette { get; } = [];

    public override void WriteHeader()
    {
        base.WriteHeader();
        WriteInt(0);
    }

    public override void WriteByte(byte value) => length += sizeof(byte);

    public override void WriteUInt(uint value) => length += sizeof(uint);

    public override void WriteDouble(double value) => length += sizeof(double);

    public override void WritePaletteString(string? text)
    {
        length += sizeof(uint);
        if (text is not null && StringPalette.TryAdd(text, (uint)StringPalette.Count)) WriteString(text);
    }

    protected override void WriteBlock(ReadOnlySpan<byte> bytes) => length += bytes.Length;

    protected override void WriteChars(string text) => length += Encoding.UTF8.GetByteCount(text);
}
