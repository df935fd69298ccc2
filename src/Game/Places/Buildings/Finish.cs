namespace Quarn.Places;

/// <summary>A drawing in chosen colours. Content writes "Kit/wall-dots" or ["Kit/wall-dots", paint, accent].</summary>
public sealed class Finish : IFromText<Finish>
{
    [Authored] public Drawing? Drawing;

    /// <summary>For the shapes of the user type Paint. Null leaves them as drawn.</summary>
    [Authored] public Color? Paint;

    /// <summary>For the shapes of the user type Accent. Null leaves them as drawn.</summary>
    [Authored] public Color? Accent;

    public static Finish FromText(string text, ContentLibrary content) => new() { Drawing = Drawing.FromText(text, content) };

    /// <summary>Turns the commonest colour of each type into the chosen one, and its shades and lights along with it.</summary>
    public Palette? MakePalette()
    {
        if (Drawing is null || (Paint is null && Accent is null)) return null;

        var palette = new Palette();
        palette[(int)UserType.Paint] = Factor(Drawing.GetMesh(), UserType.Paint, Paint);
        palette[(int)UserType.Accent] = Factor(Drawing.GetMesh(), UserType.Accent, Accent);
        return palette;
    }

    static Color? Factor(Mesh mesh, UserType type, Color? wanted)
    {
        if (wanted is not { } color || CommonestColor(mesh, type) is not { } drawn) return null;

        const float darkest = 1f / byte.MaxValue;
        return Color.From(color.Channels / Vector4.Max(drawn.Channels, new(darkest))) with { A = 1f };
    }

    static Color? CommonestColor(Mesh mesh, UserType type)
    {
        var areas = new Dictionary<Color32, float>();
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var corners = mesh.Indices.AsSpan(i, 3);
            if (mesh.Roles![corners[0]].Slot != (int)type) continue;

            var first = mesh.Vertices[corners[0]];
            var color = mesh.Colors![corners[0]];
            var doubleArea = Vector3.Cross(mesh.Vertices[corners[1]] - first, mesh.Vertices[corners[2]] - first).Length();
            areas[color] = areas.GetValueOrDefault(color) + doubleArea;
        }
        return areas.Count == 0 ? null : (Color)areas.MaxBy(area => area.Value).Key;
    }
}
