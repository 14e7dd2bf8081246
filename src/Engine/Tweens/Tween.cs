namespace Corvamere.Engine;

/// <summary>
/// A value that changes over game time. Tweens are created by <see cref="Tweens"/>, start at once, and end without a message when their owner ends.
/// </summary>
public abstract class Tween
{
    // Ticks are inexact fractions of a second. Without this margin, a tween of one second could take 61 ticks.
    protected const double Margin = 1e-6;

    private readonly Lifetime _owner;
    private Ease _ease;
    private double _delay;
    private bool _swings;
    private Action? _done;
    private double _at;
    private bool _isOver;
    private bool _isStopped;

    private protected Tween(Lifetime owner, Ease ease) => (_owner, _ease) = (owner, ease);

    /// <summary>Whether the tween is moving or waiting for its delay.</summary>
    public bool IsRunning => !_isOver && !IsHalted;

    /// <summary>The object that the tween changes, for <see cref="Tweens.Stop"/>.</summary>
    public object? Target { get; private set; }

    /// <summary>Duration in seconds, including the delay.</summary>
    internal double Total => _swings ? double.PositiveInfinity : _delay + Length;

    /// <summary>Duration of the movement in seconds.</summary>
    private protected abstract double Length { get; }

    private protected bool IsHalted => _isStopped || _owner.Ended;

    /// <summary>Sets the easing. The default is <see cref="Ease.QuadOut"/>, and linear for sequences.</summary>
    public Tween Eased(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>Delays the start by this number of seconds.</summary>
    public Tween After(double seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Moves back and forth until the tween is stopped.</summary>
    public Tween Swinging()
    {
        _swings = true;
        return this;
    }

    /// <summary>Names the object that the tween changes, so that <see cref="Tweens.Stop"/> finds the tween.</summary>
    public Tween On(object target)
    {
        Target = target;
        return this;
    }

    /// <summary>Adds a callback for the end of the tween. It isn't called if the tween is stopped.</summary>
    public Tween WhenDone(Action done)
    {
        _done += done;
        return this;
    }

    /// <summary>Ends the tween and leaves its value as it is.</summary>
    public void Stop() => _isStopped = true;

    internal void Advance(double seconds)
    {
        var at = _at + seconds;
        _isOver = at >= Total - Margin;
        Seek(at);
    }

    /// <summary>Called when the tween becomes part of a sequence, which moves it from then on.</summary>
    internal void Hand() => _isOver = true;

    internal void Seek(double at)
    {
        _at = at >= Total - Margin ? Total : at;
        if (_at < _delay) return;
        var part = Length > 0 ? (_at - _delay) / Length : 1;
        if (_swings && (part %= 2) > 1) part = 2 - part;
        ShowPart(_ease == Ease.Linear ? part : _ease.At((float)part));
        if (_at >= Total && !IsHalted) _done?.Invoke();
    }

    /// <summary>Shows one moment of the tween, from 0 to 1. Some easings go slightly beyond this range.</summary>
    private protected abstract void ShowPart(double part);
}
