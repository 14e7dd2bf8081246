namespace Corvamere.Engine;

/// <summary>Writes the log as plain lines and counts what went wrong.</summary>
public sealed class LogOutput(TextWriter writer, LogLevel least, TimeProvider clock) : ILoggerProvider
{
    private readonly Lock _lock = new();

    public int Errors { get; private set; }

    private LogLevel Least => least;

    public ILogger CreateLogger(string categoryName) => new Logger(this, categoryName[(categoryName.LastIndexOf('.') + 1)..]);

    public void Dispose() => writer.Flush();

    private void Write(LogLevel level, string category, string message, Exception? exception)
    {
        lock (_lock)
        {
            if (level >= LogLevel.Error) Errors++;
            writer.WriteLine($"{clock.GetLocalNow():HH:mm:ss} {NameOf(level)} {category}: {message}");
            if (exception is not null) writer.WriteLine(exception);
        }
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
