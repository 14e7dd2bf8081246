namespace Quenvell.Game;

/// <summary>Keeps the levels of the pilot's upgrades and sells the next ones.</summary>
public sealed class UpgradesManager(SaveManager saveManager, SignalBus signalBus, UpgradesConfigurationSO configuration, UpgradeSale sale)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.UpgradesManager), IInitializable
{
    [SaveField] private Dictionary<UpgradeTypeEnum, int> _upgradesDictionary = [];

    /// <summary>Maximum number of seconds of an absence that bring income.</summary>
    public float LongestAbsence => GetUpgradeValue(UpgradeTypeEnum.OfflineTimeInMinutes) * TimeUtils.SecondsInMinute;

    public void Initialize() => LoadFields();

    public int GetUpgradeLevel(UpgradeTypeEnum upgrade) => _upgradesDictionary.GetValueOrDefault(upgrade);

    public float GetUpgradeValue(UpgradeTypeEnum upgrade) => Levels(upgrade).ValueAt(GetUpgradeLevel(upgrade));

    public UpgradeLevelsSO Levels(UpgradeTypeEnum upgrade) => configuration.Upgrades[upgrade];

    public UpgradeState StateOf(UpgradeTypeEnum upgrade)
    {
        var (levels, level) = (Levels(upgrade), GetUpgradeLevel(upgrade));
        return new(levels, level, levels.QuarkCostAfter(level));
    }

    public bool CanBuy(UpgradeTypeEnum upgrade) => sale.CanBuy(StateOf(upgrade));

    /// <summary>Buys the next level if the player can pay for it.</summary>
    public void Buy(UpgradeTypeEnum upgrade)
    {
        if (!sale.TryPay(StateOf(upgrade))) return;
        _upgradesDictionary[upgrade] = GetUpgradeLevel(upgrade) + 1;
        SaveFields(forceImmediateWrite: false);
        signalBus.Fire(new UpgradeElementItemSignal { UpgradeType = upgrade });
    }
}
