using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>On a machine without sound, Linux's sound library writes many messages to the terminal. The game's own line in the log is enough.</summary>
internal static unsafe class AlsaMessages
{
    public static void Silence()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var library)) return;
        if (!NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler)) return;
        _ = ((delegate* unmanaged<void*, int>)setHandler)((delegate* unmanaged[Cdecl]<void>)&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore()
    {
    }
}
