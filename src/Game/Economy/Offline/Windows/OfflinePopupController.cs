namespace Quenvell.UI;

/// <summary>
/// Tells what the player's absence has brought, and what waits for him. All of it is paid already, but the HUD shows it when the player claims it;
/// a video pays the income of gravitons once more. He can look at a present and come back.
/// </summary>
public sealed class OfflinePopupController : SceneComponent, IOpenedBy<OpenOfflineRewardsWindowSignal>
{
    private const int MostPlaces = 1;

    [Content] private readonly Label _note = null!;
    [Content] private readonly ScrollView _news = null!;
    [Content] private readonly AbsenceSum _sum = null!;
    [Content] private readonly Label _used = null!;
    [Content] private readonly SceneObject _present = null!;
    [Content] private readonly TodaysRewardRow _todaysReward = null!;
    [Content] private readonly ItemList _places = null!;
    [Content] private readonly Label _ready = null!;
    [Content] private readonly WaitingWork _waiting = null!;
    [Content] private readonly AbsenceSources _sources = null!;
    [Content] private readonly Label _doubling = null!;
    [Content] private readonly GenericButton _button = null!;
    [Content] private readonly AdButton _adButton = null!;

    private UpgradesManager _upgrades = null!;
    private HudBalances _balances = null!;
    private Promises _promises = null!;
    private AbsenceNews _absence = null!;
    private SignalBus _signalBus = null!;
    private OpenOfflineRewardsWindowSignal _told = null!;

    /// <summary>Experience for reading it; a video doubles that too.</summary>
    public int OfflineExp { get; set; }

    private bool IsMoreWaiting => new[] { _present, _todaysReward.Object, _places.Object, _ready, _waiting.Object }.Any(static part => part.Active);

    public void Init(UpgradesManager upgrades, HudBalances balances, Promises promises, AbsenceNews absence, SignalBus signalBus) =>
        (_upgrades, _balances, _promises, _absence, _signalBus) = (upgrades, balances, promises, absence, signalBus);

    public void Open(OpenOfflineRewardsWindowSignal signal)
    {
        _told = signal;
        _news.Offscreen = 0;
        var canGrow = _upgrades.Levels(UpgradeTypeEnum.OfflineTimeInMinutes).CanAdvance(_upgrades.GetUpgradeLevel(UpgradeTypeEnum.OfflineTimeInMinutes));
        _note.Text = AbsenceTexts.TellTime(signal, canGrow);
        ShowGains([]);
        ShowKept(_promises.FindKept(signal.Ready));
        _todaysReward.Refresh();
        _sources.Show(signal);
    }

    protected override void Created()
    {
        _button.Clicked += Leave;
        _adButton.Present = () => AdPresent.Of(CollectionUtils.ToAmounts(AbsenceTexts.BestFirst(_told)));
        _adButton.Rewarded += Double;
    }

    protected override void Disabled() => _balances.Release();

    private void ShowGains(Dictionary<ResourceTypeEnum, int> before)
    {
        _sum.Show(_told.Gains, before);
        _used.Text = AbsenceTexts.TellUsed(_told.Changes);
        _used.Active = _sum.Object.Active && _used.Text.Length > 0;
        _adButton.Object.Active = !_told.IsClaimed && _told.Doubling.Count > 0;
        if (_adButton.Object.Active) _adButton.Object.Find<Label>("Text").Text = AbsenceTexts.TellDoubled(_told);
        _doubling.Text = AbsenceTexts.ExplainDoubling(_told);
        var isPaid = !_told.IsClaimed && _told.Paid.Any(static source => source.Count > 0);
        _button.Sound = isPaid ? AudioClipTypeEnum.CollectRewards : AudioClipTypeEnum.RemainingButtonsClickSound;
        _button.Find<Label>("Text").Text = !_told.IsClaimed && _told.Gains.Count > 0 ? "Claim" : "Ok";
    }

    /// <summary>The first is a present, the next has a row, and of the others the player reads the names. Towns have rows of their own.</summary>
    private void ShowKept(IReadOnlyList<Promise> kept)
    {
        var present = kept.Count > 0 ? kept[0] : null;
        _present.Active = present is not null;
        if (present is not null) _present.Get<Present>()!.Show(present, () => LeaveFor(present));
        var others = kept.Skip(1).Where(static promise => promise.Kind != PromiseKindEnum.Wish).ToList();
        _places.Show<KeptPromise, Promise>([.. others.Take(MostPlaces)], (row, promise) => row.Show(promise, () => LeaveFor(promise)));
        _places.Object.Active = _places.Count > 0;
        _ready.Text = AbsenceTexts.TellReady([.. others.Skip(MostPlaces).Select(static promise => promise.Name)]);
        _ready.Active = _ready.Text.Length > 0;
        _waiting.Show(Leave, present?.Planet);
    }

    private void LeaveFor(Promise promise)
    {
        if (!promise.IsLookedAt)
        {
            Leave();
            return;
        }

        _told.Ready = [.. _told.Ready.Where(ready => ready != promise)];
        Close();
        _absence.Tell(_told);
    }

    private void Leave()
    {
        if (!_told.IsClaimed) Claim(OfflineExp);
        Close();
    }

    /// <summary>What else waits for the player is still there afterwards.</summary>
    private void Double()
    {
        var before = _told.Gains;
        _signalBus.Fire(new ClaimOfflineResourcesSignal { OfflineResources = _told.Doubling });
        _told.Doubled = _told.Doubling;
        Claim(2 * OfflineExp);
        if (IsMoreWaiting) ShowGains(before);
        else Close();
    }

    private void Claim(int experience)
    {
        foreach (var resource in _told.Gains.Keys)
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [resource], EmitterRect = _sum.Find(resource) ?? _button });
        _signalBus.Fire(new ExperienceSignal { Experience = experience });
        _balances.Release();
    }

    private void Close() => _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.OfflineRewardsWindow, State = false });
}
