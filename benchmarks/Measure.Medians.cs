using System.Diagnostics;

namespace Corvamere.Benchmarks;

public static partial class Measure
{
    /// <summary>The runtime compiles what runs often anew, behind its back.</summary>
    private const double SecondsToWarmUp = 2;

    /// <summary>
    /// The median seconds that this thread works on each action, after some rounds to warm
    /// up. They take turns, so that whatever slows the machine down slows all of them.
    /// </summary>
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
                var start = ThreadTime.Milliseconds;
                actions[i]();
                times[i].Add((ThreadTime.Milliseconds - start) / 1000);
            }
        }

        return [.. times.Select(Median)];
    }
}
