namespace Quarn.Core;

/// <summary>Writes the little-endian save container: a version, a palette that holds each text once, the content.</summary>
public abstract class SaveDataWriter(int version) : SaveData(isReading: false)
{
    public const int CurrentVersion = 21;

    public int Version => version;

    /// <summary>The bytes written so far. Only in the second pass is this a position in the file.</summary>
    public abstract int DataLength { get; }

    /// <summary>
    /// Calls <paramref name="writeContent"/> twice, to measure and to fill. It must write the same values both times.
    /// </summary>
    public static byte[] ToBytes(Action<SaveDataWriter> writeContent, int version = CurrentVersion)
    {
        var measuring = BeginMeasuring(version);
        writeContent(measuring);
        writeContent(measuring.BeginFilling(out var bytes));
        return bytes;
    }

    /// <summary>For content that is written in parts; otherwise use <see cref="ToBytes"/>.</summary>
    public static PrepassSaveDataWriter BeginMeasuring(int version = CurrentVersion)
    {
        var measuring = new PrepassSaveDataWriter(version);
        measuring.WriteHeader();
        return measuring;
    }

    public virtual void WriteHeader() => WriteInt(version);

    public void WriteByte(byte value) => Byte(value);

    public void WriteBool(bool value) => Bool(value);

    public void WriteInt(int value) => Int(value);

    public void WriteUInt(uint value) => UInt(value);

    public void WriteFloat(float value) => Float(value);

    public void WriteDouble(double value) => Double(value);

    public void WriteColor32(Color32 color) => Color32(color);

    public void WritePaletteString(string? text) => Text(text);

    public void WriteId(IDcomponent? id) => Id(id);

    public sealed override bool IsOlderThan(int version) => false;

    public sealed override byte[] Bytes(byte[] bytes)
    {
        WriteInt(bytes.Length);
        WriteBlock(bytes);
        return bytes;
    }

    protected sealed override int Count(int count) => Int(count);

    protected abstract void WriteBlock(ReadOnlySpan<byte> bytes);

    protected abstract void WriteChars(string text);

    /// <summary>Writes a text of the palette. Its length counts UTF-16 units, although the bytes are UTF-8.</summary>
    protected void WriteString(string text)
    {
        WriteInt(text.Length);
        WriteChars(text);
    }
}
