/*
 * Brings the compiled art up to date, picks the drawings of one bundle whose names contain a given
 * text, and writes their contact sheet under the project's root. Content problems are printed but
 * don't stop it.
 */
using Quarn.VectorArt;

namespace Quarn.ContentBuilder;

/// <summary>Compiles the drawings and writes a contact sheet of one bundle. Mistakes in other content don't hinder it.</summary>
static class SheetCommand
{
    public static int Run(Project project, string bundleName, string partOfName = "")
    {
        var problems = new ContentProblems();
        var compiled = project.Compiled.Sub("art");
        ArtCompiler.Build(project.Content.Sub("art").Location, compiled.Location, project.Cache.Sub("art").Location, problems);
        foreach (var problem in problems.All) Console.Error.WriteLine(problem);

        if (compiled.TryRead(bundleName + SvgBundle.Extension) is not { } file)
            return Fail($"There is no bundle \"{bundleName}\". Each folder in content/art is one.");

        var bundle = new SvgBundle(file);
        var drawings = bundle.Drawings.Where(drawing => drawing.Name.Contains(partOfName)).ToList();
        // Must stop here, as ContactSheet can't lay out an empty list.
        if (drawings.Count == 0) return Fail($"No drawing of {bundleName} has \"{partOfName}\" in its name.");

        // Bundle "Playset" with "top" gives out/sheets/Playset-top.png.
        var sheet = $"out/sheets/{bundleName}{(partOfName == "" ? "" : "-")}{partOfName}.png";
        new Folder(project.Root).Write(sheet, ContactSheet.Of(bundle, drawings));
        Console.WriteLine($"{sheet} shows {drawings.Count} drawings.");
        // The sheet is written by now, yet problems in the art still make the exit code 1.
        return problems.Any ? 1 : 0;
    }

    static int Fail(string message)
    {
        Console.Error.WriteLine(message);
        return 1;
    }
}
