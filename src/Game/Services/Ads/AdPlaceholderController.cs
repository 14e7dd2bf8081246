namespace Quenvell.UI;

/// <summary>Something to watch for a few seconds. Whoever closes it before its end has not seen it.</summary>
public sealed class AdPlaceholderController : SceneComponent
{
    [Content] private readonly Label _message = null!;
    [Content] private readonly Label _timeText = null!;
    [Content] private readonly RingGauge _progress = null!;
    [Content] private readonly Button _closeButton = null!;

    private readonly TaskCompletionSource<bool> _end = new();

    private LoadingScreenTips _tips = null!;
    private SeededRandom _random = null!;
    private double _ticks;
    private int _tick;

    public void Init(LoadingScreenTips tips, SeededRandom random) => (_tips, _random) = (tips, random);

    /// <summary>True once all of it was watched.</summary>
    public Task<bool> Play(double seconds)
    {
        _ticks = seconds * GameTime.TicksPerSecond;
        ShowTime();
        return _end.Task;
    }

    protected override void Created()
    {
        _message.Text = _random.Pick(_tips.Tips).Tip;
        _closeButton.Clicked += () => _end.TrySetResult(false);
    }

    /// <summary>Counts ticks, since game time rests.</summary>
    protected override void Updated()
    {
        _tick++;
        ShowTime();
        if (_tick >= _ticks) _end.TrySetResult(true);
    }

    protected override void Destroyed() => _end.TrySetResult(false);

    private void ShowTime()
    {
        _progress.Value = (float)(_tick / _ticks);
        _timeText.Text = $"{Math.Ceiling(Math.Max(0, _ticks - _tick) / GameTime.TicksPerSecond)}";
    }
}
