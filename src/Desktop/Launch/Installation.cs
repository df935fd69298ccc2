using System.Diagnostics;
using Quarn.VectorArt;

namespace Quarn.Desktop;

/// <summary>Finds the content and the fonts: beside the published program, or where a checkout's build puts them.</summary>
static class Installation
{
    static readonly string Shipped = Path.Join(AppContext.BaseDirectory, "quarn.pack");
    static readonly string Fonts = Path.Join(AppContext.BaseDirectory, "fonts");
    static readonly string Built = Path.Join(AppContext.BaseDirectory, "../../../../content/quarn.pack");
    static readonly string Builder = Path.Join(AppContext.BaseDirectory, "../../ContentBuilder/release/Quarn.ContentBuilder.dll");

    /// <summary>The program runs from a checkout, not from a published folder. Only then do the developers' keys work.</summary>
    public static bool IsCheckout => File.Exists(Builder);

    public static ContentPack OpenContent()
    {
        var path = IsCheckout ? Built : Shipped;
        if (!File.Exists(path))
        {
            throw new ContentException(IsCheckout
                ? "The content has not been built. Run ./build, or the content builder in tools/."
                : $"{Path.GetFullPath(path)} is missing.");
        }

        if (Directory.Exists(Fonts)) Font.Bring(Fonts);
        var content = ContentPack.Open(path);
        content.ParseTexts();
        return content;
    }

    /// <summary>Runs the content builder. Its error messages are returned, and also written to the console.</summary>
    public static bool TryRebuildContent(out string mistakes)
    {
        using var builder = Process.Start(new ProcessStartInfo("dotnet", [Builder]) { RedirectStandardError = true })!;
        mistakes = builder.StandardError.ReadToEnd();
        Console.Error.Write(mistakes);
        builder.WaitForExit();
        return builder.ExitCode == 0;
    }
}
