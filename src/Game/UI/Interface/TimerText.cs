namespace Quenvell.UI;

/// <summary>Shows a countdown in its label.</summary>
public sealed class TimerText : WidgetComponent<Label>
{
    [Service] private readonly TimeManager _timers = null!;

    private Func<double>? _secondsLeft;
    private int _shown;

    /// <summary>Whether the text is "9s" instead of "00:00:09", for short times in small places.</summary>
    public bool IsShort { get; set; }

    /// <summary>Shows the remaining time of a timer, or zero if there is none.</summary>
    public void Show(string guid, CompletedActionTypeEnum kind) => Show(() => _timers.SecondsLeft(guid, kind));

    /// <summary>Shows a duration that isn't running yet.</summary>
    public void ShowLength(double seconds)
    {
        _secondsLeft = null;
        Widget.Text = TimeUtils.ToHoursMinutesSecondsColonSeparatedTime((int)Math.Ceiling(seconds));
    }

    public void Show(Func<double> secondsLeft)
    {
        _secondsLeft = secondsLeft;
        _shown = -1;
        Updated();
    }

    protected override void Updated()
    {
        if (_secondsLeft is null) return;
        var left = (int)Math.Ceiling(Math.Max(0, _secondsLeft()));
        if (left == _shown) return;
        _shown = left;
        Widget.Text = IsShort ? TimeUtils.ToShortFormattedTime(left).TrimEnd() : TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(left);
    }
}
