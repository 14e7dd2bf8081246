namespace Quenvell.UI;

/// <summary>
/// Tells the player what their absence has brought, and the greatest news. Everything is paid already, but the HUD shows the gains only when the player
/// claims them, together with the reward of the day. A video pays the income from gravitons a second time, and that reward. While anything waits for the
/// player, they can come back to the window, which then also shows all other news.
/// </summary>
public sealed class OfflinePopupController : SceneComponent, IOpenedBy<OpenOfflineRewardsWindowSignal>
{
    /// <summary>How long the claimed resources fly into the HUD.</summary>
    private const double SecondsToWatch = 1.2;

    /// <summary>How many amounts fit into the button that doubles them.</summary>
    private const int MostDoubled = 3;

    [Content] private readonly Label _title = null!;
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

    [Service] private readonly UpgradesManager _upgrades = null!;
    [Service] private readonly NewsChoice _choice = null!;
    [Service] private readonly AbsenceNews _absence = null!;
    [Service] private readonly LatestReport _latest = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly PlayerHolds _holds = null!;

    private AbsenceReport _told = null!;
    private List<Promise> _others = [];

    /// <summary>Experience for reading the news. A video doubles this too.</summary>
    public int OfflineExp { get; set; }

    private bool IsMoreShown => _headline.Active || _ready.Object.Active;

    private bool IsMoreWaiting => _told.Data.Doubling.Count > 0 || IsMoreShown || _others.Count > 0;

    public void Open(OpenOfflineRewardsWindowSignal signal)
    {
        var report = _told = signal.Report;
        _news.Offscreen = 0;
        (_title.Text, _note.Text) = report.Data.IsClaimed
            ? ("News", "What waits for you now")
            : ("While you were away", AbsenceTexts.TellTime(report, canGrow: _upgrades.StateOf(UpgradeTypeEnum.OfflineTimeInMinutes).CanAdvance));
        var (greatest, others) = _choice.Find(report);
        _latest.Save(report);
        _headline.Active = greatest is not null;
        if (greatest is not null) _headline.Get<Headline>()!.Show(greatest, journey => LeaveFor(greatest, journey), _choice.WasPromised(greatest));
        _others = [.. others];
        _ready.Object.Active = others.Count > 0 && (greatest is null || report.Data.IsClaimed || report.Gains.Count == 0);
        _ready.Show("Also worth a look");
        _ready.Rows.Show<KeptPromise, Promise>(others, (entry, news) => entry.Show(news, journey => LeaveFor(news, journey)));
        _todaysReward.Refresh();
        _sources.Object.Active = report.Gains.Count == 0; // The player unfolds the sources only to check the gains.
        ShowGains(report.Data.IsClaimed ? report.Gains : []);
        _sum.Object.Active &= !report.Data.IsClaimed; // The player comes back for the other news.
    }

    protected override void Created()
    {
        _button.Clicked += Leave;
        _adButton.Rewarded += Double;
        _doubled.Object.Active = true;
    }

    private void ShowGains(Dictionary<ResourceTypeEnum, int> before)
    {
        _sum.Show(_told, before, TurnSources);
        _sum.ShowLink(_sources.Object.Active);
        _sources.Show(_told);
        var doubled = FindDoubling();
        _adButton.Object.Active = doubled.Count > 0;
        _doubled.Show<SceneObject, KeyValuePair<ResourceTypeEnum, double>>([.. doubled.Take(MostDoubled)], static (good, gain) =>
        {
            good.Find("Icon")!.Get<ResourceIcon>()!.Show(gain.Key);
            good.Find<Label>("Text").Text = $"+{NumberUtils.ToShortScale(gain.Value)}";
        });
        var isPaid = _todaysReward.IsWaiting || (!_told.Data.IsClaimed && _told.Paid.Any(static source => source.Count > 0));
        _button.Sound = isPaid ? AudioClipTypeEnum.CollectRewards : AudioClipTypeEnum.RemainingButtonsClickSound;
        _button.Find<Label>("Text").Text = (!_told.Data.IsClaimed && _told.Gains.Count > 0) || _todaysReward.IsWaiting ? "Claim" : "Ok";
    }

