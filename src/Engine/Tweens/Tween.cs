namespace Corvamere.Engine;

/// <summary>
/// Something that changes over game time, made by <see cref="Tweens"/> and playing from then on.
/// It can be stopped, played backwards and played again; it ends without a word when its owner does.
/// </summary>
public abstract class Tween
{
    // Sixtieths of a second do not add up exactly; without the margin a one-second tween could take 61 ticks.
    protected const double Margin = 1e-6;

    private readonly Tweens _tweens;
    private readonly Lifetime _owner;
    private Ease _ease;
    private double _delay;
    private double _passes = 1;
    private TweenLoop _loop;
    private Action? _done;
    private double _at;
    private double _pass;
    private int _direction;
    private bool _stopped;

    private protected Tween(Tweens tweens, Lifetime owner, Ease ease) => (_tweens, _owner, _ease) = (tweens, owner, ease);

    /// <summary>Moving, or waiting for its delay to pass.</summary>
    public bool IsRunning => _direction != 0 && !_owner.Ended;

    /// <summary>What the tween acts on, for <see cref="Tweens.Stop"/>.</summary>
    public object? Target { get; private set; }

    internal bool IsListed { get; set; }

    /// <summary>Seconds with the delay and all passes.</summary>
    internal double Total => _delay + _passes * Length;

    /// <summary>Seconds of one pass.</summary>
    private protected abstract double Length { get; }

    private protected bool IsHalted => _stopped || _owner.Ended;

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

    /// <summary>Plays so many times, or for ever.</summary>
    public Tween Looped(TweenLoop loop, int times = 0)
    {
        (_loop, _passes) = (loop, times > 0 ? times : double.PositiveInfinity);
        if (Length <= 0) throw new InvalidOperationException("Only what takes time can be looped.");
        return this;
    }

    /// <summary>Names what the tween acts on, so that it can be found and stopped by it.</summary>
    public Tween On(object target)
    {
        Target = target;
        return this;
    }

    /// <summary>Called at the end, but not when the tween is stopped or goes backwards.</summary>
    public Tween WhenDone(Action done)
    {
        _done += done;
        return this;
    }

    /// <summary>Goes on from where it is; a finished one starts again.</summary>
    public void Play()
    {
        if (_at >= Total) Rewind();
        Start();
    }

    /// <summary>Returns from where it is to the start.</summary>
    public void PlayBackwards()
    {
        Fold();
        Move(-1);
    }

    /// <summary>Leaves everything where it is.</summary>
    public Tween Stop()
    {
        (_direction, _stopped) = (0, true);
        return this;
    }

    /// <summary>Puts everything back to the start and stops.</summary>
    public void Rewind()
    {
        Stop();
        Fold();
        Seek(0, forward: false);
    }

    internal void Start() => Move(1);

    internal void Advance(double seconds)
    {
        var at = _at + seconds * _direction;
        var forward = _direction > 0;
        if (forward ? at >= Total - Margin : at <= Margin) _direction = 0;
        Seek(at, forward);
    }

    /// <summary>From now on a sequence moves it.</summary>
    internal void Hand()
    {
        (_direction, _stopped) = (0, false);
        Fold();
    }

    internal void Seek(double at, bool forward)
    {
        var (before, total) = (_at, Total);
        _at = at >= total - Margin ? total : Math.Max(0, at);
        if (Math.Max(before, _at) < _delay) return;
        var passed = Length > 0 ? Math.Max(0, _at - _delay) / Length : forward ? 1 : 0;
        var pass = Math.Min(Math.Floor(passed), _passes - 1);
        if (pass > _pass && forward) Turn();
        _pass = pass;
        Show(passed - pass, forward);
        if (forward && _at >= total && !IsHalted) _done?.Invoke();
    }

    /// <summary>Shows one moment of one pass, from 0 to 1 and sometimes a little beyond.</summary>
    private protected abstract void ShowPart(double part, bool forward);

    private void Show(double part, bool forward)
    {
        var isReturning = _loop == TweenLoop.PingPong && _pass % 2 == 1;
        if (isReturning) part = 1 - part;
        ShowPart(_ease == Ease.Linear ? part : _ease.At((float)part), forward != isReturning);
    }

    /// <summary>Brings a pass to its end before the next one starts.</summary>
    private void Turn()
    {
        Show(1, forward: true);
        if (_loop == TweenLoop.Restart) ShowPart(0, forward: false);
    }

    /// <summary>Forgets the passes that are over, so that the way back is short.</summary>
    private void Fold()
    {
        if (_pass == 0) return;
        var part = (_at - _delay) / Length - _pass;
        if (_loop == TweenLoop.PingPong && _pass % 2 == 1) part = 1 - part;
        (_at, _pass) = (_delay + part * Length, 0);
    }

    private void Move(int direction)
    {
        (_direction, _stopped) = (direction, false);
        _tweens.Add(this);
    }
}
