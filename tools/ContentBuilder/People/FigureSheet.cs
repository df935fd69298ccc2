/*
 * Poses models in the open game one after another and paints each into a cell of a PNG sheet. Save
 * cuts the rows into pages; Of starts a Portrait for every model of a page, then lays out the
 * finished pictures with their names. Portrait copies the triangles out of the game before it
 * removes the figure, so that the painting can go on in a task of its own.
 */
using Quarn.Characters;
using Quarn.Objects;
using Quarn.Presentation;
using SkiaSharp;

namespace Quarn.ContentBuilder;

/// <summary>What a cell shows of a figure: a box in world units around its feet or its neck, and how large.</summary>
sealed record Framing(Rect View, bool FollowsHead, float PixelsPerUnit)
{
    public static Framing Whole { get; } = new(new(new(-2.35f, -0.2f), new(2.35f, 5.1f)), FollowsHead: false, 64f);

    public static Framing Bust { get; } = new(new(new(-1.5f, -1.1f), new(1.5f, 2.7f)), FollowsHead: true, 64f);

    public static Framing Face { get; } = new(new(new(-1.2f, -0.5f), new(1.2f, 1.9f)), FollowsHead: true, 100f);

    public static Framing Seated { get; } = new(new(new(-2.7f, -3.6f), new(2.7f, 2f)), FollowsHead: true, 50f);

    /// <summary>
    /// Fractions of a pixel are cut off: Whole is 4.7 by 5.3 units, so 300.8 by 339.2 becomes 300
    /// by 339 pixels.
    /// </summary>
    public SKSizeI Size => new((int)(View.Width * PixelsPerUnit), (int)(View.Height * PixelsPerUnit));
}

/// <summary>Paints rows of figures without a graphics card, from the meshes, places and colours of the game.</summary>
static class FigureSheet
{
    const int LabelHeight = 22;
    const int PageWidth = 2700;

    static readonly SKColor Paper = new(0xFFDCEBDD);
    static readonly SKColor Ink = new(0xFF3B2545);

    /// <summary>Writes it into out/sheets. Long rows are cut into pages.</summary>
    public static void Save(Project project, string name, Framing framing, IEnumerable<IEnumerable<Model>> rows)
    {
        // At 300 pixels a cell, 9 fit into 2700, so a row of 20 models is cut into 9, 9 and 2. A
        // page leaves out the rows that have already ended.
        var pages = rows.Select(row => row.Chunk(PageWidth / framing.Size.Width).ToList()).ToList();
        for (var page = 0; page < pages.Max(row => row.Count); page++)
        {
            var file = $"out/sheets/{name}-{page + 1}.png".ToLowerInvariant();
            new Folder(project.Root).Write(file, Of([.. pages.Where(row => row.Count > page).Select(row => row[page])], framing));
            Console.WriteLine(file);
        }
    }

    static byte[] Of(Model[][] rows, Framing framing)
    {
        var (width, height) = (framing.Size.Width, framing.Size.Height + LabelHeight);
        using var sheet = new SKBitmap(rows.Max(row => row.Length) * width, rows.Length * height);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(Paper);

        // The game poses one model at a time, while the other cores paint those that it is done with.
        var portraits = rows
            .Select(row => row.Select(model => (model.Name, Picture: Portrait(model, framing))).ToList()).ToList();
        foreach (var (y, row) in portraits.Index())
        {
            foreach (var (x, (name, picture)) in row.Index())
            {
                canvas.ResetMatrix();
                // The origin moves to the top middle of the cell, for x = 2 and a width of 300 to
                // 750, because the label is centred on 0.
                canvas.Translate((x + 0.5f) * width, y * height);
                using (picture.Result) canvas.DrawImage(picture.Result, -width / 2f, 0f, SKSamplingOptions.Default);
                Label.WriteCentred(canvas, name, width, height - 6, Ink);
            }
        }

        using var png = sheet.Encode(SKEncodedImageFormat.Png, quality: 100);
        return png.ToArray();
    }

    static Task<SKImage> Portrait(Model model, Framing framing)
    {
        var figure = model.Appear();
        // A pose with On makes Appear return the furniture, so framings that follow the head are
        // for poses without it.
        var origin = framing.FollowsHead ? figure.Need<Character>().Head : figure;
        var view = new Rect(origin.Position2D + framing.View.Min, origin.Position2D + framing.View.Max);
        var (min, max) = (DrawingPainter.InSvgSpace(view.Min), DrawingPainter.InSvgSpace(view.Max));
        // All roots of the scene are searched, so whatever else of the place reaches into the view
        // is painted too, the farthest first.
        var parts = Game.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<SvgMeshInterface>())
            .Where(part => part is { On: true, Mesh: not null } && part.Bounds.Rect.Overlaps(view))
            .OrderByDescending(part => part.Node.Z).Select(part => Triangles(part, part.Mesh!)).ToList();
        figure.Get<PlaysetObject>()?.Detach();
        Game.World.Step(); // A seat of the place learns that it is free again.
        // Gone before the next model appears at the same spot, or it would show in that picture as
        // well.
        figure.DestroyAtOnce();
        return Task.Run(() =>
        {
            // In SVG y grows downwards, so the top edge comes from max.
            using var picture = DrawingPainter.Paint(new SKRect(min.X, max.Y, max.X, min.Y), framing.Size, Paper, canvas =>
            {
                using var paint = new SKPaint { Color = SKColors.White };
                foreach (var part in parts)
                    using (part) canvas.DrawVertices(part, SKBlendMode.Modulate, paint);
            });
            return SKImage.FromBitmap(picture);
        });
    }

    static SKVertices Triangles(Renderer part, Mesh mesh)
    {
        // Later shapes lie nearer, whichever submesh they are in.
        var backToFront = mesh.Indices.Chunk(3).OrderByDescending(triangle => mesh.Vertices[triangle[0]].Z);
        var corners = backToFront.SelectMany(triangle => triangle).ToArray();
        var points = Array.ConvertAll(corners, corner =>
            DrawingPainter.InSvgSpace(part.Node.PointToWorld(mesh.Vertices[corner].XY)));
        var colors = Array.ConvertAll(corners, corner =>
        {
            // The mesh's colour is multiplied by the palette's colour for the corner's slot, which
            // is slot 0 in a mesh without roles. A part without a palette uses its own colour.
            var color = (Color32)(mesh.Colors![corner] * (part.Palette?.Shown(mesh.Roles?[corner].Slot ?? 0) ?? part.Color));
            return new SKColor(color.R, color.G, color.B, color.A);
        });

        return SKVertices.CreateCopy(SKVertexMode.Triangles, points, colors);
    }
}
