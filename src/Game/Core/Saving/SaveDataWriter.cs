namespace Quarn.Core;

/// <summary>Writes the little-endian save container: a version, a palette that holds each text once, the content.</summary>
public abstract class SaveDataWriter(int version)
{
    public const int CurrentVersion = 21;

    /// <summary>Written in place of a palette index or an id's number for null.</summary>
    public const uint Absent = uint.MaxValue;

    public int Version => version;

    /// <summary>The bytes written so far. Only in the second pass is this a position in the file.</summary>
    public abstract int DataLength { get; }

    /// <summary>
    /// Calls <paramref name="writeContent"/> twice, to measure and to fill. It must write the same values both times.
    /// </summary>
    public static byte[] ToBytes(Action<SaveDataWriter> writeContent, int version = CurrentVersion)
    {
        var measuring = new PrepassSaveDataWriter(version);
        measuring.WriteHeader();
        writeContent(measuring);

        var bytes = new byte[measuring.DataLength];
        var filling = new MemoryStreamSaveDataWriter(new(bytes), measuring.StringPalette, version);
        filling.WriteHeader();
        writeContent(filling);
        return bytes;
    }

    public virtual void WriteHeader() => WriteInt(version);

    public abstract void WriteByte(byte value);

    public abstract void WriteUInt(uint value);

    public abstract void WriteDouble(double value);

    public abstract void WritePaletteString(string? text);

    public void WriteBool(bool value) => WriteByte(value ? (byte)1 : (byte)0);

    public void WriteInt(int value) => WriteUInt(unchecked((uint)value));

    public void WriteFloat(float value) => WriteUInt(BitConverter.SingleToUInt32Bits(value));

    public void WriteId(IDcomponent? id)
    {
        WriteUInt(id?.SceneID ?? Absent);
        if (id is not null) WritePaletteString(id.OriginalScene);
    }

    /// <summary>Writes a count, then each id.</summary>
    public void WriteIds(IReadOnlyCollection<IDcomponent> ids)
    {
        WriteInt(ids.Count);
        foreach (var id in ids) WriteId(id);
    }

    /// <summary>Writes a count, then the bytes.</summary>
    public void WriteBytes(ReadOnlySpan<byte> bytes)
    {
        WriteInt(bytes.Length);
        WriteBlock(bytes);
    }

    public void WriteColor32(Color32 color)
    {
        WriteByte(color.R);
        WriteByte(color.G);
        WriteByte(color.B);
        WriteByte(color.A);
    }

    protected abstract void WriteBlock(ReadOnlySpan<byte> bytes);

    protected abstract void WriteChars(string text);

    /// <summary>Writes a text of the palette. Its length counts UTF-16 units, although the bytes are UTF-8.</summary>
    protected void WriteString(string text)
    {
        WriteInt(text.Length);
        WriteChars(text);
    }
}
