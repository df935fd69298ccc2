namespace Quarn.Tests;

/// <summary>The bundle "Test": plain drawings that stay as they are, whatever the artists do to the game's own.</summary>
static class TestArt
{
    static readonly Lazy<byte[]> Bundle = new(Compile);

    public static ContentPack AddTo(ContentPack pack) => pack.With([("art/Test.svgbundle", () => Bundle.Value)]);

    static byte[] Compile()
    {
        using var scratch = new TemporaryFolder();
        var art = Path.Join(TestGame.Project.Root, "tests", "Support", "Art");
        ArtCompiler.Build(art, scratch.Folder.Location, scratch.Folder.Sub("cache").Location, new());
        return scratch.Folder.Read("Test.svgbundle");
    }
}
