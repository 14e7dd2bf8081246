namespace Corvamere.Benchmarks;

/// <summary>Measures the median cost of an action.</summary>
public static partial class Measure
{
    /// <summary>Median number of bytes that one call allocates.</summary>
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
