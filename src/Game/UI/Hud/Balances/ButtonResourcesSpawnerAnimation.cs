namespace Quenvell.UI;

/// <summary>
/// On the button of all resources: shows gains of resources that have no balance of their own in the HUD. After a reward, the button tells for a while how much
/// the player has of it.
/// </summary>
public sealed class ButtonResourcesSpawnerAnimation : WidgetComponent
{
    /// <summary>If more kinds come at once, only their sum is shown.</summary>
    private const int MostKinds = 2;

    private const double SecondsToRead = 4;

    [Content] private readonly Widget _name = null!;
    [Content] private readonly Widget _total = null!;
    [Content] private readonly ResourceIcon _totalIcon = null!;
    [Content] private readonly Label _totalText = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly HudBalances _hudBalances = null!;
    [Service] private readonly FloatingTexts _floatingTexts = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly FeatureScenes _scenes = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly Dictionary<ResourceTypeEnum, double> _balances = [];
    private readonly List<(ResourceTypeEnum Kind, double Amount)> _gains = [];
    private readonly Queue<ResourceTypeEnum> _rewards = [];
    private double _toldUntil;

    protected override void Created()
    {
        foreach (var (resource, balance) in _wallet.GetPlayerResources()) _balances[resource] = balance;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
        _signalBus.Subscribe<UIFXPlayRewardSignal>(OnReward, Object.Lifetime);
    }

    /// <summary>Gains from before the button was visible are old news.</summary>
    protected override void Enabled() => _gains.Clear();

    /// <summary>Nothing is shown over another scene, since the player would take the income for what a capsule holds.</summary>
    protected override void Updated()
    {
        if (!_scenes.AreShown) ShowGains();
        _gains.Clear();
        if (_time.Elapsed >= _toldUntil) TellNext();
    }

    private void ShowGains()
    {
        if (_gains.Count <= MostKinds) foreach (var (kind, amount) in _gains) Show(amount, _assets.GetIcon(kind));
        else Show(_gains.Sum(static gain => gain.Amount), null);
    }

    private void Show(double gain, Sprite? icon)
    {
        if (gain >= 1) _floatingTexts.Show("+" + NumberUtils.ToShortScale(gain), Widget, TextResourcesView.GainDelay, icon);
    }

    private void TellNext()
    {
        var isTold = _rewards.TryDequeue(out var resource);
        (_name.Active, _total.Active) = (!isTold, isTold);
        if (!isTold) return;
        _totalIcon.Resource = resource;
        _totalText.Text = NumberUtils.ToShortScale(_wallet.ReturnResourceValue(resource));
        _toldUntil = _time.Elapsed + SecondsToRead;
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        var balance = _hudBalances.Shown(signal);
        var gain = balance - _balances.GetValueOrDefault(signal.ResourceType);
        _balances[signal.ResourceType] = balance;
        if (gain > 0 && !_hudBalances.Shows(signal.ResourceType)) _gains.Add((signal.ResourceType, gain));
    }

    private void OnReward(UIFXPlayRewardSignal signal)
    {
        if (signal.Receiver is not null) return;
        var resources = signal.Resources.Where(resource => _hudBalances.FindOrAll(resource) == Widget).Except(_rewards).ToList();
        if (resources.Count <= MostKinds) resources.ForEach(_rewards.Enqueue);
    }
}
