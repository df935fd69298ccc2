using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Quarn.Engine;

/// <summary>
/// Flushes a directory to disk through libc, since .NET cannot open one. Flushing a file saves its bytes, but not its name.
/// </summary>
static class DirectoryFlush
{
    const int ReadOnly = 0;

    public static void Flush(string path)
    {
        if (OperatingSystem.IsWindows()) return; // Its file system keeps changes of names in order by itself.

        var descriptor = Open(path, ReadOnly);
        if (descriptor < 0) return; // Nothing has been written there yet.

        using var directory = new SafeFileHandle(descriptor, ownsHandle: true);
        RandomAccess.FlushToDisk(directory);
    }

    [DllImport("libc", EntryPoint = "open")]
    static extern int Open([MarshalAs(UnmanagedType.LPUTF8Str)] string path, int flags);
}
