/*
 * Shows one upgrade and sells its next level. Init supplies the services and Show the offer.
 * Refresh then writes all texts, styles and the button state from the offer's functions, so
 * nothing shown is stored here. It runs again after a click, on enabling and when the quark or
 * tachyon balance changes. Init must come before the row is enabled, because Enabled subscribes on
 * the signal bus.
 */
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
    private ResourcesMediator _resources = null!;
    private SignalBus _signalBus = null!;
    private Styles _styles = null!;
    /// <summary>
    /// Null until the first Show; until then CanBuy is false, a click buys nothing and Refresh
    /// returns at once.
    /// </summary>
    private UpgradeOffer? _offer;

    /// <summary>The player can pay the next level.</summary>
    public bool CanBuy => _offer is var (_, levels, level, cost, _) && _sale.CanBuy(levels, level(), cost(level()));

    public void Init(UpgradeSale sale, ResourcesMediator resources, SignalBus signalBus, Styles styles) =>
        (_sale, _resources, _signalBus, _styles) = (sale, resources, signalBus, styles);

    public void Show(UpgradeOffer offer)
    {
        _offer = offer;
        Refresh();
    }

    protected override void Created() => _createButton.Clicked += () =>
    {
        // The level and cost are read again right after buying, so the row does not depend on a
        // balance signal to show the new state.
        _offer?.Buy();
        Refresh();
    };

    protected override void Enabled()
    {
        // The subscription ends when the row is disabled, so the refresh below catches up with
        // balances that changed in the meantime.
        _signalBus.Subscribe<UpdateResourceViewsSignal>(OnBalance, WhileEnabled);
        Refresh();
    }

    private void OnBalance(UpdateResourceViewsSignal signal)
    {
        if (signal.ResourceType is ResourceTypeEnum.Quark or ResourceTypeEnum.Tachyon) Refresh();
    }

    private void Refresh()
    {
        // Enabled can run before Show, when there is nothing to display yet.
        if (_offer is not var (owner, levels, getLevel, getCost, _)) return;
        var (level, cost) = (getLevel(), getCost(getLevel()));
        // The tachyon cost is that of the step after the current level. With a highest level of
        // 10, level 9 still offers a step and level 10 does not.
        var (isHighest, tachyons) = (level >= levels.HighestLevel, levels.TachyonCostAfter(level));
        // The object's name becomes visible text here, so renaming the object changes what the
        // player reads.
        var name = StringUtils.ToReadableFormatWithSpaces(Object.Name);
        _upgradeName.Text = name;
        _upgradeLevel.Text = $"Level: {level}/{levels.HighestLevel}";
        // The value of the level above is asked for only below the highest level, so ValueAt is
        // not called here for a level past the end.
        _upgradeDescription.Text = isHighest
            ? "You have reached your maximum level upgrade"
            : $"Increase {owner} {name} from <color=FF8D5F>{Amount(level)}</color> to <color=Green>{Amount(level + 1)}</color>";
        _upgradeCost.Text = NumberUtils.ToShortScale(cost);
        _upgradeTachyonCost.Text = $"{tachyons}";
        _tachyonPrice.Active = tachyons > 0;
        _createButton.Interactable = CanBuy;
        _styles.Apply(_upgradeName, isHighest ? "upgrade.name.highest" : "upgrade.name");
        _styles.Apply(_upgradeCost, PriceStyle(ResourceTypeEnum.Quark, cost));
        _styles.Apply(_upgradeTachyonCost, PriceStyle(ResourceTypeEnum.Tachyon, tachyons));

        // As the decimal it was written as: in binary 2.3 is a little less, and would be cut to 2.29.
        string Amount(int at) => $"<b>{NumberUtils.ToShortScale((double)(decimal)levels.ValueAt(at))}</b>";

        // Each price is judged alone once the sale as a whole is refused. With enough quarks but
        // too few tachyons, the quark price is "waiting" and the tachyon price "missing". At the
        // highest level neither counts as missing, whatever the balance.
        string PriceStyle(ResourceTypeEnum resource, int price) =>
            CanBuy ? "upgrade.price"
            : isHighest || _resources.CheckIfPlayerHasRequiredResource(resource, price) ? "upgrade.price.waiting"
            : "upgrade.price.missing";
    }
}
