namespace Quarn.VectorArt;

/// <summary>Builds one bundle for each folder of drawings, compiling only the files that are new to it.</summary>
public static class ArtCompiler
{
    /// <summary>Writes outputFolder/BUNDLE.svgbundle for each artFolder/BUNDLE. Refused files are left out.</summary>
    public static void Build(string artFolder, string outputFolder, string cacheFolder, ContentProblems problems)
    {
        Directory.CreateDirectory(outputFolder);
        var hasArt = Directory.Exists(artFolder);
        foreach (var stray in hasArt ? Directory.GetFiles(artFolder, "*.svg") : [])
            problems.Add(new SourceLine(stray, 0), "a drawing belongs into the folder of a bundle, such as Playset.");

        HashSet<string> outputs = [];
        foreach (var folder in hasArt ? Directory.GetDirectories(artFolder) : [])
        {
            var bundle = Path.GetFileName(folder);
            var output = Path.Combine(outputFolder, bundle + SvgBundle.Extension);
            BuildBundle(folder, output, new ArtCache(Path.Combine(cacheFolder, bundle)), problems);
            outputs.Add(output);
        }

        foreach (var stale in Directory.GetFiles(outputFolder, "*" + SvgBundle.Extension).Except(outputs)) File.Delete(stale);
    }

    static void BuildBundle(string folder, string output, ArtCache cache, ContentProblems problems)
    {
        var files = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories);
        Array.Sort(files, StringComparer.Ordinal);
        // Taken first: a file that is saved during the build must count as changed the next time.
        var sources = ArtCache.StampOf(files);
        if (cache.IsUpToDate(sources, output)) return;

        var contents = new BundleContents(problems);
        var compiled = new (SvgBundle? Drawings, ContentException? Refusal)[files.Length];
        Parallel.For(0, files.Length, i => compiled[i] = Compile(files[i], cache));
        foreach (var (file, (drawings, refusal)) in files.Zip(compiled))
        {
            if (refusal != null) contents.Refuse(refusal.Where!.Value, refusal.Message);
            else contents.Add(file, drawings!);
        }

        ArtCache.WriteWhole(output, contents.Finish());
        cache.ForgetUnused();
        // Without the stamp the next build goes through the files again, and so repeats what is wrong.
        if (contents.IsFlawless) cache.MarkUpToDate(sources, output);
    }

    static (SvgBundle?, ContentException?) Compile(string file, ArtCache cache)
    {
        try
        {
            return (cache.Compile(file), null);
        }
        catch (ContentException refusal)
        {
            return (null, refusal);
        }
    }
}
