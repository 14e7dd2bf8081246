using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Brings the window library's messages into the game's log.</summary>
internal static unsafe class RaylibLog
{
    // The library knows one receiver for the whole process.
    private static ILogger? _logger;

    public static void SendTo(ILogger logger)
    {
        _logger = logger;
        Raylib.SetTraceLogLevel(TraceLogLevel.Info);
        Raylib.SetTraceLogCallback(&Receive);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Receive(int level, sbyte* text, sbyte* arguments)
    {
        var kind = (TraceLogLevel)level switch
        {
            TraceLogLevel.Fatal => LogLevel.Critical,
            TraceLogLevel.Error => LogLevel.Error,
            TraceLogLevel.Warning => LogLevel.Warning,
            _ => LogLevel.Debug,
        };
        if (_logger?.IsEnabled(kind) == true) _logger.Log(kind, "{Message}", Logging.GetLogMessage((nint)text, (nint)arguments));
    }
}
