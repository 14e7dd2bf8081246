namespace Quenvell.Game;

/// <summary>Keeps the levels of the player's upgrades, answers what they are worth, and sells the next ones.</summary>
public sealed class UpgradesManager(SaveManager saveManager, SignalBus signalBus, UpgradesConfigurationSO configuration, UpgradeSale sale)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.UpgradesManager), IInitializable
{
    [SaveField] private Dictionary<UpgradeTypeEnum, int> _upgradesDictionary = [];

    /// <summary>So many seconds of an absence bring something.</summary>
    public float LongestAbsence => GetUpgradeValue(UpgradeTypeEnum.OfflineTimeInMinutes) * TimeUtils.SecondsInMinute;

    public void Initialize() => LoadFields();

    public int GetUpgradeLevel(UpgradeTypeEnum upgrade) => _upgradesDictionary.GetValueOrDefault(upgrade);

    public float GetUpgradeValue(UpgradeTypeEnum upgrade) => Levels(upgrade).ValueAt(GetUpgradeLevel(upgrade));

    public IUpgradeLevels Levels(UpgradeTypeEnum upgrade) => configuration.Upgrades[upgrade];

    /// <summary>Of all upgrades together.</summary>
    public (int Owned, int All) CountLevels()
    {
        var (owned, all) = (0, 0);
        foreach (var (upgrade, _) in configuration.Upgrades) (owned, all) = (owned + GetUpgradeLevel(upgrade), all + Levels(upgrade).HighestLevel);
        return (owned, all);
    }

    public bool CanBuy(UpgradeTypeEnum upgrade) =>
        sale.CanBuy(Levels(upgrade), GetUpgradeLevel(upgrade), Levels(upgrade).QuarkCostAfter(GetUpgradeLevel(upgrade)));

    /// <summary>Buys the next level, if the player can pay it. Whoever hears of it already gets the new value.</summary>
    public void Buy(UpgradeTypeEnum upgrade)
    {
        var level = GetUpgradeLevel(upgrade);
        if (!sale.TryPay(Levels(upgrade), level, Levels(upgrade).QuarkCostAfter(level))) return;
        _upgradesDictionary[upgrade] = level + 1;
        SaveFields(forceImmediateWrite: false);
        signalBus.Fire(new UpgradeElementItemSignal { UpgradeType = upgrade });
    }
}
