using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Writes the messages of the window library to the game's log.</summary>
internal static unsafe class RaylibLog
{
    // Messages that mean: no OpenGL at all, no OpenGL of the required version, or no window for any other reason.
    private const string NoInterface = "GLFW: Error: 65542";
    private const string NoVersion = "GLFW: Error: 65543";
    private const string NoWindow = "GLFW: Failed to initialize";

    // The library only supports one callback for the whole process.
    private static ILogger? _logger;
    private static Action<string>? _whenImpossible;

    public static void SendTo(ILogger logger)
    {
        _logger = logger;
        Raylib.SetTraceLogLevel(TraceLogLevel.Info);
        Raylib.SetTraceLogCallback(&Receive);
    }

    /// <summary>
    /// Opens the window. If that is impossible, the library logs a message and then crashes, so <paramref name="whenImpossible"/> must end the program.
    /// </summary>
    public static void OpenWindow(Vector2 size, string title, Action<string> whenImpossible)
    {
        _whenImpossible = whenImpossible;
        Raylib.InitWindow((int)size.X, (int)size.Y, title);
        _whenImpossible = null;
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
        if (_logger?.IsEnabled(kind) != true && _whenImpossible is null) return;
        var message = Logging.GetLogMessage((nint)text, (nint)arguments);
        if (message.Contains(NoInterface) || message.Contains(NoVersion))
            _whenImpossible?.Invoke("The game can't open a window: its graphics need OpenGL 3.3, which the driver of this machine lacks.");
        if (message.Contains(NoWindow)) _whenImpossible?.Invoke("The game can't open a window: the system refuses it.");
        _logger?.Log(kind, "{Message}", message);
    }
}
