using System.Diagnostics;

namespace Corvamere.Benchmarks;

/// <summary>Times things that take turns, so that whatever slows the machine down slows all of them.</summary>
public static class Measure
{
    /// <summary>The runtime compiles what runs often anew, behind its back.</summary>
    private const double SecondsToWarmUp = 2;

    /// <summary>The median seconds of each action, after some rounds to warm up.</summary>
    public static double[] Medians(int rounds, params Action[] actions)
    {
        var times = actions.Select(_ => new List<double>()).ToArray();
        for (var begin = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(begin).TotalSeconds < SecondsToWarmUp;)
        {
            foreach (var action in actions) action();
        }

        for (var round = 0; round < rounds; round++)
        {
            for (var i = 0; i < actions.Length; i++)
            {
                var start = Stopwatch.GetTimestamp();
                actions[i]();
                times[i].Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
            }
        }

        return [.. times.Select(Median)];
    }

    /// <summary>The median number of bytes that one call allocates.</summary>
    public static double Allocations(int rounds, Action action) => Median([.. Enumerable.Range(0, rounds).Select(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before);
    })]);

    private static double Median(List<double> values)
    {
        values.Sort();
        return values[values.Count / 2];
    }
}
