/*
 * Explains one resource, or blueprints in general when the signal names no resource. Open sets the
 * resource and the price first, then ShowRates, then ShowBalance, because the waiting time in
 * ShowBalance divides by the rate that ShowRates stores. While the window is enabled, balance
 * signals run ShowBalance again, but the rates stay as they were at opening.
 */
namespace Quenvell.UI;

/// <summary>
/// Shows where a resource comes from, how much comes in, and how long it takes until there is enough. A video gives some of it.
/// </summary>
public sealed class ResourceDetailsWindowController : SceneComponent, IOpenedBy<ResourceDetailsWindowSignal>
{
    private const float ScaledReward = 10;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly Label _textInfo = null!;
    [Content] private readonly Widget _income = null!;
    [Content] private readonly Income _online = null!;
    [Content] private readonly Income _offline = null!;
    [Content] private readonly Widget _requirement = null!;
    [Content] private readonly Widget _adOffer = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly OfflineMediator _rates = null!;
    [Service] private readonly EconomyMediator _economy = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly AdManager _ads = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private ResourceTypeEnum _resourceType;

    /// <summary>The price that the window is about, or null.</summary>
    private double? _price;

    /// <summary>Net income per second.</summary>
    private double _rate;

    /// <summary>
    /// Worked out anew at each read, so it follows the player's level. With the default level
    /// equation, level 9 turns 10 into (0.25 * 9 + 1) * 10 = 32.5; a scaler of 2 makes that 65, and
    /// the cast drops any fraction. Without details the result is 0, which hides the offer.
    /// </summary>
    private int Reward => (int)((_wallet.GetResourceDetails(_resourceType)?.AddResourceScaler ?? 0) * _economy.GetLevelScaleValue(ScaledReward));

    public void Open(ResourceDetailsWindowSignal signal)
    {
        _resourceType = signal.ResourceType;
        var isBlueprint = _resourceType == ResourceTypeEnum.None;
        _title.Text = isBlueprint ? "Blueprint" : ResourceTexts.NameOf(_resourceType);
        _picture.Sprite = isBlueprint ? _assets.GetAsset(AssetTypeEnum.Blueprint) : _assets.GetIcon(_resourceType);
        _textInfo.Text = TellPlaces(_wallet.GetResourceDetailsWindow(_resourceType));
        _textInfo.Active = _textInfo.Text.Length > 0;
        // Specials show neither income nor an offer. A resource without details counts as earned,
        // since null differs from Specials.
        var isEarned = !isBlueprint && _wallet.GetResourceDetails(_resourceType)?.ResourceGroupType != ResourceGroupTypeEnum.Specials;
        _income.Active = isEarned;
        _adOffer.Active = isEarned && _ads.IsRewardedAdAvailable && Reward > 0;
        _adOffer.Find<Label>("Title").Text = $"+{ResourceTexts.Tell(_resourceType, Reward)}";
        // The signal holds the balance minus the price, so it is negative while something is
        // missing: with 30 owned and -20 in the signal, the price is 50. Zero means that there is
        // no price. The price is fixed here, so later changes of the balance count towards it.
        _price = signal.MissingResource == 0 ? null : _wallet.ReturnResourceValue(_resourceType) - signal.MissingResource;
        ShowRates();
        ShowBalance();
    }

    /// <summary>
    /// Resource and reward are read when the video has been rewarded, not when this handler is
    /// attached.
    /// </summary>
    protected override void Created() =>
        _adOffer.Find<Button>("Button").Get<AdButton>()!.Rewarded += () => _signalBus.Fire(ResourceSignal.Add(_resourceType, Reward));

    protected override void Enabled() => _signalBus.Subscribe<UpdateResourceViewsSignal>(ShowBalance, WhileEnabled);

    /// <summary>Returns a line for each way to get the resource.</summary>
    private static string TellPlaces(ResourceDetailsWindowSO? details)
    {
        // Groups keep the order in which their messages first appear, and missing details give an
        // empty text, for which Open hides the label.
        var ways = (details?.ResourceDetailsContainer ?? []).GroupBy(
            static source => source.ResourceDetailsMessageEnum, static source => StringUtils.ToReadableFormatWithSpaces($"{source.ResourceDetailPlaceEnum}"));
        return string.Join('\n', ways.Select(static way =>
            $"<color=#BCBCBC>{StringUtils.ToReadableFormatWithSpaces($"{way.Key}")}</color> {string.Join(", ", way)}"));
    }

    /// <summary>Calculated only when the window opens, since everything that produces must be evaluated.</summary>
    private void ShowRates()
    {
        _rate = RateOf(_rates.EvaluateOnlineNetGlobal());
        _online.Show(_rate, RateOf(_rates.EvaluateOnlineGrossGlobal()));
        _offline.Show(RateOf(_rates.EvaluateOfflineNetGlobal()), RateOf(_rates.EvaluateOfflineGrossGlobal()));
    }

    private void ShowBalance()
    {
        var owned = _wallet.ReturnResourceValue(_resourceType);
        _note.Text = _resourceType == ResourceTypeEnum.None ? "" : $"You have {NumberUtils.ToShortScale(owned)}";
        _requirement.Active = _price is not null;
        if (_price is not { } price) return;
        // Time is only worked out for a positive rate, which rules out a division by zero. With a
        // price of 50, 30 owned and 0.5 per second, 40 seconds remain. A quotient too large for an
        // int becomes the largest int instead of overflowing.
        _requirement.Find<Label>("Title").Text = owned >= price ? "<color=#8DFFC6>Requirement completed</color>"
            : _rate > 0 ? $"Requirement will be fulfilled in {TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(int.CreateSaturating((price - owned) / _rate))}"
            : "<color=#FF8698>Warning:</color>  negative resource income!";
        _requirement.Find<Label>("Note").Text = $"{NumberUtils.ToShortScale(Math.Abs(owned - price))} {(owned >= price ? "to spare" : "missing")}";
    }

    /// <summary>
    /// A resource that nothing produces or uses is absent from the rates and counts as 0.
    /// </summary>
    private double RateOf(Dictionary<ResourceTypeEnum, double> rates) => rates.GetValueOrDefault(_resourceType);
}
