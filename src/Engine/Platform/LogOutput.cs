namespace Corvamere.Engine;

/// <summary>Writes the log as plain lines and counts the errors.</summary>
public sealed class LogOutput(TextWriter writer, LogLevel least, TimeProvider clock) : ILoggerProvider
{
    // An error that persists would fill the disk, since it may be logged in every tick.
    private const int MostAlike = 5;

    private static readonly TimeSpan CountedTogether = TimeSpan.FromMinutes(1);

    private readonly Lock _lock = new();
    private readonly Dictionary<(string Category, string Message), int> _counts = [];
    private long _countedSince = clock.GetTimestamp();

    public int Errors { get; private set; }

    private LogLevel Least => least;

    public ILogger CreateLogger(string categoryName) => new Logger(this, categoryName[(categoryName.LastIndexOf('.') + 1)..]);

    public void Dispose() => writer.Flush();

    private void Write(LogLevel level, string category, string message, Exception? exception)
    {
        lock (_lock)
        {
            if (level >= LogLevel.Error) Errors++;
            var count = Count(category, message);
            if (count > MostAlike) return;
            try
            {
                writer.WriteLine($"{clock.GetLocalNow():HH:mm:ss} {NameOf(level)} {category}: {message}");
                if (exception is not null) writer.WriteLine(exception);
                if (count == MostAlike) writer.WriteLine("(More of this is left out for a minute.)");
            }
            catch (IOException)
            {
                // A full disk must not stop the game, which may be reporting just that.
            }
        }
    }

    /// <summary>Returns how often this message was logged in the last minute.</summary>
    private int Count(string category, string message)
    {
        if (clock.GetElapsedTime(_countedSince) > CountedTogether)
        {
            _counts.Clear();
            _countedSince = clock.GetTimestamp();
        }

        return _counts[(category, message)] = _counts.GetValueOrDefault((category, message)) + 1;
    }

    private static string NameOf(LogLevel level) => level switch
    {
        LogLevel.Critical or LogLevel.Error => "error",
        LogLevel.Warning => "warning",
        LogLevel.Information => "info",
        _ => "debug",
    };

    private sealed class Logger(LogOutput output, string category) : ILogger
    {
        public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

        public bool IsEnabled(LogLevel logLevel) => logLevel >= output.Least;

        public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
        {
            if (IsEnabled(logLevel)) output.Write(logLevel, category, formatter(state, exception), exception);
        }
    }
}
