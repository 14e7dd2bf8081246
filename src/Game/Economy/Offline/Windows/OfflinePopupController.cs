namespace Quenvell.UI;

/// <summary>
/// Tells what the player's absence has brought, all in all and by those who made it, and which places, towns and machines wait for him. All of it is paid
/// already, but the HUD shows it when the player claims it; a video pays the income of gravitons once more.
/// </summary>
public sealed class OfflinePopupController : SceneComponent, IOpenedBy<OpenOfflineRewardsWindowSignal>
{
    /// <summary>So many gains make the sum; the others stand below.</summary>
    private const int MostGains = 5;

    private const int MostPlaces = 3;

    /// <summary>The sum grows before the player's eyes.</summary>
    private const float SecondsToCount = 0.9f, SecondsToAppear = 0.25f;

    [Content] private readonly Label _note = null!;
    [Content] private readonly ScrollView _news = null!;
    [Content] private readonly SceneObject _present = null!;
    [Content] private readonly Section _sum = null!;
    [Content] private readonly Label _used = null!;
    [Content] private readonly TodaysRewardRow _todaysReward = null!;
    [Content] private readonly ItemList _places = null!;
    [Content] private readonly Label _ready = null!;
    [Content] private readonly WaitingWork _waiting = null!;
    [Content] private readonly ItemList _sources = null!;
    [Content] private readonly Label _doubling = null!;
    [Content] private readonly GenericButton _button = null!;
    [Content] private readonly AdButton _adButton = null!;

    private TimeManager _timers = null!;
    private ResourcesMediator _wallet = null!;
    private UpgradesManager _upgrades = null!;
    private HudBalances _balances = null!;
    private Promises _promises = null!;
    private GravitonManager _gravitons = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private Dictionary<ResourceTypeEnum, int> _resourcesForAd = [];
    private (ResourceTypeEnum Resource, int Amount)[] _greatest = [];
    private IReadOnlyCollection<ResourceTypeEnum> _gains = [];

    /// <summary>Experience for reading it; a video doubles that too.</summary>
    public int OfflineExp { get; set; }

    public void Init(
        TimeManager timers, ResourcesMediator wallet, UpgradesManager upgrades, HudBalances balances, Promises promises, GravitonManager gravitons,
        SignalBus signalBus, Tweens tweens)
    {
        (_timers, _wallet, _upgrades, _balances) = (timers, wallet, upgrades, balances);
        (_promises, _gravitons, _signalBus, _tweens) = (promises, gravitons, signalBus, tweens);
    }

    public void Open(OpenOfflineRewardsWindowSignal signal)
    {
        _resourcesForAd = signal.GravitonOfflineResources.Where(static pair => pair.Value > 0).ToDictionary();
        _gains = signal.Gains.Keys;
        _news.Offscreen = 0;
        var canGrow = _upgrades.Levels(UpgradeTypeEnum.OfflineTimeInMinutes).CanAdvance(_upgrades.GetUpgradeLevel(UpgradeTypeEnum.OfflineTimeInMinutes));
        _note.Text = AbsenceTexts.TellTime(signal, canGrow);
        ShowSum(signal);
        ShowKept([.. Rank(signal.Ready), .. Rank(_promises.FindKept())]); // What is new surprises more than what he could have had before.
        _todaysReward.Refresh();
        _sources.Show<Section, Source>(SourcesOf(signal), static (section, source) =>
        {
            section.Show(source.Title);
            section.Rows.Show<ResourceCell, KeyValuePair<ResourceTypeEnum, int>>(
                [.. source.Resources.Where(static made => made.Value > 0)],
                static (cell, made) => cell.Show(ResourceTexts.NameOf(made.Key), made.Key, made.Value));
            var remarks = section.Object.Find<Label>("Remarks");
            remarks.Text = string.Join('\n', new[] { AbsenceTexts.TellUsed(source.Resources), source.Idle }.Where(static line => line.Length > 0));
            remarks.Active = remarks.Text.Length > 0;
        });
        var areStoragesUsed = signal.GravitonOfflineStorageResources.Count > 0;
        var isAdOffered = _resourcesForAd.Count > 0 && !areStoragesUsed;
        ((Widget)_adButton.Object).Active = isAdOffered;
        if (isAdOffered) _adButton.Object.Find<Label>("Text").Text = AbsenceTexts.TellDoubled([.. Rank(_resourcesForAd)]);
        _doubling.Text = areStoragesUsed ? TellWhatIsMissing()
            : isAdOffered ? "Doubling pays once more what your cosmic strings have brought" : "";
        var isPaid = signal.Paid.Any(static source => source.Count > 0);
        _button.Sound = isPaid ? AudioClipTypeEnum.CollectRewards : AudioClipTypeEnum.RemainingButtonsClickSound;
        _button.Find<Label>("Text").Text = areStoragesUsed ? "Ok" : "Claim";
    }

    protected override void Created()
    {
        _button.Clicked += Leave;
        _adButton.Rewarded += Double;
    }

    protected override void Enabled() => _tweens.Value(0, 1, SecondsToCount, CountSum, WhileEnabled).Eased(Ease.CubicOut).After(SecondsToAppear);

