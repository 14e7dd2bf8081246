namespace Quenvell.UI;

/// <summary>
/// Shows where a resource comes from, how much comes in, and how long it takes until there is enough. A video gives some of a resource that the player has
/// already found.
/// </summary>
public sealed class ResourceDetailsWindowController : SceneComponent, IOpenedBy<ResourceDetailsWindowSignal>
{
    private const float ScaledReward = 10;

    /// <summary>Keeps videos from being worth more than playing.</summary>
    private const double SecondsBetweenGifts = 120;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly Label _advice = null!;
    [Content] private readonly Label _textInfo = null!;
    [Content] private readonly ResourceSources _sources = null!;
    [Content] private readonly Widget _income = null!;
    [Content] private readonly Income _online = null!;
    [Content] private readonly Income _offline = null!;
    [Content] private readonly Widget _requirement = null!;
    [Content] private readonly Button _goButton = null!;
    [Content] private readonly Widget _adOffer = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly OfflineMediator _rates = null!;
    [Service] private readonly EconomyMediator _economy = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly ShortageAdvice _shortages = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly AdManager _ads = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private ResourceTypeEnum _resourceType;
    private double? _required;
    private Action? _journey;
    private double _rate;
    private double _nextGift;

    private int Reward => (int)((_wallet.GetResourceDetails(_resourceType)?.AddResourceScaler ?? 0) * _economy.GetLevelScaleValue(ScaledReward));

    public void Open(ResourceDetailsWindowSignal signal)
    {
        _resourceType = signal.ResourceType;
        var isBlueprint = _resourceType == ResourceTypeEnum.None;
        _title.Text = isBlueprint ? "Blueprint" : ResourceTexts.NameOf(_resourceType);
        _picture.Sprite = isBlueprint ? _assets.GetAsset(AssetTypeEnum.Blueprint) : _assets.GetIcon(_resourceType);
        var isEarned = !isBlueprint && _wallet.GetResourceDetails(_resourceType)?.ResourceGroupType != ResourceGroupTypeEnum.Specials;
        var details = _wallet.GetResourceDetailsWindow(_resourceType);
        // If sources are listed, only a special resource needs a description. The others are known from school.
        _textInfo.Text = _sources.Show(details) && isEarned ? "" : _wallet.GetResourceDetails(_resourceType)?.Description ?? "";
        _textInfo.Active = _textInfo.Text.Length > 0;
        _advice.Text = (Shortages.CanCatch(_resourceType) ? null : _shortages.TellOffer(_resourceType)) ?? details?.Advice ?? "";
        _advice.Active = _advice.Text.Length > 0;
        _income.Active = isEarned;
        _adOffer.Active = isEarned && Reward > 0 && _milestones.AreAtomsOpen && _ads.IsRewardedAdAvailable && _time.Elapsed >= _nextGift
            && _tables.WasFound(_resourceType);
        _adOffer.Find<Label>("Title").Text = $"+{NumberUtils.ToShortScale(Reward)}";
        _required = signal.MissingResource == 0 ? null : _wallet.ReturnResourceValue(_resourceType) - signal.MissingResource;
        ShowRates();
        ShowBalance();
    }

    protected override void Created()
    {
        _goButton.Clicked += () =>
        {
            _signalBus.Fire(new CloseAllWindowsSignal());
            _journey!();
        };
        var button = _adOffer.Find<Button>("Button");
        button.Get<AdButton>()!.Rewarded += () =>
        {
            _signalBus.Fire(ResourceSignal.Add(_resourceType, Reward));
            _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [_resourceType], EmitterRect = button });
            _nextGift = _time.Elapsed + SecondsBetweenGifts;
            _adOffer.Active = false;
        };
    }

    protected override void Enabled() => _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, WhileEnabled);

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType == _resourceType) ShowBalance();
    }

    private void ShowBalance()
    {
        var owned = _wallet.ReturnResourceValue(_resourceType);
        _note.Text = _resourceType == ResourceTypeEnum.None ? "" : $"You have {NumberUtils.ToShortScale(owned)}";
        _requirement.Active = _required is not null;
        if (_required is not { } required) return;
        var isCovered = owned >= required;
        var arrival = isCovered ? new("<color=#8DFFC6>Requirement completed</color>") : _shortages.FindArrival(_resourceType, required - owned, _rate);
        _journey = arrival.Go;
        _goButton.Active = _journey is not null;
        _requirement.Find<Label>("Title").Text = arrival.Text;
        _requirement.Find<Label>("Note").Text = isCovered
            ? $"{NumberUtils.ToShortScale(owned - required)} to spare"
            : $"{NumberUtils.ToShortScale(required - owned)} missing";
    }

    /// <summary>Calculated only when the window opens, since everything that produces must be evaluated.</summary>
    private void ShowRates()
    {
        _rate = RateOf(_rates.EvaluateOnlineNetGlobal());
        var onlineGross = RateOf(_rates.EvaluateOnlineGrossGlobal());
        var offlineNet = RateOf(_rates.EvaluateOfflineNetGlobal());
        var offlineGross = RateOf(_rates.EvaluateOfflineGrossGlobal());
        var unit = RateUnit.For(_rate, onlineGross, offlineNet, offlineGross);
        _online.Show(_resourceType, _rate, onlineGross, unit);
        _offline.Show(_resourceType, offlineNet, offlineGross, unit);
    }

    private double RateOf(Dictionary<ResourceTypeEnum, double> rates) => rates.GetValueOrDefault(_resourceType);
}
