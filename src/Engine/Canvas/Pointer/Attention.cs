namespace Corvamere.Engine;

/// <summary>
/// Follows what the player sees under the pointer. If something else has come there a moment ago, a press is still meant for what was there before.
/// </summary>
internal sealed class Attention(Canvases canvases)
{
    /// <summary>Distance in pixels within which a hand that wants to rest moves the pointer.</summary>
    public const float Slip = 10;

    /// <summary>The player needs this many ticks to notice a change. If they press again meanwhile, they need as many after that press.</summary>
    private const int NoticeTicks = GameTime.TicksPerSecond * 3 / 10;

    /// <summary>
    /// After this many ticks, even somebody who presses again and again has noticed another widget. They may not notice that the same button does something
    /// else, for example that the next level costs more.
    /// </summary>
    private const int LongestNoticeTicks = GameTime.TicksPerSecond;

    private readonly HitSearch _search = new(canvases);
    private (Widget? Widget, object? Purpose) _seen;
    private Vector2 _seenAt;
    private Widget? _scrolled;
    private Vector2 _changedAt;
    private bool _isSameWidget;
    private int _ticksSinceChange = NoticeTicks;
    private int _ticksSinceMissedPress = NoticeTicks;

    /// <summary>The widget that a press would reach, or null.</summary>
    public Widget? Seen => _seen.Widget;

    /// <summary>What a press on the widget would do.</summary>
    public static object? PurposeOf(Widget? widget) => (widget as Button)?.Purpose;

    public void BeginTick()
    {
        _ticksSinceChange++;
        _ticksSinceMissedPress++;
    }

    /// <summary>Notices if something else has come under the pointer. Where the pointer has moved or the player scrolls, that is no change.</summary>
    public void Look(Vector2 pointer)
    {
        var hits = _search.At(_seenAt);
        var now = Find(hits);
        if (!now.Equals(_seen) && (_scrolled is null || HitSearch.Nearest(hits, widget => widget == _scrolled) is null))
            (_changedAt, _ticksSinceChange, _isSameWidget) = (_seenAt, 0, now.Widget == _seen.Widget);
        if (pointer != _seenAt) now = Find(hits = _search.At(pointer));
        (_seenAt, _seen, _scrolled) = (pointer, now, HitSearch.Nearest(hits, static widget => widget.IsScrolledByPlayer));
    }

    /// <summary>Returns whether a press is meant for something that is gone.</summary>
    public bool Misses(Vector2 pointer)
    {
        var isUnnoticed = Math.Min(_ticksSinceChange, _ticksSinceMissedPress) < NoticeTicks && (_isSameWidget || _ticksSinceChange < LongestNoticeTicks);
        if (!isUnnoticed || Vector2.Distance(pointer, _changedAt) > Slip) return false;
        _ticksSinceMissedPress = 0;
        return true;
    }

    private static (Widget? Widget, object? Purpose) Find(IReadOnlyList<Widget> hits)
    {
        var widget = HitSearch.Nearest(hits, static widget => widget.TakesPresses);
        return (widget, PurposeOf(widget));
    }
}
