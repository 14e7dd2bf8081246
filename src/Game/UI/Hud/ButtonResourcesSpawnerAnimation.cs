/*
 * Sums gains from balance signals and shows them as one text per update. Init must come before
 * Created, which reads the starting balances and subscribes; OnBalance then adds to the sum that
 * Updated shows and clears.
 */
namespace Quenvell.UI;

/// <summary>For the button of all resources: lets rise what the wallet gains of those that have no balance of their own on the screen.</summary>
public sealed class ButtonResourcesSpawnerAnimation : SceneComponent
{
    private readonly Dictionary<ResourceTypeEnum, double> _balances = [];
    private ResourcesMediator _resourcesMediator = null!;
    private HudBalances _hudBalances = null!;
    private FloatingTexts _floatingTexts = null!;
    private SignalBus _signalBus = null!;
    private double _gained;

    public void Init(ResourcesMediator resourcesMediator, HudBalances hudBalances, FloatingTexts floatingTexts, SignalBus signalBus) =>
        (_resourcesMediator, _hudBalances, _floatingTexts, _signalBus) = (resourcesMediator, hudBalances, floatingTexts, signalBus);

    protected override void Created()
    {
        // Without these, the first signal for a resource would count its whole balance as gain.
        foreach (var (resource, balance) in _resourcesMediator.GetPlayerResources() ?? []) _balances[resource] = balance;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
    }

    /// <summary>What came together rises together.</summary>
    protected override void Updated()
    {
        if (_gained >= 1) _floatingTexts.Show("+" + NumberUtils.ToShortScale(_gained), (Widget)Object);
        // Sums below 1 are dropped too: 0.6 in each of two updates shows nothing.
        _gained = 0;
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        var gain = signal.ResourceValue - _balances.GetValueOrDefault(signal.ResourceType);
        // Stored after losses too: from 100 to 70 to 90 gains 20.
        _balances[signal.ResourceType] = signal.ResourceValue;
        if (gain > 0 && _hudBalances.Find(signal.ResourceType) is null) _gained += gain;
    }
}
