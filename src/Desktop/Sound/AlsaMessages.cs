using System.Runtime.InteropServices;

namespace Quarn.Desktop;

/// <summary>
/// Silences Linux's sound library, which without a sound card prints eight lines at every try. The game says it once.
/// </summary>
static unsafe class AlsaMessages
{
    public static void Silence()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly]
    static void Ignore() { }
}
