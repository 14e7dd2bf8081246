namespace Corvamere.Engine;

/// <summary>
/// Something that changes over game time, made by <see cref="Tweens"/> and playing from then on.
/// It ends without a word when its owner does.
/// </summary>
public abstract class Tween
{
    // Sixtieths of a second do not add up exactly; without the margin a one-second tween could take 61 ticks.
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

    /// <summary>Moving, or waiting for its delay to pass.</summary>
    public bool IsRunning => !_isOver && !IsHalted;

    /// <summary>What the tween acts on, for <see cref="Tweens.Stop"/>.</summary>
    public object? Target { get; private set; }

    /// <summary>Seconds with the delay.</summary>
    internal double Total => _swings ? double.PositiveInfinity : _delay + Length;

    /// <summary>Seconds that it moves.</summary>
    private protected abstract double Length { get; }

    private protected bool IsHalted => _isStopped || _owner.Ended;

    /// <summary>Quadratic out if not said otherwise; sequences as a whole are linear.</summary>
    public Tween Eased(Ease ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>Waits so many seconds before it starts.</summary>
    public Tween After(double seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Goes to and fro until it is stopped.</summary>
    public Tween Swinging()
    {
        _swings = true;
        return this;
    }

    /// <summary>Names what the tween acts on, so that it can be found and stopped by it.</summary>
    public Tween On(object target)
    {
        Target = target;
        return this;
    }

    /// <summary>Called at the end, but not when the tween is stopped.</summary>
    public Tween WhenDone(Action done)
    {
        _done += done;
        return this;
    }

    /// <summary>Leaves everything where it is.</summary>
    public void Stop() => _isStopped = true;

    internal void Advance(double seconds)
    {
        var at = _at + seconds;
        _isOver = at >= Total - Margin;
        Seek(at);
    }

    /// <summary>From now on a sequence moves it.</summary>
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

    /// <summary>Shows one moment of it, from 0 to 1 and sometimes a little beyond.</summary>
    private protected abstract void ShowPart(double part);
}
