namespace Quenvell.UI;

/// <summary>What one cycle of a producer brings, and how far the cycle is. A press tells more about the resource.</summary>
public sealed class ProductionRow : SceneComponent
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _progress = null!;

    private Func<double> _secondsLeft = static () => 0;
    private double _cycleSeconds;

    /// <summary>The cycle is over.</summary>
    public event Action? Completed;

    public void Show(ResourceTypeEnum resource, double amount, double cycleSeconds, Func<double> secondsLeft)
    {
        Object.Get<IconTextBox>()!.Show(resource, NumberUtils.ToShortScale(amount));
        _nameText.Text = StringUtils.ToReadableFormatWithSpaces(resource.ToString());
        (_cycleSeconds, _secondsLeft) = (cycleSeconds, secondsLeft);
        _timeText.Show(secondsLeft);
        Updated();
    }

    protected override void Created() => _timeText.Ended += () => Completed?.Invoke();

    protected override void Updated() => _progress.Value = _cycleSeconds > 0 ? (float)(1 - _secondsLeft() / _cycleSeconds) : 0;
}
