using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// Drivers that draw in software take some megabytes for each large mesh and free them again. The C library of most Linux systems
/// may hand these back to the system each time, and getting them anew can cost more than all the drawing.
/// </summary>
internal static partial class DriverMemory
{
    private const int TrimThreshold = -1, MapThreshold = -3;
    private const int BytesToKeep = 64 << 20, LargestKept = 32 << 20;

    /// <summary>Has freed memory kept for the next picture.</summary>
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
            // Other C libraries have no such habit, and no such option.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