    /// <summary>Returns what a video would pay a second time, the reward of the day first.</summary>
    private Dictionary<ResourceTypeEnum, double> FindDoubling()
    {
        var doubling = new Dictionary<ResourceTypeEnum, double>();
        if (_todaysReward.IsWaiting) foreach (var (resource, amount) in _todaysReward.Rewards) doubling[resource] = amount;
        foreach (var (resource, amount) in AbsenceTexts.BestFirst(_told)) CollectionUtils.AddValueToResources(doubling, resource, amount);
        return doubling;
    }

    private void LeaveFor(Promise promise, Action journey)
    {
        _told.Ready = [.. _told.Ready.Where(ready => (ready.Kind, ready.Name) != (promise.Kind, promise.Name))];
        _others.Remove(promise);
        if (!promise.IsLookedAt)
        {
            LeaveFor(journey);
            return;
        }

        TakeGains(); // The reward of the day can still be doubled afterwards.
        journey();
        _absence.TellRest(_told);
    }

    private void LeaveFor(Action journey)
    {
        var isSeen = _told.Data.IsClaimed;
        TakeAll();
        _signalBus.Fire<CloseAllWindowsSignal>(); // The player may have opened the report over another window.
        _waits.Start(() => SetOut(journey, isSeen ? 0 : SecondsToWatch));
    }

    private void TurnSources()
    {
        _sources.Object.Active = !_sources.Object.Active;
        _sum.ShowLink(_sources.Object.Active);
    }

    private void Leave()
    {
        if (_todaysReward.IsWeekWaiting) LeaveFor(static () => { });
        else TakeAll();
    }

    /// <summary>The player can come back to whatever else waits in the report.</summary>
    private void TakeAll()
    {
        _todaysReward.Take(times: 1);
        TakeGains();
        if (IsMoreWaiting) _signalBus.Fire(new ReportLeftSignal(_told));
    }

    private void TakeGains()
    {
        if (!_told.Data.IsClaimed) Claim(_told.Gains, OfflineExp);
        Close();
    }

    /// <summary>The player can begin nothing else until the journey starts.</summary>
    private async Task SetOut(Action journey, double seconds)
    {
        var hold = _holds.Take(this, PlayerHoldEnum.Input | PlayerHoldEnum.Buttons, Object.Lifetime);
        await _waits.Seconds(seconds, hold);
        hold.End();
        await _todaysReward.HandOverWeek();
        journey();
    }

    /// <summary>The window stays open if the player sees any news there.</summary>
    private void Double()
    {
        var before = _told.Gains;
        var hasCatch = _told.Data.Doubling.Count > 0;
        var caught = _told.Double();
        if (hasCatch) _signalBus.Fire(new ClaimOfflineResourcesSignal { OfflineResources = caught });
        _todaysReward.Take(times: 2);
        if (!_told.Data.IsClaimed) Claim(_told.Gains, hasCatch ? 2 * OfflineExp : OfflineExp);
        else if (hasCatch) Claim(caught, OfflineExp);
        if (IsMoreShown) ShowGains(before);
        else Leave();
    }

    private void Claim(Dictionary<ResourceTypeEnum, int> gains, int experience)
    {
        _told.Data.IsClaimed = true;
        foreach (var stream in gains.Keys.GroupBy(resource => _sum.Object.Active ? _sum.Find(resource) : _button))
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. stream], EmitterRect = stream.Key });
        _signalBus.Fire(new ExperienceSignal { Experience = experience });
        _latest.Save(_told);
    }

    private void Close()
    {
        _latest.Save(_told, isOver: !IsMoreWaiting);
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.OfflineRewardsWindow));
    }
}
