using System.Text;

namespace Quarn.Engine;

/// <summary>One file of a pack. Packs that are made from that pack share it, so a text is parsed only once.</summary>
sealed class PackedFile(string name, Func<byte[]> read)
{
    public string Name => name;

    /// <exception cref="ContentException">It is no well-formed .quarn text.</exception>
    public Map Parsed => field ??= Parser.Parse(Encoding.UTF8.GetString(read()), $"content/{name}");

    public byte[] Read() => read();
}
