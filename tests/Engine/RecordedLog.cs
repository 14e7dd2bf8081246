namespace Corvamere.Engine.Tests;

/// <summary>Stores what is logged, so that a test can expect messages or their absence.</summary>
public sealed class RecordedLog : ILoggerFactory, ILogger
{
    private readonly Lock _lock = new(); // Saves are written on another thread, which also logs.
    private readonly List<(LogLevel Level, string Text)> _lines = [];

    /// <summary>The logged warnings and errors.</summary>
    public IReadOnlyList<string> Warnings => Find(LogLevel.Warning);

    /// <summary>Returns the errors and removes them from the log. Used by tests that provoke errors.</summary>
    public IReadOnlyList<string> TakeErrors()
    {
        lock (_lock)
        {
            var errors = Find(LogLevel.Error);
            _lines.RemoveAll(static line => line.Level >= LogLevel.Error);
            return errors;
        }
    }

    /// <summary>The engine logs errors in services and handlers, and continues. A test therefore fails at its end if the log still contains errors.</summary>
    public void ExpectNoErrors()
    {
        if (TakeErrors() is { Count: > 0 } errors) Assert.Fail(string.Join("\n", errors));
    }

    public void AddProvider(ILoggerProvider provider) { }

    public ILogger CreateLogger(string categoryName) => this;

    public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

    public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Warning;

    public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        if (!IsEnabled(logLevel)) return;
        lock (_lock) _lines.Add((logLevel, $"{formatter(state, exception)} {exception?.Message}\n{exception?.StackTrace}".TrimEnd()));
    }

    public void Dispose() { }

    private string[] Find(LogLevel least)
    {
        lock (_lock) return [.. _lines.Where(line => line.Level >= least).Select(static line => line.Text)];
    }
}
