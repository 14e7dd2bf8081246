using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Benchmarks;

/// <summary>How long does it take to create the game's services once the code is compiled?</summary>
public sealed class Starts : IBenchmark
{
    public void Run(Report report)
    {
        using var host = new HeadlessHost(NullLoggerFactory.Instance);
        var seconds = Measure.Medians(
            60, () => new GameSession(host, NullLoggerFactory.Instance, new GameOptions { Beginning = NewGameSO.PastLessons }).Dispose());
        report.Add("building and ending all services", seconds[0] * 1000, "ms");
    }
}
