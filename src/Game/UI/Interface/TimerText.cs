using System.Globalization;

namespace Quenvell.UI;

/// <summary>Counts down in its label.</summary>
public sealed class TimerText : SceneComponent
{
    /// <summary>From so many seconds on it is worth knowing at what time of the day it is over.</summary>
    private const int LongWait = 3600;

    /// <summary>From so many on it takes the day as well.</summary>
    private const int Day = 24 * 3600;

    private TimeManager _timeManager = null!;
    private TimeProvider _clock = null!;
    private Func<double>? _secondsLeft;
    private int _shown;

    /// <summary>The time that was running is over.</summary>
    public event Action? Ended;

    /// <summary>"9s" in place of "00:00:09", for a short time in a small place.</summary>
    public bool IsShort { get; set; }

    /// <summary>Says of a long wait when it is over: "05:20:00 until 07:40".</summary>
    public bool TellsEnd { get; set; }

    public void Init(TimeManager timeManager, TimeProvider clock) => (_timeManager, _clock) = (timeManager, clock);

    /// <summary>Follows a timer. Without one, nothing is left.</summary>
    public void Show(string guid, CompletedActionTypeEnum kind) =>
        Show(() => _timeManager.RequestTimestampEnd(guid, kind) - _timeManager.GetDateTimeNowInSeconds);

    /// <summary>How long it will take, as it will run down.</summary>
    public void ShowLength(double seconds)
    {
        _secondsLeft = null;
        ((Label)Object).Text = TimeUtils.ToHoursMinutesSecondsColonSeparatedTime((int)Math.Ceiling(seconds));
    }

    public void Show(Func<double> secondsLeft)
    {
        (_secondsLeft, _shown) = (secondsLeft, -1);
        Updated();
    }

    protected override void Updated()
    {
        if (_secondsLeft is null) return;
        var left = (int)Math.Ceiling(Math.Max(0, _secondsLeft()));
        if (left == _shown) return;
        var isOver = left == 0 && _shown > 0;
        _shown = left;
        ((Label)Object).Text = IsShort ? TimeUtils.ToLength(left) : TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(left);
        if (TellsEnd) ((Label)Object).Text += TellEnd(_clock, left);
        if (isOver) Ended?.Invoke();
    }

    /// <summary>Nothing for a short wait.</summary>
    public static string TellEnd(TimeProvider clock, int secondsLeft)
    {
        if (secondsLeft < LongWait) return "";
        var end = clock.GetLocalNow().AddSeconds(secondsLeft);
        return $" <small>until {end.ToString(secondsLeft < Day ? "HH:mm" : "dddd HH:mm", CultureInfo.InvariantCulture)}</small>";
    }
}
