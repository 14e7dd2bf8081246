namespace Quenvell.UI;

/// <summary>A transmission: a panel that shows how long it still takes. Whoever closes it before its end gets no reward.</summary>
public sealed class AdPlaceholderController : SceneComponent
{
    [Content] private readonly RingGauge _progress = null!;
    [Content] private readonly Label _timeText = null!;
    [Content] private readonly Button _stopButton = null!;

    private readonly TaskCompletionSource<bool> _end = new();

    [Service] private readonly TimeProvider _clock = null!;

    private double _seconds;
    private long _start;

    /// <summary>Returns true if the player has waited for the end.</summary>
    public Task<bool> Play(double seconds)
    {
        _seconds = seconds;
        _start = _clock.GetTimestamp();
        Updated();
        return _end.Task;
    }

    protected override void Created() => _stopButton.Clicked += () => _end.TrySetResult(false);

    /// <summary>The transmission uses the system clock, since game time is paused.</summary>
    protected override void Updated()
    {
        var left = _seconds - _clock.GetElapsedTime(_start).TotalSeconds;
        _progress.Value = (float)(1 - left / _seconds);
        _timeText.Text = $"{Math.Ceiling(Math.Max(0, left))}";
        if (left <= 0) _end.TrySetResult(true);
    }

    protected override void Destroyed() => _end.TrySetResult(false);
}
