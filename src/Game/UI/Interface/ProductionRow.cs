namespace Quenvell.UI;

/// <summary>What one cycle of a producer brings, and how far the cycle is. A press tells more about the resource.</summary>
public sealed class ProductionRow : SceneComponent
{
    [Content] private readonly Label _nameText = null!;
    [Content] private readonly TimerText _timeText = null!;
    [Content] private readonly Gauge _progress = null!;
    [Content] private readonly Label _waitText = null!;

    private TimeManager _timeManager = null!;
    private ResourcesMediator _wallet = null!;
    private (string Uid, CompletedActionTypeEnum Kind) _cycle;
    private bool _isWaiting;

    /// <summary>What the next cycle takes from the wallet. A row that waits says what of it is missing.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, int> Cost { get; set; } = new Dictionary<ResourceTypeEnum, int>();

    /// <summary>The cycle is over.</summary>
    public Action? Completed { get; set; }

    public void Init(TimeManager timeManager, ResourcesMediator wallet) => (_timeManager, _wallet) = (timeManager, wallet);

    public void Show(ResourceTypeEnum resource, double amount, string producerUid, CompletedActionTypeEnum cycle)
    {
        Object.Get<IconTextBox>()!.Show(resource, NumberUtils.ToShortScale(amount));
        _nameText.Text = ResourceNames.Of(resource);
        _cycle = (producerUid, cycle);
        _timeText.Show(producerUid, cycle);
        _isWaiting = false;
        Updated();
    }

    protected override void Created() => _timeText.Ended += () => Completed?.Invoke();

    /// <summary>Without a timer it waits until its next cycle can be paid.</summary>
    protected override void Updated()
    {
        var progress = (float)_timeManager.RequestCurrentDurationRatio(_cycle.Uid, _cycle.Kind);
        _progress.Value = Math.Max(0, progress);
        if (progress < 0 && !_isWaiting) _waitText.Text = FindMissing();
        _isWaiting = progress < 0;
        (_waitText.Active, _progress.Active) = (_isWaiting, !_isWaiting);
        ((Widget)_timeText.Object).Alpha = _isWaiting ? 0 : 1;
    }

    private string FindMissing()
    {
        foreach (var (resource, amount) in Cost)
        {
            if (!_wallet.CheckIfPlayerHasRequiredResource(resource, amount)) return $"waits for {NumberUtils.ToShortScale(amount)} {ResourceNames.Of(resource)}";
        }

        return "waits";
    }
}
