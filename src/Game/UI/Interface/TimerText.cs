using System.Globalization;

namespace Quenvell.UI;

/// <summary>Shows a countdown in its label.</summary>
public sealed class TimerText : WidgetComponent<Label>
{
    /// <summary>Seconds from which the time of day at the end is worth showing.</summary>
    private const int LongWait = 3600;

    /// <summary>Seconds from which the day of the week is shown as well.</summary>
    private const int Day = 24 * 3600;

    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly TimeProvider _clock = null!;

    private Func<double>? _secondsLeft;
    private int _shown;

    /// <summary>Whether the text is "9s" instead of "00:00:09", for short times in small places.</summary>
    public bool IsShort { get; set; }

    /// <summary>Whether the text says when a long countdown ends, as in "05:20:00 until 07:40".</summary>
    public bool TellsEnd { get; set; }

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
        Widget.Text = IsShort ? TimeUtils.ToLength(left) : TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(left);
        if (TellsEnd) Widget.Text += TellEnd(_clock, left);
    }

    /// <summary>Returns when the countdown ends, or an empty text for a short one.</summary>
    public static string TellEnd(TimeProvider clock, int secondsLeft)
    {
        if (secondsLeft < LongWait) return "";
        var end = clock.GetLocalNow().AddSeconds(secondsLeft);
        return $" <small>until {end.ToString(secondsLeft < Day ? "HH:mm" : "dddd HH:mm", CultureInfo.InvariantCulture)}</small>";
    }
}
