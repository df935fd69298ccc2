namespace Quarn.VectorArt;

/// <summary>The compiled drawings of one ".svgbundle" file. A drawing stays packed until it is asked for.</summary>
public sealed class SvgBundle
{
    public const string Extension = ".svgbundle";

    const uint Signature = 0x31425651; // "QVB1"
    const int InfoBytes = 100; // An ample estimate for one drawing's info, so that the buffer never has to grow.

    readonly Dictionary<uint, PackedDrawing> drawings = [];

    /// <summary>Keeps the bytes: they must not change afterwards.</summary>
    /// <exception cref="InvalidDataException">They are not a whole bundle of this version.</exception>
    public SvgBundle(byte[] file)
    {
        var reader = new PackReader(file);
        if (reader.ReadUInt32() != Signature) throw new InvalidDataException("This is no bundle of drawings of this version.");

        for (var left = reader.ReadCount(); left > 0; left--)
        {
            var info = new DrawingInfo(reader.ReadString(), reader.ReadVector2(), reader.ReadVector2(), reader.ReadCount());
            drawings[info.Filename32] = new PackedDrawing(info, reader.ReadBlock(), reader.ReadBlock());
        }
    }

    public IEnumerable<DrawingInfo> Drawings => drawings.Values.Select(drawing => drawing.Info);

    internal IEnumerable<PackedDrawing> Packed => drawings.Values;

    public DrawingInfo? Find(uint filename32) => drawings.GetValueOrDefault(filename32)?.Info;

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
        drawings.GetValueOrDefault(filename32)?.Unpack(level);

    internal static byte[] Write(IReadOnlyCollection<PackedDrawing> drawings)
    {
        var size = drawings.Sum(drawing => InfoBytes + drawing.Default.Count + drawing.HighDetail.Count);
        var writer = new PackWriter(InfoBytes + size);
        writer.WriteUInt32(Signature);
        writer.WriteCount(drawings.Count);
        foreach (var (info, normal, highDetail) in drawings)
        {
            writer.WriteString(info.Name);
            writer.WriteVector2(info.Min);
            writer.WriteVector2(info.Max);
            writer.WriteCount(info.ShapeCount);
            writer.WriteBlock(normal);
            writer.WriteBlock(highDetail);
        }

        return writer.ToArray();
    }
}
