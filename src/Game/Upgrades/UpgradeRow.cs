namespace Quenvell.UI;

/// <summary>One line of an upgrade window with its own price and button. Its object is named after what it upgrades. It follows the wallet.</summary>
public sealed class UpgradeRow : SceneComponent
{
    [Content] private readonly Label _upgradeName = null!;
    [Content] private readonly Label _upgradeDescription = null!;
    [Content] private readonly Label _upgradeLevel = null!;
    [Content] private readonly Label _upgradeCost = null!;
    [Content] private readonly Label _upgradeTachyonCost = null!;
    [Content] private readonly Widget _tachyonPrice = null!;
    [Content] private readonly GenericButton _createButton = null!;

    private UpgradeSale _sale = null!;
    private SignalBus _signalBus = null!;
    private Styles _styles = null!;
    private UpgradeOffer? _offer;

    public void Init(UpgradeSale sale, SignalBus signalBus, Styles styles) => (_sale, _signalBus, _styles) = (sale, signalBus, styles);

    public void Show(UpgradeOffer offer)
    {
        _offer = offer;
        Refresh();
    }

    protected override void Created() => _createButton.Clicked += () =>
    {
        _offer?.Buy();
        Refresh();
    };

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, WhileEnabled);
        Refresh();
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType is ResourceTypeEnum.Quark or ResourceTypeEnum.Tachyon) Refresh();
    }

    private void Refresh()
    {
        if (_offer is not var (owner, levels, getLevel, getCost, _)) return;
        var (level, cost) = (getLevel(), getCost(getLevel()));
        var (isHighest, tachyons) = (level >= levels.HighestLevel, levels.TachyonCostAfter(level));
        var name = StringUtils.ToReadableFormatWithSpaces(Object.Name);
        _upgradeName.Text = name;
        _upgradeLevel.Text = $"Level: {level}/{levels.HighestLevel}";
        _upgradeDescription.Text = isHighest
            ? "You have reached your maximum level upgrade"
            : $"Increase {owner} {name} from <color=FF8D5F>{Amount(level)}</color> to <color=Green>{Amount(level + 1)}</color>";
        _upgradeCost.Text = NumberUtils.ToShortScale(cost);
        _upgradeTachyonCost.Text = $"{tachyons}";
        _tachyonPrice.Active = tachyons > 0;
        _createButton.Interactable = _sale.CanBuy(levels, level, cost);
        _styles.Apply(_upgradeName, isHighest ? "upgrade.name.highest" : "upgrade.name");

        string Amount(int at) => $"<b>{NumberUtils.ToShortScale(levels.ValueAt(at))}</b>";
    }
}
