namespace Quenvell.UI;

/// <summary>
/// Tells the player what their absence has brought, and what waits for them. Everything is paid already, but the HUD shows the gains only when the player
/// claims them. A video pays the income from gravitons a second time. While anything in the window waits for the player, they can come back to it.
/// </summary>
public sealed class OfflinePopupController : SceneComponent, IOpenedBy<OpenOfflineRewardsWindowSignal>
{
    /// <summary>How long the claimed resources fly into the HUD.</summary>
    private const double SecondsToWatch = 1.2;

    [Content] private readonly Label _note = null!;
    [Content] private readonly ScrollView _news = null!;
    [Content] private readonly AbsenceSum _sum = null!;
    [Content] private readonly SceneObject _headline = null!;
    [Content] private readonly TodaysRewardRow _todaysReward = null!;
    [Content] private readonly Section _ready = null!;
    [Content] private readonly AbsenceSources _sources = null!;
    [Content] private readonly GenericButton _button = null!;
    [Content] private readonly AdButton _adButton = null!;
    [Content] private readonly ItemList _doubled = null!;

    private UpgradesManager _upgrades = null!;
    private HudBalances _balances = null!;
    private NewsChoice _choice = null!;
    private AbsenceNews _absence = null!;
    private LatestReport _latest = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private PlayerHolds _holds = null!;
    private OpenOfflineRewardsWindowSignal _told = null!;

    /// <summary>Experience for reading the news. A video doubles this too.</summary>
    public int OfflineExp { get; set; }

    private bool IsMoreWaiting => _headline.Active || _ready.Object.Active || _todaysReward.IsWaiting;

    public void Init(
        UpgradesManager upgrades, HudBalances balances, NewsChoice choice, AbsenceNews absence, LatestReport latest, SignalBus signalBus, Waits waits,
        PlayerHolds holds)
    {
        (_upgrades, _balances, _choice, _absence, _latest) = (upgrades, balances, choice, absence, latest);
        (_signalBus, _waits, _holds) = (signalBus, waits, holds);
    }

    public void Open(OpenOfflineRewardsWindowSignal signal)
    {
        _told = signal;
        _news.Offscreen = 0;
        var canGrow = _upgrades.Levels(UpgradeTypeEnum.OfflineTimeInMinutes).CanAdvance(_upgrades.GetUpgradeLevel(UpgradeTypeEnum.OfflineTimeInMinutes));
        _note.Text = AbsenceTexts.TellTime(signal, canGrow);
        var (greatest, others) = _choice.Find(signal);
        _headline.Active = greatest is not null;
        if (greatest is not null) _headline.Get<Headline>()!.Show(greatest, journey => LeaveFor(greatest, journey), _choice.WasPromised(greatest));
        _ready.Object.Active = others.Count > 0;
        _ready.Show("Also worth a look");
        _ready.Rows.Show<KeptPromise, Promise>(others, (entry, news) => entry.Show(news, journey => LeaveFor(news, journey)));
        ShowGains(signal.IsClaimed ? signal.Gains : []);
        _todaysReward.Refresh();
        _sources.Object.Active = signal.Gains.Count == 0; // The player unfolds the sources only to check the gains.
    }

    protected override void Created()
    {
        _button.Clicked += Leave;
        _button.Get<PressedByKeys>()!.Escaped = StepBack;
        _adButton.Present = () => AdPresent.Of(CollectionUtils.ToAmounts(AbsenceTexts.BestFirst(_told)));
        _adButton.Rewarded += Double;
        _doubled.Object.Active = true;
    }

    protected override void Disabled() => _balances.Release();

    private void ShowGains(Dictionary<ResourceTypeEnum, int> before)
    {
        _sum.Show(_told, before, _sources.Turn);
        _sources.Show(_told);
        _adButton.Object.Active = _told.CanDouble;
        _doubled.Show<ResourceIcon, KeyValuePair<ResourceTypeEnum, int>>([.. AbsenceTexts.BestFirst(_told)], static (icon, gain) => icon.Show(gain.Key));
        var isPaid = !_told.IsClaimed && _told.Paid.Any(static source => source.Count > 0);
        _button.Sound = isPaid ? AudioClipTypeEnum.CollectRewards : AudioClipTypeEnum.RemainingButtonsClickSound;
        _button.Find<Label>("Text").Text = !_told.IsClaimed && _told.Gains.Count > 0 ? "Claim" : "Ok";
    }

    private void LeaveFor(Promise promise, Action journey)
    {
        _told.Ready = [.. _told.Ready.Where(ready => ready != promise with { Others = 0 })];
        if (!promise.IsLookedAt)
        {
            LeaveFor(journey);
            return;
        }

        TakeAll();
        journey();
        _absence.TellRest(_told);
    }

    private void LeaveFor(Action journey)
    {
        var isSeen = _told.IsClaimed;
        Leave();
        _signalBus.Fire<CloseAllWindowsSignal>(); // The player may have opened the report over another window.
        _waits.Start(() => SetOut(journey, isSeen ? 0 : SecondsToWatch));
    }

    /// <summary>Folds the sources first, if the player has opened them.</summary>
    private void StepBack()
    {
        if (_sources.Object.Active && _told.Gains.Count > 0) _sources.Turn();
        else Leave();
    }

    /// <summary>The player can come back to whatever else waits in the report.</summary>
    private void Leave()
    {
        TakeAll();
        if (_told.CanDouble || IsMoreWaiting) _signalBus.Fire(new ReportLeftSignal(_told));
    }

    private void TakeAll()
    {
        if (!_told.IsClaimed) Claim(_told.Gains, OfflineExp);
        Close();
    }

    /// <summary>The player can begin nothing else until the journey starts.</summary>
    private async Task SetOut(Action journey, double seconds)
    {
        var hold = _holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons, Object.Lifetime);
        await _waits.Seconds(seconds, hold);
        hold.End();
        journey();
    }

    /// <summary>The window stays open if something else in it waits for the player.</summary>
    private void Double()
    {
        var before = _told.Gains;
        var paid = _told.Double();
        _signalBus.Fire(new ClaimOfflineResourcesSignal { OfflineResources = paid });
        if (_told.IsClaimed) Claim(paid, OfflineExp);
        else Claim(_told.Gains, 2 * OfflineExp);
        if (IsMoreWaiting) ShowGains(before);
        else Close();
    }

    private void Claim(Dictionary<ResourceTypeEnum, int> gains, int experience)
    {
        _told.IsClaimed = true;
        foreach (var stream in gains.Keys.GroupBy(_sum.Find))
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. stream], EmitterRect = stream.Key });
        _signalBus.Fire(new ExperienceSignal { Experience = experience });
        _balances.Release();
        _latest.Save(_told);
    }

    private void Close()
    {
        _latest.Save(_told, isOver: !_told.CanDouble && !IsMoreWaiting);
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.OfflineRewardsWindow));
    }
}
