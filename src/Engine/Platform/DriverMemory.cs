using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// Software renderers allocate some megabytes for each large mesh and free them again. On most Linux systems the C library returns this memory to the system
/// each time, and getting it back can take longer than the drawing itself.
/// </summary>
internal static partial class DriverMemory
{
    private const int TrimThreshold = -1, MapThreshold = -3;
    private const int BytesToKeep = 64 << 20, LargestKept = 32 << 20;

    /// <summary>Makes the C library keep freed memory for the next frame.</summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = SetOption(TrimThreshold, BytesToKeep);
            _ = SetOption(MapThreshold, LargestKept);
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries have neither this problem nor this option.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
