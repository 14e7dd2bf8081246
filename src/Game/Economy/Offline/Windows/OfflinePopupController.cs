namespace Quenvell.UI;

/// <summary>
/// Tells what was done and made in the player's absence, and what stood still. All of it is paid already, but the HUD shows it when the player claims it;
/// a video pays the income of gravitons once more.
/// </summary>
public sealed class OfflinePopupController : SceneComponent, IOpenedBy<OpenOfflineRewardsWindowSignal>
{
    /// <summary>As many fit into a line.</summary>
    private const int MostNames = 3;

    [Content] private readonly Label _note = null!;
    [Content] private readonly ItemList _rows = null!;
    [Content] private readonly GenericButton _button = null!;
    [Content] private readonly AdButton _adButton = null!;

    private TimeManager _timers = null!;
    private ResourcesMediator _wallet = null!;
    private HudBalances _balances = null!;
    private SignalBus _signalBus = null!;
    private Dictionary<ResourceTypeEnum, int> _resourcesForAd = [];
    private IReadOnlyCollection<ResourceTypeEnum> _gains = [];

    /// <summary>Experience for reading it; a video doubles that too.</summary>
    public int OfflineExp { get; set; }

    public void Init(TimeManager timers, ResourcesMediator wallet, HudBalances balances, SignalBus signalBus) =>
        (_timers, _wallet, _balances, _signalBus) = (timers, wallet, balances, signalBus);

    public void Open(OpenOfflineRewardsWindowSignal signal)
    {
        _resourcesForAd = signal.GravitonOfflineResources.Where(static pair => pair.Value > 0).ToDictionary();
        _gains = signal.Gains.Keys;
        _note.Text = TellTime(signal);
        _rows.Show<Section, Source>(SourcesOf(signal), static (section, source) =>
        {
            section.Show(source.Title, source.Idle);
            section.Rows.Show<ResourceCell, KeyValuePair<ResourceTypeEnum, int>>(
                [.. source.Resources.Where(static pair => pair.Value != 0)],
                static (cell, made) => cell.Show(ResourceTexts.NameOf(made.Key), made.Key, TellAmount(made.Value)));
        });
        var isAdOffered = _resourcesForAd.Count > 0 && signal.GravitonOfflineStorageResources.Count == 0;
        ((Widget)_adButton.Object).Active = isAdOffered;
        var isPaid = signal.Sources.Except([signal.GravitonOfflineStorageResources]).Any(static source => source.Count > 0);
        _button.Sound = isPaid ? AudioClipTypeEnum.CollectRewards : AudioClipTypeEnum.RemainingButtonsClickSound;
        _button.Find<Label>("Text").Text = signal.GravitonOfflineStorageResources.Count > 0 ? "Ok" : "Claim";
    }

    protected override void Created()
    {
        _button.Clicked += () => Close(OfflineExp);
        _adButton.Rewarded += Double;
    }

    protected override void Disabled() => _balances.Release();

    private List<Source> SourcesOf(OpenOfflineRewardsWindowSignal signal)
    {
        List<Source> sources =
        [
            .. signal.ProducerOfflineResources.Reverse().Select(made => new Source(
                made.Value.Values.Any(static amount => amount > 0) ? ProducerTexts.NewsOf(made.Key) : ProducerTexts.TitleOf(made.Key),
                made.Value,
                ProducerTexts.TellIdle(made.Key, _timers, _wallet))),
            new("Your cosmic string worked hard for you when you were away", signal.GravitonOfflineResources, TellMissing(signal.GravitonMissingResources)),
            new("Your gravitons collected the following resources to the storages", signal.GravitonOfflineStorageResources, signal.AreStoragesFull ? "All full" : ""),
            new("Your gravity fields collected the following Tachyons - which are ready to collect on the fields!",
                new() { [ResourceTypeEnum.Tachyon] = signal.GravityFieldOfflineTachyonResources }),
        ];
        sources.RemoveAll(static source => source.Idle.Length == 0 && source.Resources.Values.All(static amount => amount == 0));
        if (signal.Idle.Length > 0) sources.Insert(0, new Source(signal.Idle, []));
        if (signal.Ready.Count > 0) sources.Insert(0, new Source(TellReady(signal.Ready), []));
        return sources;
    }

    /// <summary>"Cethiro b, Iskavon c, Chalk and 2 more are ready".</summary>
    private static string TellReady(IReadOnlyList<string> names)
    {
        if (names.Count == 1) return $"{names[0]} is ready";
        var last = names.Count > MostNames ? $"{names.Count - MostNames} more" : names[^1];
        return $"{string.Join(", ", names.Take(Math.Min(MostNames, names.Count - 1)))} and {last} are ready";
    }

    private static string TellMissing(ResourceTypeEnum[] missing) =>
        missing.Length == 0 ? "" : $"{string.Join(" and ", missing.Select(ResourceTexts.NameOf))} ran out";

    private static string TellTime(OpenOfflineRewardsWindowSignal signal)
    {
        var counted = TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(signal.Time);
        return signal.TimeAway > signal.Time ? $"Away time {TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(signal.TimeAway)}, of which {counted} count" : $"Away time {counted}";
    }

    /// <summary>What was used up stands out.</summary>
    private static string TellAmount(int amount) =>
        amount < 0 ? $"<color=#FF8698>{NumberUtils.ToShortScale(amount)}</color>" : NumberUtils.ToShortScale(amount);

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
        var view = ((Widget)_rows.Object.Parent!).ScreenBox;
        var cells = _rows.Rows.SelectMany(static section => section.Get<Section>()!.Rows.Rows).Cast<Widget>()
            .Where(cell => view.Common(cell.ScreenBox).Height > 0).ToLookup(static cell => cell.Get<IconTextBox>()!.ResourceType);
        foreach (var resource in _gains)
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [resource], EmitterRect = cells[resource].FirstOrDefault() ?? _button });
    }

    private sealed record Source(string Title, Dictionary<ResourceTypeEnum, int> Resources, string Idle = "");
}
