namespace Quarn.Engine;

/// <summary>A file of the content, of which only the parts that are asked for are read.</summary>
public interface IPackedBytes
{
    int Length { get; }

    /// <summary>Fills <paramref name="part"/> with the bytes from <paramref name="start"/> on.</summary>
    void Read(int start, Span<byte> part);
}

/// <summary>A file that lies in memory.</summary>
public sealed class LoadedBytes(byte[] bytes) : IPackedBytes
{
    public int Length => bytes.Length;

    public void Read(int start, Span<byte> part) => bytes.AsSpan(start, part.Length).CopyTo(part);
}
