using System.Text.RegularExpressions;

namespace Quarn.Online;

/// <summary>Keeps folders out of reports, since their names tell who the user is.</summary>
static partial class PrivatePaths
{
    // Matches a path that begins with a root, a drive or a share. A node's path begins with a name, and is left alone.
    [GeneratedRegex("""(?<![\w.)/])(?:[A-Za-z]:|\\)?[/\\](?:[^/\\:"\r\n]+[/\\])+(?:(?<file>[\w-]+\.[\w.-]+)|[\w-]*)""")]
    private static partial Regex FullPath { get; }

    /// <summary>Leaves only the file's name of each full path.</summary>
    public static string Strip(string? text) => FullPath.Replace(text ?? "", "${file}");
}
