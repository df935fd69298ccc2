using System.Text;

namespace Quarn.Core;

/// <summary>The second pass: fills a buffer, with the palette that the first pass gathered.</summary>
public sealed class MemoryStreamSaveDataWriter(MemoryStream stream, OrderedDictionary<string, uint> palette, int version)
    : SaveDataWriter(version)
{
    readonly BinaryWriter output = new(stream);

    // Most records name the same scene as the one before, so it is looked up once.
    string? lastText;
    uint lastIndex = Absent;

    public override int DataLength => (int)stream.Position;

    public override void WriteHeader()
    {
        base.WriteHeader();
        WriteInt(palette.Count);
        foreach (var text in palette.Keys) WriteString(text);
    }

    public override byte Byte(byte value)
    {
        output.Write(value);
        return value;
    }

    public override uint UInt(uint value)
    {
        output.Write(value);
        return value;
    }

    public override double Double(double value)
    {
        output.Write(value);
        return value;
    }

    public override string? Text(string? text)
    {
        if (!ReferenceEquals(text, lastText)) lastIndex = text is null ? Absent : palette[text];
        UInt(lastIndex);
        return lastText = text;
    }

    protected override void WriteBlock(ReadOnlySpan<byte> bytes) => output.Write(bytes);

    protected override void WriteChars(string text) => output.Write(Encoding.UTF8.GetBytes(text));
}
