/*
 * Keeps one booster button in step with the wallet, the booster timers and the capsule scene.
 * Created subscribes to these three sources, and each leads to Refresh, which works out the whole
 * look from the current state. A press goes to GlobalBoosters.TryStart, whose timer signals come
 * back through Watch and redraw the button.
 */
using static Corvamere.Utils.NumberUtils;

namespace Quenvell.UI;

/// <summary>
/// The button of a booster. A press uses one, which replaces another booster that runs. The button is visible while the player has such a booster, or while it
/// runs.
/// </summary>
public sealed class BoosterUIController : WidgetComponent<Button>
{
    [Content] private readonly TimerText _time = null!;
    [Content] private readonly Label _count = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// Remembered from the last signal, because Refresh also runs for changes that say nothing
    /// about the capsule.
    /// </summary>
    private bool _isCapsuleOpened;

    public ResourceTypeEnum BoostType { get; set; }

    /// <summary>Duration of the booster in seconds.</summary>
    public double BoostDuration { get; set; }

    private string Uid => BoostType.ToString();

    protected override void Created()
    {
        // BoostType must be set before this runs, since the UID is passed to the timer only here.
        _time.Show(Uid, CompletedActionTypeEnum.Boost);
        Widget.Clicked += Start;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, Object.Lifetime);
        _boosters.Watch(Refresh, Object.Lifetime);
        _signalBus.Subscribe<SchrodingerCapsuleSceneSignal>(OnCapsuleScene, Object.Lifetime);
        Refresh();
    }

    private void Start()
    {
        // Running is compared first because TryStart would pay for another booster and start the
        // time anew, even if this one already runs.
        if (_boosters.Running != Uid && _boosters.TryStart(BoostType, BoostDuration)) _signalBus.PlaySound(AudioClipTypeEnum.BoosterUp);
    }

    private void Refresh()
    {
        var owned = _wallet.ReturnResourceValue(BoostType);
        var isRunning = _boosters.Running == Uid;
        _count.Text = ToShortScale(owned);
        _time.Object.Active = isRunning;
        Widget.Interactable = !isRunning;
        _styles.Apply(Object, isRunning ? "hud.booster.running" : "hud.booster");
        // After the last one is used, owned is 0 but the button stays until the time is over.
        Object.Active = (owned > 0 || isRunning) && !_isCapsuleOpened;
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType == BoostType) Refresh();
    }

    private void OnCapsuleScene(SchrodingerCapsuleSceneSignal signal)
    {
        _isCapsuleOpened = signal.State;
        Refresh();
    }
}
