/*
 * Collects the drawings of one bundle under their checksums and turns them into the bundle's
 * bytes. Add vets each name before it stores the drawing, while Refuse reports a problem and
 * clears IsFlawless. Finish comes last, as a gap between frames shows only when all drawings are
 * in. It may refuse too, so IsFlawless is final only after it.
 */
using System.Text.RegularExpressions;

namespace Quarn.VectorArt;

/// <summary>Gathers the drawings of a bundle, and sees to it that each can be found by its name.</summary>
sealed partial class BundleContents(ContentProblems problems)
{
    readonly OrderedDictionary<uint, (PackedDrawing Drawing, SourceLine Where)> entries = [];

    public bool IsFlawless { get; private set; } = true;

    public void Add(string file, SvgBundle compiled)
    {
        var where = new SourceLine(file, 0);
        foreach (var drawing in compiled.Packed)
        {
            if (ObjectionTo(drawing.Info) is { } objection) Refuse(where, objection);
            else entries.Add(drawing.Info.Filename32, (drawing, where));
        }
    }

    public void Refuse(SourceLine where, string message)
    {
        problems.Add(where, message);
        IsFlawless = false;
    }

    public byte[] Finish()
    {
        foreach (var (drawing, where) in entries.Values)
        {
            // For "tea-cup.2" this looks for "tea-cup.1"; a name without a frame and frame 0 need
            // no predecessor. The name pattern allows four digits at most, so the parse can't
            // overflow. A drawing behind a gap is reported but still written.
            if (drawing.Info.Name.Split('.') is not [var name, var frame and not "0"]) continue;

            var previous = $"{name}.{int.Parse(frame) - 1}";
            if (!entries.ContainsKey(Crc32.Of(previous)))
                Refuse(where, $"the frame \"{previous}\" is missing. Frames count from 0.");
        }

        return SvgBundle.Write([.. entries.Values.Select(entry => entry.Drawing)]);
    }

    string? ObjectionTo(DrawingInfo info)
    {
        if (!DrawingName().IsMatch(info.Name)) return $"\"{info.Name}\" is no name like \"tea-cup\" or \"tea-cup.2\".";
        if (info.Filename32 == 0) return $"\"{info.Name}\" happens to have the checksum that stands for no drawing. Rename it.";
        if (!entries.TryGetValue(info.Filename32, out var other)) return null;

        return other.Drawing.Info.Name == info.Name
            ? $"the bundle has a drawing \"{info.Name}\" already, from {other.Where}."
            : $"\"{info.Name}\" happens to have the same checksum as \"{other.Drawing.Info.Name}\". Rename one.";
    }

    /// <summary>
    /// Leading zeros don't match, because SvgBundle.FramesOf asks for "name.2" and would not find
    /// "name.02".
    /// </summary>
    [GeneratedRegex(@"^[a-z0-9]+(-[a-z0-9]+)*(\.(0|[1-9][0-9]{0,3}))?$")]
    private static partial Regex DrawingName();
}
