namespace Corvamere.Engine;

/// <summary>Tweens, pauses and calls one after another or side by side. As a whole it is a tween itself.</summary>
public sealed class TweenSequence : Tween
{
    private readonly List<Item> _items = [];
    private double _length;
    private double _lastStart;

    // Before the start, so that what happens at 0 is still to come.
    private double _shown = -1;

    internal TweenSequence(Lifetime owner) : base(owner, Ease.Linear)
    {
    }

    private protected override double Length => _length;

    /// <summary>Starts when all before it has ended.</summary>
    public TweenSequence Append(Tween tween) => Insert(_length, tween);

    /// <summary>Starts together with what was added last.</summary>
    public TweenSequence Beside(Tween tween) => Insert(_lastStart, tween);

    /// <summary>Nothing happens for so many seconds.</summary>
    public TweenSequence Wait(double seconds)
    {
        _lastStart = _length;
        _length += seconds;
        return this;
    }

    /// <summary>Called when all before it has ended.</summary>
    public TweenSequence Call(Action action)
    {
        _lastStart = _length;
        _items.Add(new Item(_length, _length, null, action));
        return this;
    }

    private protected override void ShowPart(double part)
    {
        var (from, to) = (_shown, part * _length);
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
