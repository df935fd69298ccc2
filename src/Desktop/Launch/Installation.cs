using System.Diagnostics;

namespace Quarn.Desktop;

/// <summary>Finds the content: beside the program, or where the build of a checkout puts it.</summary>
static class Installation
{
    static readonly string Shipped = Path.Join(AppContext.BaseDirectory, "quarn.pack");
    static readonly string Built = Path.Join(AppContext.BaseDirectory, "../../../../content/quarn.pack");
    static readonly string Builder = Path.Join(AppContext.BaseDirectory, "../../ContentBuilder/release/Quarn.ContentBuilder.dll");

    /// <summary>The program runs from a checkout, not from a published folder. Only then do the developers' keys work.</summary>
    public static bool IsCheckout => !File.Exists(Shipped);

    public static ContentPack OpenContent()
    {
        if (!File.Exists(Shipped) && !File.Exists(Built))
            throw new FileNotFoundException("The content has not been built. Run ./build, or the content builder in tools/.");

        var content = ContentPack.Open(IsCheckout ? Built : Shipped);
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
