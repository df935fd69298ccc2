/*
 * Reads the recipes, renders those whose clip is missing or out of date, and deletes clips that no
 * recipe asks for. Whether a clip is current is told by a stamp file in the cache folder, a hash
 * of the recipe's text and of the maker itself. The stamp is written last, and only for a clip
 * that Measurement has no complaint about.
 */
using System.Security.Cryptography;
using System.Text;

namespace Quarn.SoundMaker;

/// <summary>Makes a clip file of every recipe. Only what changed is made again.</summary>
public static class SoundCompiler
{
    /// <summary>
    /// It is part of every stamp, so a new file version or a change in the embedded resources
    /// remakes all clips.
    /// </summary>
    static readonly string MakerFingerprint = Fingerprint(SoundClip.FileVersion + ReadOwnSource());

    public static void Build(string soundsFolder, string outputFolder, string cacheFolder, ContentProblems problems)
    {
        Directory.CreateDirectory(outputFolder);
        Directory.CreateDirectory(cacheFolder);
        var recipes = ReadRecipes(soundsFolder, problems);

        // The tunes take longest, so they go first.
        var longestFirst = recipes.OrderByDescending(recipe => recipe.Layers.Count).AsEnumerable();
        // Clips are built on several threads, which share the problems. Names are unique by now,
        // so no two threads write the same file.
        Parallel.ForEach(longestFirst, recipe => BuildClip(recipe, outputFolder, cacheFolder, problems));

        var wanted = recipes.Select(recipe => ClipFile(outputFolder, recipe));
        // A recipe that could not be read is not among the wanted either, so its old clip goes
        // too.
        foreach (var stale in Directory.GetFiles(outputFolder, "*" + SoundClip.Extension).Except(wanted)) File.Delete(stale);
    }

    public static List<Recipe> ReadRecipes(string soundsFolder, ContentProblems problems)
    {
        // The fixed order decides which of two sounds with the same name is kept, and which is
        // reported.
        var files = Directory.GetFiles(soundsFolder, "*.sound", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
        var recipes = new List<Recipe>();
        foreach (var recipe in files.SelectMany(file => RecipeReader.Read(File.ReadAllText(file), Shown(file), problems)))
        {
            if (recipes.Find(other => other.Name == recipe.Name) is { } first)
                problems.Add(recipe.Where, $"There is a sound \"{recipe.Name}\" already: {first.Where}.");
            else
                recipes.Add(recipe);
        }

        return recipes;
    }

    static void BuildClip(Recipe recipe, string outputFolder, string cacheFolder, ContentProblems problems)
    {
        var clipFile = ClipFile(outputFolder, recipe);
        var stampFile = Path.Combine(cacheFolder, recipe.Name + ".made");
        var stamp = Fingerprint(MakerFingerprint + recipe.Text);
        if (File.Exists(clipFile) && File.Exists(stampFile) && File.ReadAllText(stampFile) == stamp) return;

        // The stamp goes before the clip is touched. Otherwise, if writing broke off, a stamp that
        // still matched would pass half a clip as finished.
        File.Delete(stampFile);
        var clip = Synthesizer.Render(recipe);
        File.WriteAllBytes(clipFile, clip.ToBytes());

        // Without its stamp, a clip that sounds wrong is complained about in every build.
        if (Measurement.Of(recipe, clip).Complaint is { } complaint) problems.Add(recipe.Where, $"\"{recipe.Name}\" {complaint}");
        else File.WriteAllText(stampFile, stamp);
    }

    static string ClipFile(string folder, Recipe recipe) => Path.Combine(folder, recipe.Name + SoundClip.Extension);

    static string Shown(string file) => Path.GetRelativePath(Environment.CurrentDirectory, file);

    static string Fingerprint(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    static string ReadOwnSource()
    {
        var maker = typeof(SoundCompiler).Assembly;
        // Sorted, so that the fingerprint does not depend on the order in which the names are
        // listed.
        return string.Concat(maker.GetManifestResourceNames().Order().Select(name =>
        {
            using var reader = new StreamReader(maker.GetManifestResourceStream(name)!);
            return reader.ReadToEnd();
        }));
    }
}
