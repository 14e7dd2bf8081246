namespace Quenvell.UI;

/// <summary>Counts down in its label, and says when nothing is left.</summary>
public sealed class TimerText : SceneComponent
{
    private Func<double>? _secondsLeft;
    private int _shown = -1;

    /// <summary>The time shown has run out.</summary>
    public event Action? Ended;

    /// <summary>"02:30:00" in place of "2h 30m".</summary>
    public bool HasColons { get; set; }

    /// <summary>What the time left is asked from. Below zero means that no time is running.</summary>
    public void Show(Func<double> secondsLeft)
    {
        (_secondsLeft, _shown) = (secondsLeft, -1);
        Updated();
    }

    public void Stop() => _secondsLeft = null;

    protected override void Updated()
    {
        if (_secondsLeft is null) return;
        var left = (int)Math.Ceiling(Math.Max(0, _secondsLeft()));
        if (left == _shown) return;
        _shown = left;
        ((Label)Object).Text = HasColons ? TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(left) : left == 0 ? "0s" : TimeUtils.ToShortFormattedTime(left).TrimEnd();
        if (left > 0) return;
        Stop();
        Ended?.Invoke();
    }
}
