using System.Text;

namespace Quarn.Engine;

/// <summary>One file of a pack. Packs that are made from that pack share it, so a text is parsed only once.</summary>
/// <param name="open">Opens the file for reading parts; without it, the whole file is read into memory for that.</param>
sealed class PackedFile(string name, Func<byte[]> read, Func<IPackedBytes>? open = null)
{
    public string Name => name;

    /// <exception cref="ContentException">It is no well-formed .quarn text.</exception>
    public Map Parsed => field ??= Parser.Parse(Encoding.UTF8.GetString(read()), $"content/{name}");

    public byte[] Read() => read();

    public IPackedBytes Open() => open?.Invoke() ?? new LoadedBytes(read());
}
