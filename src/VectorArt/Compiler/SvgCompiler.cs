/*
 * Takes an SVG file's bytes through reading, flattening, triangulating and packing to a finished
 * bundle. The file is read once into a tree of figures; each drawing then goes through ShapesOf
 * twice, once for each tolerance level. Mistakes in the drawing or its XML leave as a
 * ContentException with path and line, which ArtCompiler reports before it goes on with the other
 * files.
 */
using System.Xml;

namespace Quarn.VectorArt;

/// <summary>Compiles one SVG file: one drawing, or one for each of its frames.</summary>
public static class SvgCompiler
{
    /// <summary>The bytes of a bundle that holds just this file's drawings.</summary>
    /// <param name="path">Gives the drawing its name, and a mistake its place. It is not opened.</param>
    /// <exception cref="ContentException">The file has something that can't be compiled.</exception>
    public static byte[] Compile(string path, byte[] svg)
    {
        try
        {
            var root = new SvgReader(new SvgFile(new MemoryStream(svg))).Read();
            var name = Path.GetFileNameWithoutExtension(path);
            // Groups with frames 0 and 1 in "tea-cup.svg" give "tea-cup.0" and "tea-cup.1";
            // figures outside such groups appear in both. Without any frame number the file is one
            // drawing, "tea-cup".
            var frames = root.SelfAndGroupsBelow.Select(group => group.Frame).OfType<int>().Distinct().Order().ToList();
            return SvgBundle.Write(frames.Count == 0
                ? [Compile(root, name, frame: null)]
                : [.. frames.Select(frame => Compile(root, $"{name}.{frame}", frame))]);
        }
        catch (SvgException refusal)
        {
            throw new ContentException(refusal.Message, new SourceLine(path, refusal.Line));
        }
        catch (XmlException error)
        {
            throw new ContentException($"this is not well-formed XML. {error.Message}", new SourceLine(path, error.LineNumber));
        }
    }

    static PackedDrawing Compile(FigureGroup root, string name, int? frame)
    {
        var normal = ShapesOf(root, name, frame, SVGToleranceLevel.Default);
        var highDetail = ShapesOf(root, name, frame, SVGToleranceLevel.HighDetail);
        // Bounds and shape count come from the default level alone. The points are converted
        // before the minimum is taken, because world units turn y round. Aggregate would throw on
        // an empty list, but ShapesOf returns at least one shape with triangles.
        var points = normal.SelectMany(shape => shape.Points).Select(point => point.InWorldUnits).ToList();
        var info = new DrawingInfo(name, points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max), normal.Count);
        return new PackedDrawing(info, ShapePacking.Pack(normal), ShapePacking.Pack(highDetail));
    }

    static List<ShapeTriangles> ShapesOf(FigureGroup root, string name, int? frame, SVGToleranceLevel level)
    {
        var regions = new Flattener(SVGHardwareSettings.GetToleranceForLevel(level), frame).RegionsOf(root);
        // A region too thin to give a triangle is dropped here, as no shape of a CompiledDrawing
        // may be empty.
        var shapes = regions.Select(Triangulator.Triangulate).Where(shape => shape.Indices.Length > 0).ToList();
        if (shapes.Count == 0) throw new SvgException(root.Source, $"shows nothing in \"{name}\".");

        Limit(shapes.Count, CompiledDrawing.MaxShapes, "shapes");
        // Indices count through the vertices of the whole drawing and are 16 bits wide, so the sum
        // over all shapes matters. Each level is checked by itself.
        Limit(shapes.Sum(shape => shape.Points.Length), CompiledDrawing.MaxVertices, "points");
        Limit(shapes.Sum(shape => shape.Indices.Length / 3), CompiledDrawing.MaxTriangles, "triangles");
        return shapes;

        void Limit(int count, int most, string what)
        {
            if (count > most) throw new SvgException(root.Source, $"needs {count} {what}; a drawing can have {most}. Split it.");
        }
    }
}
