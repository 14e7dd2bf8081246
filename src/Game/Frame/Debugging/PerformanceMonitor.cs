/*
 * Logs the duration of each tick and appends it to a text file in the saves folder. Switch starts
 * or ends a run and resets the total, Tick adds the last tick's time, and WriteOutput writes the
 * line.
 */
using System.Globalization;

namespace Quenvell.Game;

/// <summary>Records the duration of each tick while it is switched on, so that developers can compare two versions of the game.</summary>
public sealed class PerformanceMonitor(IHost host, GameTime time, ILogger<PerformanceMonitor> logger) : ITickable
{
    private readonly string _file = Path.Combine(host.Folders.Saves, "performance-log.txt");
    private double _totalMillisAll;

    public bool IsOn { get; private set; }

    public void Switch() => (IsOn, _totalMillisAll) = (!IsOn, 0);

    public void Tick()
    {
        // Paused ticks are left out of the total as well as the log.
        if (!IsOn || time.IsPaused) return;
        var millis = host.Pace.LastTickTime;
        _totalMillisAll += millis;
        logger.LogInformation("Time taken this frame ({Nanoseconds}) nanoseconds, ({Millis}) millis.", millis * 1_000_000, millis);
        logger.LogInformation("Time taken total ({Millis}) millis.", _totalMillisAll);
        WriteOutput(millis);
    }

    private void WriteOutput(double millis)
    {
        try
        {
            // The heading is written only to a new file. Later runs are appended, and a total that
            // starts again marks where one begins.
            if (!File.Exists(_file)) File.WriteAllText(_file, "(frame time millis), (total time millis)\n");
            // The invariant culture keeps the decimal sign a point, so the comma only separates
            // the columns.
            File.AppendAllText(_file, string.Create(CultureInfo.InvariantCulture, $"{millis}, {_totalMillisAll}\n"));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            logger.LogWarning("{File} can't be written: {Reason}", _file, exception.Message);
            // Stops after one failure, otherwise the warning would return with every tick. Another
            // press tries again.
            IsOn = false;
        }
    }
}
