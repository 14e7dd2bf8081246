namespace Corvamere.Engine;

/// <summary>Tweens, pauses and calls that run one after another or at the same time. The sequence is itself a tween.</summary>
public sealed class TweenSequence : Tween
{
    private readonly List<Item> _items = [];
    private double _length;
    private double _lastStart;

    // Before the start, so that items at time 0 still run.
    private double _shown = -1;

    internal TweenSequence(Lifetime owner) : base(owner, Ease.Linear)
    {
    }

    private protected override double Length => _length;

    /// <summary>Adds a tween that starts when everything before it has ended.</summary>
    public TweenSequence Append(Tween tween) => Insert(_length, tween);

    /// <summary>Adds a tween that starts together with the last item.</summary>
    public TweenSequence Beside(Tween tween) => Insert(_lastStart, tween);

    /// <summary>Adds a pause, in seconds.</summary>
    public TweenSequence Wait(double seconds)
    {
        _lastStart = _length;
        _length += seconds;
        return this;
    }

    /// <summary>Adds a callback for the moment when everything before it has ended.</summary>
    public TweenSequence Call(Action action)
    {
        _lastStart = _length;
        _items.Add(new Item(_length, _length, null, action));
        return this;
    }

    private protected override void ShowPart(double part)
    {
        var from = _shown;
        var to = part * _length;
        _shown = to;
        for (var i = 0; i < _items.Count && !IsHalted; i++)
        {
            var item = _items[i];
            if (item.Start > to + Margin || item.End <= from + Margin) continue;
            item.Tween?.Seek(to - item.Start);
            item.Call?.Invoke();
        }
    }

    private TweenSequence Insert(double start, Tween tween)
    {
        if (double.IsInfinity(tween.Total)) throw new InvalidOperationException("What goes on for ever has no place in a sequence.");
        tween.Hand();
        _items.Add(new Item(start, start + tween.Total, tween, null));
        _lastStart = start;
        _length = Math.Max(_length, start + tween.Total);
        return this;
    }

    private readonly record struct Item(double Start, double End, Tween? Tween, Action? Call);
}
