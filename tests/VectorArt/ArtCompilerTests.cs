/*
 * Checks how folders of SVG files become bundles, and what a repeated build does. Save puts a
 * drawing under "art", Build compiles that into "out" with the help of "cache", and Bundle reads a
 * result back. The folders last for one test, so a later Build in it meets the earlier one's
 * output.
 */
namespace Quarn.Tests.VectorArt;

public sealed class ArtCompilerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("art").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Bundles_follow_their_folders_as_files_come_change_and_go()
    {
        Save("Playset/food/apple.svg");
        Save("Playset/pear.svg");
        Save("Home/wall.svg");
        Assert.Empty(Build());
        // The subfolder "food" adds to the bundle of the top folder and leaves no trace in the
        // drawing's name.
        Assert.Equal(["apple", "pear"], Bundle("Playset").Drawings.Select(drawing => drawing.Name));

        Save("Playset/food/apple.svg", Svgs.Square + Svgs.Square);
        File.Delete(At("art/Playset/pear.svg"));
        Directory.Delete(At("art/Home"), recursive: true);
        Assert.Empty(Build());

        // Single shows that the pear is gone, and the two shapes show that the apple was compiled
        // from its new text.
        Assert.Equal(2, Assert.Single(Bundle("Playset").Drawings).ShapeCount);
        Assert.False(File.Exists(At("out/Home.svgbundle")));
    }

    [Fact]
    public void An_unchanged_bundle_is_left_alone_and_a_damaged_one_is_made_again()
    {
        Save("Playset/apple.svg");
        Build();
        var written = File.GetLastWriteTimeUtc(At("out/Playset.svgbundle"));
        Build();
        Assert.Equal(written, File.GetLastWriteTimeUtc(At("out/Playset.svgbundle")));

        // The cache is spoilt along with the bundle, so the build can restore neither from the
        // other and has to compile the drawings again.
        foreach (var file in Directory.GetFiles(At("cache"), "*", SearchOption.AllDirectories)) File.WriteAllText(file, "?");
        File.WriteAllText(At("out/Playset.svgbundle"), "?");

        Assert.Empty(Build());
        Assert.NotNull(Bundle("Playset").Find("apple"));
    }

    [Theory]
    [InlineData("Playset/sign.svg", "<text/>", "sign.svg, line 2: <text>")]
    [InlineData("Playset/more/apple.svg", Svgs.Square, "has a drawing \"apple\" already")]
    [InlineData("Playset/Big Apple.svg", Svgs.Square, "is no name like")]
    [InlineData("Playset/fire.1.svg", Svgs.Square, "\"fire.0\" is missing")]
    [InlineData("stray.svg", Svgs.Square, "folder of a bundle")]
    public void A_mistake_is_told_in_every_build_and_spares_the_other_drawings(string path, string body, string expected)
    {
        Save("Playset/apple.svg");
        Save(path, body);

        // Asked twice, since the second build could take the drawings from the cache and lose the
        // complaint.
        Assert.Contains(expected, Assert.Single(Build()));
        Assert.Contains(expected, Assert.Single(Build()));
        Assert.NotNull(Bundle("Playset").Find("apple"));
    }

    string At(string path) => Path.Combine(folder, path);

    SvgBundle Bundle(string name) => new(File.ReadAllBytes(At($"out/{name}.svgbundle")));

    /// <summary>
    /// The path begins with the bundle's folder; one without a folder, like "stray.svg", lands
    /// directly in "art" and belongs to no bundle.
    /// </summary>
    void Save(string path, string body = Svgs.Square)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(At($"art/{path}"))!);
        File.WriteAllText(At($"art/{path}"), Svgs.File(body));
    }

    IReadOnlyList<string> Build()
    {
        var problems = new ContentProblems();
        ArtCompiler.Build(At("art"), At("out"), At("cache"), problems);
        return problems.All;
    }
}
