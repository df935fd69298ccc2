/*
 * Fills the project's compiled folder from all sources but the .quarn files, unless their stamp
 * equals the one stored after the last success. Compile runs the compilers first and then the two
 * painters on the folder that they filled. At the end it stores the drawing names, which Checker
 * takes into its common stamp.
 */
using System.Text;
using Quarn.SoundMaker;
using Quarn.VectorArt;

namespace Quarn.ContentBuilder;

/// <summary>Compiles drawings, sprites, sounds and translations. After a change to .quarn files alone, it opens none.</summary>
static class Media
{
    const string StampFile = "media-stamp";
    const string NamesFile = "drawing-names";

    public static void Compile(Project project, Sources sources, ContentProblems problems)
    {
        var stamp = Encoding.UTF8.GetBytes(sources.Stamp(file => Path.GetExtension(file.Name) != ".quarn"));
        if (stamp.SequenceEqual(project.Cache.TryRead(StampFile) ?? [])) return;

        // Deleted before the work, so that a build which stops halfway or finds problems is not
        // taken for a finished one next time.
        project.Cache.Delete(StampFile);
        Run("texts", TextCompiler.Build);
        Parallel.Invoke(() => Run("art", ArtCompiler.Build), () => Run("sounds", SoundCompiler.Build));
        SpritePainter.PaintAll(project.Compiled);
        ServedPictures.PaintAll(project.Compiled);
        if (problems.Any) return;

        var names = project.Compiled.List("art").SelectMany(bundle =>
            new SvgBundle(project.Compiled.Read(bundle)).Drawings.Select(drawing => drawing.Name).Prepend(bundle));
        // The names go first: once the stamp is there, the next build may skip all this and rely
        // on them.
        project.Cache.Write(NamesFile, Encoding.UTF8.GetBytes(string.Join('\n', names)));
        project.Cache.Write(StampFile, stamp);

        void Run(string folder, Action<string, string, string, ContentProblems> compiler)
        {
            string Within(Folder parent) => parent.Sub(folder).Location;
            compiler(Within(project.Content), Within(project.Compiled), Within(project.Cache), problems);
        }
    }

    /// <summary>The names of all bundles and their drawings as last compiled, one on each line.</summary>
    public static string DrawingNames(Project project) => Encoding.UTF8.GetString(project.Cache.TryRead(NamesFile) ?? []);
}
