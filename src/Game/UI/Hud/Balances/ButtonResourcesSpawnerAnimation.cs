namespace Quenvell.UI;

/// <summary>On the button of all resources: shows gains of resources that have no balance of their own in the HUD.</summary>
public sealed class ButtonResourcesSpawnerAnimation : WidgetComponent
{
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly HudBalances _hudBalances = null!;
    [Service] private readonly FloatingTexts _floatingTexts = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly FeatureScenes _scenes = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly Dictionary<ResourceTypeEnum, double> _balances = [];
    private double _gained;
    private ResourceTypeEnum _kind;

    protected override void Created()
    {
        foreach (var (resource, balance) in _wallet.GetPlayerResources()) _balances[resource] = balance;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
    }

    /// <summary>Gains from before the button was visible are old news.</summary>
    protected override void Enabled() => _gained = 0;

    /// <summary>
    /// Gains that arrive in the same tick are shown as one text. If they are all of one kind, the text has its icon, otherwise that of the button. Nothing is
    /// shown over another scene, since the player would take the income for what a capsule holds.
    /// </summary>
    protected override void Updated()
    {
        if (_gained >= 1 && !_scenes.AreShown)
        {
            _floatingTexts.Show(
                "+" + NumberUtils.ToShortScale(_gained), Widget, TextResourcesView.GainDelay,
                _kind == ResourceTypeEnum.None ? null : _assets.GetIcon(_kind));
        }

        _gained = 0;
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        var balance = _hudBalances.Shown(signal);
        var gain = balance - _balances.GetValueOrDefault(signal.ResourceType);
        _balances[signal.ResourceType] = balance;
        if (gain <= 0 || _hudBalances.Shows(signal.ResourceType)) return;
        _kind = _gained == 0 ? signal.ResourceType : ResourceTypeEnum.None;
        _gained += gain;
    }
}
