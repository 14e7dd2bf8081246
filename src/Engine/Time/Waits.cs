using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// Creates the game's waits. It is also the synchronization context that returns all continuations to the main thread. Game code must only run inside
/// <see cref="Enter"/>, so that it continues in a tick after any await.
/// </summary>
public sealed class Waits(GameTime time, ILogger<Waits> logger) : SynchronizationContext
{
    // Ticks are inexact fractions of a second. Without this margin, a wait of one second could take 61 ticks.
    private const double Margin = 1e-6;

    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();
    private List<WaitEntry> _entries = [];
    private List<WaitEntry> _due = [];
    private List<WaitEntry> _atEnd = [];
    private List<WaitEntry> _ending = [];

    public int Count => _entries.Count + _atEnd.Count;

    public Wait NextTick(Lifetime owner) => new(this, WaitKind.Tick, 0, null, owner);

    public Wait EndOfTick(Lifetime owner) => new(this, WaitKind.EndOfTick, 0, null, owner);

    /// <summary>Waits for a number of game seconds, which don't pass during a pause.</summary>
    public Wait Seconds(double seconds, Lifetime owner) =>
        new(this, WaitKind.GameTime, time.ScaledTicks + seconds * GameTime.TicksPerSecond - Margin, null, owner);

    /// <summary>Waits for a time that is counted in ticks, whatever the speed of the game time.</summary>
    public Wait Milliseconds(double milliseconds, Lifetime owner) =>
        new(this, WaitKind.RealTime, time.Tick + milliseconds / 1000 * GameTime.TicksPerSecond - Margin, null, owner);

    /// <summary>Waits until the condition is true. It is checked once per tick.</summary>
    public Wait Until(Func<bool> condition, Lifetime owner) => new(this, WaitKind.Tick, 0, condition, owner);

    /// <summary>Starts a routine that nobody awaits. Its errors are logged. If its owner ends, the routine ends without a message.</summary>
    public async void Start(Func<Task> routine)
    {
        try
        {
            await routine();
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "A routine failed.");
        }
    }

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state) =>
        throw new NotSupportedException("Nothing may wait for the main thread.");

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Makes this the current synchronization context until the result is disposed.</summary>
    public Scope Enter()
    {
        var before = Current;
        SetSynchronizationContext(this);
        return new Scope(before);
    }

    public readonly struct Scope(SynchronizationContext? before) : IDisposable
    {
        public void Dispose() => SetSynchronizationContext(before);
    }

    internal void Add(in WaitEntry entry) => (entry.Kind == WaitKind.EndOfTick ? _atEnd : _entries).Add(entry);

    internal void Tick()
    {
        // Routines that wait again after they have continued must only continue in a later tick.
        (_entries, _due) = (_due, _entries);
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_due))
        {
            if (!entry.Owner.Ended && !IsDue(entry)) _entries.Add(entry);
            else Run(static next => ((Action)next!)(), entry.Continuation);
        }

        _due.Clear();
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out var posted); count--) Run(posted.Callback, posted.State);
    }

    internal void EndTick()
    {
        (_atEnd, _ending) = (_ending, _atEnd);
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(_ending)) Run(static next => ((Action)next!)(), entry.Continuation);
        _ending.Clear();
    }

    private bool IsDue(in WaitEntry entry) => entry.Kind switch
    {
        WaitKind.GameTime => time.ScaledTicks >= entry.Due,
        WaitKind.RealTime => time.Tick >= entry.Due,
        _ => Holds(entry.Condition),
    };

    private bool Holds(Func<bool>? condition)
    {
        if (condition is null) return true;
        try
        {
            return condition();
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "The condition of a wait failed; the wait goes on.");
            return false;
        }
    }

    private void Run(SendOrPostCallback callback, object? state)
    {
        try
        {
            callback(state);
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "A continuation failed.");
        }
    }
}
