using SkiaSharp;

namespace Quarn.VectorArt;

/// <summary>A cubic Bézier curve: the one kind of piece that all outlines are made of.</summary>
readonly record struct Bezier(Vector2 Start, Vector2 StartHandle, Vector2 EndHandle, Vector2 End)
{
    /// <summary>The loops of a path. One that is open counts as closed by a straight line.</summary>
    public static Bezier[][] LoopsOf(SKPath path, Matrix3x2 transform)
    {
        List<List<Bezier>> loops = [];
        var points = new SKPoint[4];
        using var pieces = path.CreateRawIterator();
        for (var verb = pieces.Next(points); verb != SKPathVerb.Done; verb = pieces.Next(points))
        {
            if (verb == SKPathVerb.Move) loops.Add([]);
            else if (verb == SKPathVerb.Line) loops[^1].Add(Line(At(0), At(1)));
            else if (verb == SKPathVerb.Cubic) loops[^1].Add(new Bezier(At(0), At(1), At(2), At(3)));
            else if (verb == SKPathVerb.Quad) loops[^1].Add(Conic(At(0), At(1), At(2), weight: 1));
            else if (verb == SKPathVerb.Conic) loops[^1].AddRange(HalvesOfConic(At(0), At(1), At(2), pieces.ConicWeight()));
        }

        return [.. loops.Where(loop => loop.Count > 0).Select(loop => loop.ToArray())];

        Vector2 At(int index) => Vector2.Transform(new Vector2(points[index].X, points[index].Y), transform);
    }

    /// <summary>How many straight edges of equal steps stay within the tolerance (Wang's formula).</summary>
    public int EdgesFor(float tolerance)
    {
        var bend = Math.Max((Start - 2 * StartHandle + EndHandle).Length(), (StartHandle - 2 * EndHandle + End).Length());
        return Math.Max(1, (int)MathF.Ceiling(MathF.Sqrt(0.75f * bend / tolerance)));
    }

    public Vector2 At(float t)
    {
        var rest = 1 - t;
        return rest * rest * (rest * Start + 3 * t * StartHandle) + t * t * (3 * rest * EndHandle + t * End);
    }

    static Bezier Line(Vector2 start, Vector2 end) =>
        new(start, Vector2.Lerp(start, end, 1 / 3f), Vector2.Lerp(start, end, 2 / 3f), end);

    // Exact for weight 1. An eighth of a circle is off by 4 millionths of its radius.
    static Bezier Conic(Vector2 start, Vector2 corner, Vector2 end, float weight)
    {
        var reach = 4 * weight / (3 * (1 + weight));
        return new Bezier(start, Vector2.Lerp(start, corner, reach), Vector2.Lerp(end, corner, reach), end);
    }

    static Bezier[] HalvesOfConic(Vector2 start, Vector2 corner, Vector2 end, float weight)
    {
        var (first, second) = ((start + weight * corner) / (1 + weight), (end + weight * corner) / (1 + weight));
        var middle = (first + second) / 2;
        var halfWeight = MathF.Sqrt((1 + weight) / 2);
        return [Conic(start, first, middle, halfWeight), Conic(middle, second, end, halfWeight)];
    }
}
