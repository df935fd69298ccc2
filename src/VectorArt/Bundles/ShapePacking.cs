/*
 * Turns a drawing's triangulated shapes into compact bytes and back. Pack writes three totals and
 * then, shape by shape, the counts, type, paint, points and indices. Unpack reads them in the same
 * order into arrays shared by the whole drawing, where each shape owns a range of vertices and one
 * of indices. The bytes do not describe themselves, so a change to a Write method needs its twin
 * in the matching Read method.
 */
namespace Quarn.VectorArt;

/// <summary>
/// The packed form of a drawing's shapes. Points and indices are stored as steps from the one before, which are small;
/// depth, vertex colours and gradient coordinates follow from the shape and are not stored.
/// </summary>
static class ShapePacking
{
    /// <summary>
    /// The numbers are stored in the packed bytes, so reordering the members would change how
    /// existing packs are read.
    /// </summary>
    enum Fill : byte { Solid, Linear, Radial }

    public static byte[] Pack(IReadOnlyList<ShapeTriangles> shapes)
    {
        var writer = new PackWriter();
        // The totals come first so that Unpack can allocate its arrays at full size before it
        // reads a shape.
        writer.WriteCount(shapes.Sum(shape => shape.Points.Length));
        writer.WriteCount(shapes.Sum(shape => shape.Indices.Length));
        writer.WriteCount(shapes.Count);
        foreach (var shape in shapes)
        {
            writer.WriteCount(shape.Points.Length);
            writer.WriteCount(shape.Indices.Length);
            writer.WriteByte((byte)shape.UserType);
            WritePaint(writer, shape.Paint);
            WritePoints(writer, shape.Points);
            WriteIndices(writer, shape.Indices);
        }

        return writer.ToArray();
    }

    public static CompiledDrawing Unpack(ReadOnlySpan<byte> packed)
    {
        var reader = new PackReader(packed);
        var vertices = new Vector3[reader.ReadCount()];
        var indices = new ushort[reader.ReadCount()];
        var shapes = new DrawnShape[reader.ReadCount()];
        var colors = new uint[vertices.Length];
        // Stays null when no shape has a gradient. Otherwise it covers all vertices, and those of
        // solid shapes keep zero.
        Vector2[]? coordinates = null;

        for (int i = 0, firstVertex = 0, firstIndex = 0; i < shapes.Length; i++)
        {
            // Tuple elements are evaluated from left to right, so these reads follow the order in
            // which Pack wrote them.
            var (vertexCount, indexCount, userType) = (reader.ReadCount(), reader.ReadCount(), (UserType)reader.ReadByte());
            var paint = ReadPaint(ref reader);
            shapes[i] = new(firstVertex, vertexCount, firstIndex, indexCount, userType, paint.IsTranslucent, paint.Gradient);
            colors.AsSpan(firstVertex, vertexCount).Fill(paint.Color);
            if (paint.Gradient != null) coordinates ??= new Vector2[vertices.Length];

            // Each shape starts again from the same point as in WritePoints. Points (100, 40) and
            // (103, 38) are stored as the steps 100, 40, 3, -2.
            var point = new GridPoint();
            for (var vertex = firstVertex; vertex < firstVertex + vertexCount; vertex++)
            {
                point = new GridPoint(point.X + reader.ReadStep(), point.Y + reader.ReadStep());
                // Each later shape lies one offset further towards negative z, so the third is at
                // -2 times ZOffset.
                vertices[vertex] = new Vector3(point.InWorldUnits, -i * SVGHardwareSettings.ZOffset);
                if (paint.Gradient != null) coordinates![vertex] = Vector2.Transform(point.InSvgUnits, paint.ToGradient);
            }

            ReadIndices(ref reader, indices.AsSpan(firstIndex, indexCount), firstVertex);
            firstVertex += vertexCount;
            firstIndex += indexCount;
        }

        return new CompiledDrawing(vertices, colors, indices, shapes, coordinates);
    }

    static void WritePoints(PackWriter writer, GridPoint[] points)
    {
        var previous = new GridPoint();
        foreach (var point in points)
        {
            writer.WriteStep(point.X - previous.X);
            writer.WriteStep(point.Y - previous.Y);
            previous = point;
        }
    }

    static void WriteIndices(PackWriter writer, int[] indices)
    {
        for (var i = 0; i < indices.Length; i++) writer.WriteStep(indices[i] - (i == 0 ? 0 : indices[i - 1]));
    }

    static void ReadIndices(ref PackReader reader, Span<ushort> indices, int firstVertex)
    {
        // Stored indices count from the shape's own first vertex, and starting the sum at
        // firstVertex shifts them all. Steps 0, 1, 1 with a first vertex of 10 give 10, 11, 12.
        // The slots have 16 bits, so vertex numbers must stay below 65,536.
        var index = firstVertex;
        foreach (ref var slot in indices)
        {
            index += reader.ReadStep();
            slot = (ushort)index;
        }
    }

    static void WritePaint(PackWriter writer, Paint paint)
    {
        writer.WriteUInt32(paint.Color);
        writer.WriteByte((byte)(paint.Gradient == null ? Fill.Solid : paint.Gradient.IsRadial ? Fill.Radial : Fill.Linear));
        // A solid paint ends after its fill byte, and ReadPaint returns at the same place.
        if (paint.Gradient == null) return;

        // The three rows of the 3x2 matrix, six floats in all, which ReadPaint passes to Create in
        // this order.
        for (var row = 0; row < 3; row++) writer.WriteVector2(paint.ToGradient[row]);
        writer.WriteCount(paint.Gradient.Stops.Count);
        foreach (var stop in paint.Gradient.Stops)
        {
            writer.WriteSingle(stop.Offset);
            writer.WriteUInt32(stop.Color);
        }
    }

    static Paint ReadPaint(ref PackReader reader)
    {
        var (color, fill) = (reader.ReadUInt32(), (Fill)reader.ReadByte());
        if (fill == Fill.Solid) return new Paint(color);

        var toGradient = Matrix3x2.Create(reader.ReadVector2(), reader.ReadVector2(), reader.ReadVector2());
        var stops = new GradientStop[reader.ReadCount()];
        foreach (ref var stop in stops.AsSpan()) stop = new GradientStop(reader.ReadSingle(), reader.ReadUInt32());
        return new Paint(color, new Gradient(fill == Fill.Radial, stops), toGradient);
    }
}
