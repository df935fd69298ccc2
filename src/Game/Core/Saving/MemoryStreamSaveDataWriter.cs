using System.Text;

namespace Quarn.Core;

/// <summary>The second pass: fills a buffer, with the palette that the first pass gathered.</summary>
public sealed class MemoryStreamSaveDataWriter(MemoryStream stream, OrderedDictionary<string, uint> palette, int version)
    : SaveDataWriter(version)
{
    readonly BinaryWriter output = new(stream);

    public override int DataLength => (int)stream.Position;

    public override void WriteHeader()
    {
        base.WriteHeader();
        WriteInt(palette.Count);
        foreach (var text in palette.Keys) WriteString(text);
    }

    public override void WriteByte(byte value) => output.Write(value);

    public override void WriteUInt(uint value) => output.Write(value);

    public override void WriteDouble(double value) => output.Write(value);

    public override void WritePaletteString(string? text) => WriteUInt(text is null ? Absent : palette[text]);

    protected override void WriteBlock(ReadOnlySpan<byte> bytes) => output.Write(bytes);

    protected override void WriteChars(string text) => output.Write(Encoding.UTF8.GetBytes(text));
}
