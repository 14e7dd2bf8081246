using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvamere.Benchmarks;

/// <summary>Processor time of the current thread. Unlike a clock, it leaves out the work of other programs.</summary>
internal static partial class ThreadTime
{
    private const int ThisThread = 3;

    public static double Milliseconds
    {
        get
        {
            if (!OperatingSystem.IsLinux() || ReadClock(ThisThread, out var time) != 0) return Stopwatch.GetTimestamp() * 1000d / Stopwatch.Frequency;
            return time.Seconds * 1000d + time.Nanoseconds / 1e6;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Time time);

    private struct Time
    {
        public long Seconds;
        public long Nanoseconds;
    }
}
