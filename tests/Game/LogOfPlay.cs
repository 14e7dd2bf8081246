namespace Quenvell.Tests;

internal static class LogOfPlay
{
    /// <summary>The warnings that mere playing doesn't explain. Some resources, such as tachyons, never fly to their balance, which is noted each time.</summary>
    public static IReadOnlyList<string> Surprises(this RecordedLog log) =>
        [.. log.Warnings.Where(static warning => !warning.EndsWith("has no ui fx assigned", StringComparison.Ordinal))];
}
