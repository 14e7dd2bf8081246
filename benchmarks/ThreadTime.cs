using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Corvamere.Benchmarks;

/// <summary>How long this thread has really worked. On a busy machine a clock also counts the work of others.</summary>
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
