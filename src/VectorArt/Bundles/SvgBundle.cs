namespace Quarn.VectorArt;

/// <summary>The compiled drawings of one ".svgbundle" file. Only their index is kept; a drawing is read when wanted.</summary>
public sealed class SvgBundle
{
    public const string Extension = ".svgbundle";

    const uint Signature = 0x32425651; // "QVB2"
    const int HeadLength = 2 * sizeof(uint);
    const int InfoBytes = 100; // An ample estimate for one drawing's info, so that the buffer never has to grow.

    readonly record struct Entry(DrawingInfo Info, int Start, int DefaultLength, int HighDetailLength);

    readonly IPackedBytes file;
    readonly Dictionary<uint, Entry> drawings = [];
    byte[] lastRead = [];

    public SvgBundle(byte[] file) : this(new LoadedBytes(file)) { }

    /// <exception cref="InvalidDataException">It is not a whole bundle of this version.</exception>
    public SvgBundle(IPackedBytes file)
    {
        this.file = file;
        var head = new PackReader(Read(0, Math.Min(HeadLength, file.Length)));
        if (head.ReadUInt32() != Signature) throw new InvalidDataException("This is no bundle of drawings of this version.");

        var indexLength = (int)Math.Min(head.ReadUInt32(), file.Length - HeadLength);
        var index = new PackReader(Read(HeadLength, indexLength));
        var start = HeadLength + indexLength;
        for (var left = index.ReadCount(); left > 0; left--)
        {
            var info = new DrawingInfo(index.ReadString(), index.ReadVector2(), index.ReadVector2(), index.ReadCount());
            var entry = drawings[info.Filename32] = new(info, start, index.ReadCount(), index.ReadCount());
            start += entry.DefaultLength + entry.HighDetailLength;
        }
        if (start != file.Length) throw new InvalidDataException("The bundle of drawings ends too early.");
    }

    public IEnumerable<DrawingInfo> Drawings => drawings.Values.Select(drawing => drawing.Info);

    internal IEnumerable<PackedDrawing> Packed => drawings.Values.Select(drawing => new PackedDrawing(drawing.Info,
        [.. Packing(drawing, SVGToleranceLevel.Default)], [.. Packing(drawing, SVGToleranceLevel.HighDetail)]));

    public DrawingInfo? Find(uint filename32) => drawings.GetValueOrDefault(filename32).Info;

    public DrawingInfo? Find(string name) => Find(Crc32.Of(name));

    /// <summary>The drawings "name.0", "name.1" ... in order; empty when the name has no frames.</summary>
    public IReadOnlyList<DrawingInfo> FramesOf(string name)
    {
        List<DrawingInfo> frames = [];
        while (Find($"{name}.{frames.Count}") is { } frame) frames.Add(frame);
        return frames;
    }

    /// <summary>The triangles of a drawing; null when the bundle has no such drawing.</summary>
    public CompiledDrawing? Read(uint filename32, SVGToleranceLevel level = SVGToleranceLevel.Default) =>
        drawings.TryGetValue(filename32, out var drawing) ? ShapePacking.Unpack(Packing(drawing, level)) : null;

    internal static byte[] Write(IReadOnlyCollection<PackedDrawing> drawings)
    {
        var index = new PackWriter(drawings.Count * InfoBytes);
        index.WriteCount(drawings.Count);
        foreach (var (info, normal, highDetail) in drawings)
        {
            index.WriteString(info.Name);
            index.WriteVector2(info.Min);
            index.WriteVector2(info.Max);
            index.WriteCount(info.ShapeCount);
            index.WriteCount(normal.Length);
            index.WriteCount(highDetail.Length);
        }

        var indexBytes = index.ToArray();
        var drawnBytes = drawings.Sum(drawing => drawing.Default.Length + drawing.HighDetail.Length);
        var writer = new PackWriter(HeadLength + indexBytes.Length + drawnBytes);
        writer.WriteUInt32(Signature);
        writer.WriteUInt32((uint)indexBytes.Length);
        writer.WriteBytes(indexBytes);
        foreach (var (_, normal, highDetail) in drawings)
        {
            writer.WriteBytes(normal);
            writer.WriteBytes(highDetail);
        }
        return writer.ToArray();
    }

    ReadOnlySpan<byte> Packing(in Entry drawing, SVGToleranceLevel level) => level == SVGToleranceLevel.HighDetail
        ? Read(drawing.Start + drawing.DefaultLength, drawing.HighDetailLength)
        : Read(drawing.Start, drawing.DefaultLength);

    // All reads share one buffer, so that a drawing which is first seen in play leaves no garbage.
    Span<byte> Read(int start, int count)
    {
        if (lastRead.Length < count) lastRead = GC.AllocateUninitializedArray<byte>(count);
        file.Read(start, lastRead.AsSpan(0, count));
        return lastRead.AsSpan(0, count);
    }
}
