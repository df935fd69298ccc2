namespace Quarn.Ui;

/// <summary>For each language's code, its texts by their keys.</summary>
public sealed class LocaleTable : Dictionary<string, Dictionary<string, string>>;

/// <summary>The table as a file: a count of languages; for each its code, a count of keys, and each key with its text.</summary>
public static class LocaleFileIO
{
    public const string FileName = "vorn-localization.bytes";

    /// <summary>Of a language or a key that stands twice, the later holds.</summary>
    public static LocaleTable ReadBinaryLocalization(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        LocaleTable table = [];
        for (var languages = reader.ReadInt32(); languages > 0; languages--)
        {
            var texts = table[reader.ReadString()] = [];
            for (var pairs = reader.ReadInt32(); pairs > 0; pairs--) texts[reader.ReadString()] = reader.ReadString();
        }
        return table;
    }

    public static byte[] WriteBinaryLocalization(LocaleTable table)
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(table.Count);
        foreach (var (language, texts) in table)
        {
            writer.Write(language);
            writer.Write(texts.Count);
            foreach (var (key, text) in texts)
            {
                writer.Write(key);
                writer.Write(text);
            }
        }
        return bytes.ToArray();
    }
}
