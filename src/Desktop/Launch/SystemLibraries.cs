using System.Runtime.InteropServices;

namespace Quarn.Desktop;

/// <summary>Libraries that the game expects of a Linux system, which does not say in plain words that one is missing.</summary>
static class SystemLibraries
{
    static readonly (string[] Versions, string Package)[] ForAnyStart =
    [
        (["libssl.so.3", "libssl.so.1.1"], "libssl3"),
        (["libfontconfig.so.1"], "libfontconfig1"),
    ];

    static readonly (string[] Versions, string Package)[] ForWindow =
    [
        (["libX11.so.6"], "libx11-6"),
        (["libXext.so.6"], "libxext6"),
        (["libGL.so.1"], "libgl1"),
    ];

    /// <exception cref="MissingLibraryException"/>
    public static void Require()
    {
        if (Missing(ForAnyStart) is { } missing) throw new MissingLibraryException(missing);
    }

    /// <summary>What keeps a window from opening, in words; null when it is something else.</summary>
    public static string? MissingForWindow() => Missing(ForWindow);

    static string? Missing((string[] Versions, string Package)[] needed)
    {
        if (!OperatingSystem.IsLinux()) return null;

        var missing = needed.Where(library => !library.Versions.Any(version => NativeLibrary.TryLoad(version, out _))).ToList();
        return missing.Count == 0 ? null
            : $"This system lacks {string.Join(" and ", missing.Select(library => library.Versions[0]))}. "
            + "On Debian and Ubuntu this installs it: sudo apt install "
            + string.Join(' ', missing.Select(library => library.Package));
    }
}

/// <summary>The message names the library, and what to install.</summary>
sealed class MissingLibraryException(string message) : Exception(message);
