/*
 * Serves as both the logger factory and the single logger it hands out, so entries of all
 * categories land in one list.
 */
namespace Quenvell.Tests;

/// <summary>Keeps what was logged, so that a test can expect it or expect silence.</summary>
public sealed class RecordedLog : ILoggerFactory, ILogger
{
    public List<string> Warnings { get; } = [];

    public void AddProvider(ILoggerProvider provider) { }

    public ILogger CreateLogger(string categoryName) => this;

    public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

    public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Warning;

    public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        // The level is checked again because a caller may log without asking IsEnabled. Without an
        // exception, TrimEnd removes the space left after the text.
        if (IsEnabled(logLevel)) Warnings.Add($"{formatter(state, exception)} {exception?.Message}".TrimEnd());
    }

    public void Dispose() { }
}
