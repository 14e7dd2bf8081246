using System.Runtime.InteropServices;
using Corvamere.Engine;
using Microsoft.Extensions.Logging;
using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Utils;

namespace Ostravane;

/// <summary>What a player can send along who tells of a fault: what went wrong in this run, and in the one before it.</summary>
internal static class LogFile
{
    /// <param name="folder">Nobody else plays with it, or the two would take the file from each other.</param>
    public static ILoggerProvider Begin(string folder)
    {
        var (place, lastPlace) = (Path.Combine(folder, "log.txt"), Path.Combine(folder, "log.old.txt"));
        try
        {
            if (File.Exists(place)) File.Move(place, lastPlace, overwrite: true);
            var writer = new StreamWriter(place) { AutoFlush = true };
            writer.WriteLine($"Ostravane {ApplicationUtils.Version}, {RuntimeInformation.OSDescription}, {TimeProvider.System.GetLocalNow():yyyy-MM-dd HH:mm}");
            return new LogOutput(writer, LogLevel.Warning, TimeProvider.System);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return NullLoggerProvider.Instance; // The game can be played without it.
        }
    }
}
