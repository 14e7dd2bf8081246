namespace Quenvell.UI;

/// <summary>
/// Lets the button of the strongest booster ask by itself whether the player wants to use it, since their own flights then pay more than anything else. It
/// does so while they are in the plasma: once after a report about an absence, later if they come back there, when they have chosen a race from a list, and
/// when they have wanted something for which they lack quarks.
/// </summary>
internal sealed class RaceOffer : SceneComponent
{
    private const double SecondsToLook = 1;
    private const double SecondsBetween = 15 * TimeUtils.SecondsInMinute;

    private PlayerAttention _attention = null!;
    private GameECSViewsManager _views = null!;
    private GlobalBoosters _boosters = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private double _next = double.PositiveInfinity;
    private double _busyAt;

    private bool IsFree => _attention is { IsFree: true, HasOffer: false } && _views.CurrentLayerType == LayerTypeEnum.QGP && _boosters.Running is null;

    public void Init(PlayerAttention attention, GameECSViewsManager views, GlobalBoosters boosters, SignalBus signalBus, GameTime time) =>
        (_attention, _views, _boosters, _signalBus, _time) = (attention, views, boosters, signalBus, time);

    protected override void Created()
    {
        _signalBus.Subscribe<OpenOfflineRewardsWindowSignal>(OnReport, Object.Lifetime);
        _signalBus.Subscribe<RaceSignal>(() => _next = 0, Object.Lifetime);
        _signalBus.Subscribe<ShortageSignal>(OnShortage, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_time.Elapsed < _next) return;
        if (!IsFree) _busyAt = _time.Elapsed;
        if (_time.Elapsed < _busyAt + SecondsToLook) return;
        _next = _time.Elapsed + SecondsBetween;
        Object.Get<BoosterUIController>()!.Offer();
    }

    /// <summary>The player may come back to a report that they have claimed. That is no new visit.</summary>
    private void OnReport(OpenOfflineRewardsWindowSignal opened)
    {
        if (!opened.Report.Data.IsClaimed) _next = 0;
    }

    private void OnShortage(ShortageSignal shortage)
    {
        if (shortage.ResourceType == ResourceTypeEnum.Quark) _next = 0;
    }
}
