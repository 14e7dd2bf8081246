using System.Diagnostics;
using System.Runtime;

namespace Corvamere.Benchmarks;

public static partial class Measure
{
    /// <summary>
    /// Seconds without a newly compiled method after which the warm-up ends. The runtime recompiles frequently used methods in the background.
    /// </summary>
    private const double SecondsWithoutCompiling = 1;

    private const double MostSecondsToWarmUp = 30;

    /// <summary>
    /// Median seconds of processor time for each action, after all of them were compiled. The actions take turns, so that disturbances affect all of them.
    /// </summary>
    public static double[] Medians(int rounds, params Action[] actions)
    {
        var times = actions.Select(_ => new List<double>()).ToArray();
        WarmUp(actions);
        for (var round = 0; round < rounds; round++)
        {
            for (var i = 0; i < actions.Length; i++)
            {
                var start = ThreadTime.Milliseconds;
                actions[i]();
                times[i].Add((ThreadTime.Milliseconds - start) / 1000);
            }
        }

        return [.. times.Select(Median)];
    }

    private static void WarmUp(Action[] actions)
    {
        var begin = Stopwatch.GetTimestamp();
        var compiled = 0L;
        var since = begin;
        while (SecondsSince(since) < SecondsWithoutCompiling && SecondsSince(begin) < MostSecondsToWarmUp)
        {
            foreach (var action in actions) action();
            if (JitInfo.GetCompiledMethodCount() is var now && now != compiled) (compiled, since) = (now, Stopwatch.GetTimestamp());
        }
    }

    private static double SecondsSince(long start) => Stopwatch.GetElapsedTime(start).TotalSeconds;
}
