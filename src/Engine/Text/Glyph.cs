using System.Globalization;

namespace Quarn.Engine;

/// <summary>A character as a round pen would write it, in ems from the left end of its baseline.</summary>
/// <param name="Strokes">The middle lines of the pen's strokes. One of a single point is a dot.</param>
public sealed record Glyph(Vector2[][] Strokes, float Advance)
{
    const float GridLinesPerEm = 20f;
    const float SideBearing = 0.1f;
    const int EdgesPerBend = 6;

    /// <summary>Reads the notation that <see cref="StrokeFont"/> explains.</summary>
    internal static Glyph Parse(string notation)
    {
        var strokes = notation.Split('|', StringSplitOptions.TrimEntries).Select(ParseStroke).ToArray();
        return new(strokes, strokes.Max(stroke => stroke.Max(point => point.X)) + SideBearing);
    }

    static Vector2[] ParseStroke(string notation)
    {
        var marks = notation.Split(' ').Select(mark => (IsCorner: mark[0] == '~', At: ParsePoint(mark.TrimStart('~')))).ToArray();
        List<Vector2> points = [];
        for (var i = 0; i < marks.Length; i++)
        {
            if (!marks[i].IsCorner) points.Add(marks[i].At);
            else AddBend(points, marks[i].At, marks[i + 1].IsCorner ? (marks[i].At + marks[i + 1].At) / 2f : marks[i + 1].At);
        }

        return [.. points.Where((point, i) => i == 0 || Vector2.Distance(point, points[i - 1]) > 1e-4f)];
    }

    static void AddBend(List<Vector2> points, Vector2 corner, Vector2 end)
    {
        var start = points[^1];
        for (var edge = 1; edge <= EdgesPerBend; edge++)
        {
            var t = (float)edge / EdgesPerBend;
            points.Add(Vector2.Lerp(Vector2.Lerp(start, corner, t), Vector2.Lerp(corner, end, t), t));
        }
    }

    static Vector2 ParsePoint(string text)
    {
        var numbers = Array.ConvertAll(text.Split(','), number => float.Parse(number, CultureInfo.InvariantCulture));
        return new(numbers[0] / GridLinesPerEm + SideBearing, numbers[1] / GridLinesPerEm);
    }
}
