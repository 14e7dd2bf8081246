namespace Quenvell.UI;

/// <summary>
/// Lets the button of the strongest booster ask by itself whether the player wants to use it, since their own flights then pay more than anything else. It
/// does so in the plasma: once after a report about an absence, when they have chosen a race from a list, and now and then when they lack more quarks than a
/// usual flight brings. After a report it waits while they can buy more storage, with which the race is worth more.
/// </summary>
internal sealed class RaceOffer : SceneComponent
{
    private const double SecondsToLook = 1;
    private const double SecondsBetween = 15 * TimeUtils.SecondsInMinute;

    [Service] private readonly PlayerAttention _attention = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly IdleBooster _booster = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private bool _isDue;
    private bool _comesAfterStorage;
    private double _busyAt;
    private double _askedAt = double.NegativeInfinity;

    private bool IsFree => _attention is { IsFree: true, HasOffer: false } && _views.CurrentLayerType == LayerTypeEnum.QGP && _boosters.Running is null;

    protected override void Created()
    {
        _signalBus.Subscribe<OpenOfflineRewardsWindowSignal>(OnReport, Object.Lifetime);
        _signalBus.Subscribe<RaceSignal>(() => (_isDue, _comesAfterStorage) = (true, false), Object.Lifetime);
        _signalBus.Subscribe<ShortageSignal>(OnShortage, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (!_isDue) return;
        if (!IsFree || (_comesAfterStorage && _booster.IsWorthMoreSoon)) _busyAt = _time.Elapsed;
        if (_time.Elapsed < _busyAt + SecondsToLook) return;
        _isDue = false;
        _askedAt = _time.Elapsed;
        Object.Get<BoosterUIController>()!.Offer();
    }

    /// <summary>The player may come back to a report that they have claimed. That is no new visit.</summary>
    private void OnReport(OpenOfflineRewardsWindowSignal opened)
    {
        if (!opened.Report.Data.IsClaimed) _isDue = _comesAfterStorage = true;
    }

    private void OnShortage(ShortageSignal shortage)
    {
        if (shortage.ResourceType != ResourceTypeEnum.Quark || _time.Elapsed < _askedAt + SecondsBetween) return;
        if (_booster.FindRace(shortage.Missing) is not null) (_isDue, _comesAfterStorage) = (true, false);
    }
}
