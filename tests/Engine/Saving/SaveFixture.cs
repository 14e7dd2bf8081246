/*
 * Joins files in memory, a clock that moves only when told and a log that keeps error messages.
 * Each Start opens a new store on the same three, which acts as a restart of the game.
 */
using Microsoft.Extensions.Time.Testing;

namespace Corvamere.Engine.Tests;

/// <summary>Save files in memory, on which a game can be started repeatedly.</summary>
internal sealed class SaveFixture : ILogger<SaveStore>
{
    public MemoryFiles Files { get; set; } = new();
    public FakeTimeProvider Time { get; } = new();
    public List<string> Errors { get; } = [];

    public SaveStore Start(SaveSettings? settings = null) => new(Files, settings ?? new SaveSettings(), Time, this);

    /// <summary>
    /// Throws for a missing key, so that it cannot pass for a default value.
    /// </summary>
    public static T Get<T>(SaveStore store, string file, string key) =>
        store.TryGet(file, key, typeof(T), out var value) ? (T)value! : throw new KeyNotFoundException(key);

    public IDisposable? BeginScope<TState>(TState state) where TState : notnull => null;

    public bool IsEnabled(LogLevel logLevel) => true;

    public void Log<TState>(LogLevel logLevel, EventId eventId, TState state, Exception? exception, Func<TState, Exception?, string> formatter)
    {
        if (logLevel >= LogLevel.Error) Errors.Add(formatter(state, exception));
    }
}
