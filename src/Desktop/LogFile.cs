using System.Runtime.InteropServices;
using Corvamere.Engine;
using Microsoft.Extensions.Logging;
using Microsoft.Extensions.Logging.Abstractions;
using Quenvell.Utils;

namespace Ostravane;

/// <summary>A log of this run and the previous one, which players can attach to a report.</summary>
internal static class LogFile
{
    /// <param name="folder">Must not be used by another running game, since both would write the same file.</param>
    public static ILoggerProvider Begin(string folder)
    {
        var file = Path.Combine(folder, "log.txt");
        try
        {
            if (File.Exists(file)) File.Move(file, Path.Combine(folder, "log.old.txt"), overwrite: true);
            var writer = new StreamWriter(file) { AutoFlush = true };
            writer.WriteLine($"Ostravane {ApplicationUtils.Version}, {RuntimeInformation.OSDescription}, {TimeProvider.System.GetLocalNow():yyyy-MM-dd HH:mm}");
            return new LogOutput(writer, LogLevel.Warning, TimeProvider.System);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return NullLoggerProvider.Instance; // The game works without a log.
        }
    }
}