    protected override void Disabled() => _balances.Release();

    private string TellWhatIsMissing()
    {
        var count = _gravitons.GravitonDataList.Count(static graviton => graviton.ConnectedConveyorUID.Length == 0);
        return $"{(count == 1 ? "One graviton needs" : $"{count} gravitons need")} a cosmic string. Then you can double what all of them bring.";
    }

    /// <summary>The greatest is a present, the next have a row each, and of the others the player reads the names. Towns have rows of their own.</summary>
    private void ShowKept(IReadOnlyList<Promise> kept)
    {
        var greatest = kept.Count > 0 ? kept[0] : null;
        _present.Active = greatest is not null;
        if (greatest is not null) _present.Get<Present>()!.Show(greatest, Leave);
        var others = kept.Skip(1).Where(static promise => promise.Kind != PromiseKindEnum.Wish).ToList();
        _places.Show<KeptPromise, Promise>([.. others.Take(MostPlaces)], (row, promise) => row.Show(promise, Leave));
        _places.Object.Active = _places.Count > 0;
        _ready.Text = AbsenceTexts.TellReady([.. others.Skip(MostPlaces).Select(static promise => promise.Name)]);
        _ready.Active = _ready.Text.Length > 0;
        _waiting.Show(Leave, greatest?.Planet);
    }

    private void Leave() => Close(OfflineExp);

    private List<Source> SourcesOf(OpenOfflineRewardsWindowSignal signal)
    {
        List<Source> sources =
        [
            .. signal.ProducerOfflineResources.Reverse().Select(made => new Source(
                made.Value.Values.Any(static amount => amount > 0) ? ProducerTexts.NewsOf(made.Key) : ProducerTexts.TitleOf(made.Key),
                made.Value,
                ProducerTexts.TellIdle(made.Key, _timers, _wallet))),
            new(
                "Your cosmic string worked hard for you when you were away", signal.GravitonOfflineResources,
                AbsenceTexts.TellMissing(signal.GravitonMissingResources)),
            new(
                "Your gravitons collected the following resources to the storages", signal.GravitonOfflineStorageResources,
                signal.AreStoragesFull ? "They are full, and rest until you empty them" : ""),
            new("Your gravity fields collected the following Tachyons - which are ready to collect on the fields!",
                new() { [ResourceTypeEnum.Tachyon] = signal.GravityFieldOfflineTachyonResources }),
        ];
        sources.RemoveAll(static source => source.Idle.Length == 0 && source.Resources.Values.All(static amount => amount == 0));
        return sources;
    }

    /// <summary>First what the HUD shows.</summary>
    private IEnumerable<KeyValuePair<ResourceTypeEnum, int>> Rank(Dictionary<ResourceTypeEnum, int> gains) =>
        gains.OrderByDescending(gain => _balances.Shows(gain.Key)).ThenByDescending(static gain => gain.Value);

    private static IOrderedEnumerable<Promise> Rank(IEnumerable<Promise> kept) => kept.OrderBy(static promise => promise.Kind);

    private void ShowSum(OpenOfflineRewardsWindowSignal signal)
    {
        var gains = signal.Gains;
        _sum.Object.Active = gains.Count > 0;
        _sum.Show("All in all", gains.Count > MostGains ? $"and {gains.Count - MostGains} more" : "");
        _greatest = [.. Rank(gains).Take(MostGains).Select(static gain => (gain.Key, gain.Value))];
        _used.Text = AbsenceTexts.TellUsed(signal.Changes);
        _used.Active = _sum.Object.Active && _used.Text.Length > 0;
        CountSum(0);
    }

    private void CountSum(float part) => _sum.Rows.Show<ResourceCell, (ResourceTypeEnum Resource, int Amount)>(_greatest, (cell, gain) =>
    {
        var amount = NumberUtils.ToShortScale(Math.Round((double)gain.Amount * part));
        cell.Show(ResourceTexts.NameOf(gain.Resource), gain.Resource, $"<color=#8DFFC6>+{amount}</color>");
    });

    private void Double()
    {
        _signalBus.Fire(new ClaimOfflineResourcesSignal { OfflineResources = _resourcesForAd });
        Close(2 * OfflineExp);
    }

    private void Close(int experience)
    {
        FlyToWallet();
        _signalBus.Fire(new ExperienceSignal { Experience = experience });
        _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.OfflineRewardsWindow, State = false });
    }

    /// <summary>Each kind out of the first cell in sight that shows it, or out of the button.</summary>
    private void FlyToWallet()
    {
        var view = _news.ScreenBox;
        var cells = _sources.Rows.Select(static row => row.Get<Section>()!).Prepend(_sum).Where(static section => section.Object.Active)
            .SelectMany(static section => section.Rows.Rows).Cast<Widget>()
            .Where(cell => view.Common(cell.ScreenBox).Height > 0).ToLookup(static cell => cell.Get<IconTextBox>()!.ResourceType);
        foreach (var resource in _gains)
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [resource], EmitterRect = cells[resource].FirstOrDefault() ?? _button });
    }

    private sealed record Source(string Title, Dictionary<ResourceTypeEnum, int> Resources, string Idle = "");
}
