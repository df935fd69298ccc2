/*
 * Stores one texture and its named sprites as a single binary file, and finds a sprite by
 * "SHEET/name". Find reads a sheet from the pack on first request and keeps it in a dictionary
 * shared through the content library, so later lookups return the same Sprite objects. ToBytes and
 * Read must agree on each field and its order.
 */
using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>One texture of the content, and the named sprites on it.</summary>
public sealed class SpriteSheet(Texture texture, IReadOnlyList<SpriteSheet.Entry> entries)
{
    public const string Extension = ".sheet";

    /// <param name="Rect">Its size and place around its pivot, in world units.</param>
    public readonly record struct Entry(string Name, Rect Rect, Rect Uvs);

    /// <summary>
    /// Two entries with the same name make ToDictionary throw.
    /// </summary>
    readonly Dictionary<string, Sprite> sprites =
        entries.ToDictionary(entry => entry.Name, entry => new Sprite(texture, entry.Rect, entry.Uvs));

    /// <param name="name">"SHEET/name".</param>
    public static Sprite? Find(string name, ContentLibrary content)
    {
        if (name.Split('/') is not [var sheetName, var spriteName]) return null;

        var sheets = content.Shared(static _ => new Dictionary<string, SpriteSheet?>());
        // A missing file is remembered as null, so the pack is asked once per sheet name.
        if (!sheets.TryGetValue(sheetName, out var sheet))
            sheets[sheetName] = sheet = content.Pack.TryRead($"sprites/{sheetName}{Extension}") is { } file ? Read(file) : null;
        return sheet?.sprites.GetValueOrDefault(spriteName);
    }

    public byte[] ToBytes()
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(texture.Width);
        writer.Write(texture.Height);
        writer.Write(texture.Bytes);
        writer.Write(entries.Count);
        foreach (var (name, rect, uvs) in entries)
        {
            writer.Write(name);
            // Eight floats straight from memory: the field layout of Rect is part of the format.
            writer.Write(MemoryMarshal.AsBytes<Rect>([rect, uvs]));
        }
        return bytes.ToArray();
    }

    static SpriteSheet Read(byte[] file)
    {
        using var reader = new BinaryReader(new MemoryStream(file));
        var texture = new Texture(reader.ReadInt32(), reader.ReadInt32());
        // The size just read decides how many bytes follow; a shorter file throws.
        reader.ReadExactly(texture.Bytes);
        var entries = new Entry[reader.ReadInt32()];
        foreach (ref var entry in entries.AsSpan()) entry = new(reader.ReadString(), ReadRect(), ReadRect());
        return new(texture, entries);

        Rect ReadRect() => new(new(reader.ReadSingle(), reader.ReadSingle()), new(reader.ReadSingle(), reader.ReadSingle()));
    }
}
