/*
 * Awaiting this struct suspends the routine even if the wait is already due, since IsCompleted is
 * false. UnsafeOnCompleted then files a WaitEntry with Waits, which runs the continuation from its
 * tick methods, and GetResult decides whether the routine goes on.
 */
using System.Runtime.CompilerServices;

namespace Corvamere.Engine;

/// <summary>A wait on the game's clock, for use with await. Throws an <see cref="OperationCanceledException"/> if its owner has ended.</summary>
public readonly struct Wait : ICriticalNotifyCompletion
{
    private readonly Waits _waits;
    private readonly WaitKind _kind;
    /// <summary>
    /// Compared with scaled ticks for GameTime and with plain ticks for RealTime; the other kinds
    /// ignore it.
    /// </summary>
    private readonly double _due;
    private readonly Func<bool>? _condition;
    private readonly Lifetime _owner;

    internal Wait(Waits waits, WaitKind kind, double due, Func<bool>? condition, Lifetime owner) =>
        (_waits, _kind, _due, _condition, _owner) = (waits, kind, due, condition, owner);

    public bool IsCompleted => false;

    public Wait GetAwaiter() => this;

    public void GetResult()
    {
        // Waits continues the entries of ended owners too, so this throw is what unwinds their
        // routines.
        if (_owner.Ended) throw new OperationCanceledException();
    }

    public void OnCompleted(Action continuation) => UnsafeOnCompleted(continuation);

    public void UnsafeOnCompleted(Action continuation) => _waits.Add(new WaitEntry(_kind, _due, _condition, _owner, continuation));
}

internal enum WaitKind : byte
{
    Tick,
    EndOfTick,
    GameTime,
    RealTime,
}

internal readonly record struct WaitEntry(WaitKind Kind, double Due, Func<bool>? Condition, Lifetime Owner, Action Continuation);
