namespace Quenvell.UI;

/// <summary>What one cycle of a producer brings, and how far the cycle is. A press tells more about the resource.</summary>
public sealed class ProductionRow : SceneComponent
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _progress = null!;

    private TimeManager _timeManager = null!;
    private (string Uid, CompletedActionTypeEnum Kind) _cycle;

    /// <summary>The cycle is over.</summary>
    public event Action? Completed;

    public void Init(TimeManager timeManager) => _timeManager = timeManager;

    public void Show(ResourceTypeEnum resource, double amount, string producerUid, CompletedActionTypeEnum cycle)
    {
        Object.Get<IconTextBox>()!.Show(resource, NumberUtils.ToShortScale(amount));
        _nameText.Text = resource.ToString();
        _cycle = (producerUid, cycle);
        _timeText.Show(producerUid, cycle);
        Updated();
    }

    protected override void Created() => _timeText.Ended += () => Completed?.Invoke();

    protected override void Updated() => _progress.Value = (float)Math.Max(0, _timeManager.RequestCurrentDurationRatio(_cycle.Uid, _cycle.Kind));
}
