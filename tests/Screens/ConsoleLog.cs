/*
 * Serves as factory and logger in one object, so all categories share the same output and the same
 * error count.
 */
namespace Quenvell.Screens;

/// <summary>Writes warnings and errors to the terminal, and counts the errors.</summary>
internal sealed class ConsoleLog : ILoggerFactory, ILogger
{
    public int Errors { get; private set; }

    public ILogger CreateLogger(string categoryName) => this;

    public void AddProvider(ILoggerProvider provider) => throw new NotSupportedException();

    public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

    public bool IsEnabled(LogLevel logLevel) => logLevel >= LogLevel.Warning;

    public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        // Callers may log without asking IsEnabled first, so the level is checked again here.
        if (!IsEnabled(logLevel)) return;
        // Critical ranks above Error and counts too; warnings are only written.
        if (logLevel >= LogLevel.Error) Errors++;
        Console.Error.WriteLine($"{logLevel}: {formatter(state, exception)} {exception}");
    }

    public void Dispose()
    {
    }
}
