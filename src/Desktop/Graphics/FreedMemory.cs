using System.Runtime.InteropServices;

namespace Quarn.Desktop;

/// <summary>Linux's C library keeps what graphics drivers free. Asked to, it gives that back to the system.</summary>
static unsafe class FreedMemory
{
    public static void GiveBack()
    {
        if (NativeLibrary.TryLoad("libc.so.6", out var library)
            && NativeLibrary.TryGetExport(library, "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
