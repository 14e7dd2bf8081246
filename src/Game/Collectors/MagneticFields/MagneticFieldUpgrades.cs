namespace Quenvell.Game;

/// <summary>Sells the upgrades of gluon fields.</summary>
public sealed class MagneticFieldUpgrades(
    GenericFieldsManager fields, MagneticFieldsUpgradesConfiguration configuration, GravitonMediator gravitons, UpgradeSale sale, SignalBus signalBus)
{
    /// <summary>The highest level among all gluon fields.</summary>
    public int HighestStockLevel => fields.GetAllMagneticFields().Select(static magnetic => magnetic.StockLevel).DefaultIfEmpty().Max();

    public bool HasStock(HotSpotData hotSpot) => fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID) is { StockLevel: > 0 };

    /// <param name="hotSpot">Must be a gluon field. A field that is no longer known has no upgrades.</param>
    public UpgradeState StateOf(HotSpotData hotSpot, MagneticFieldsUpgradeTypeEnum upgrade) =>
        sale.StateAt(hotSpot.Place, configuration.Upgrades[upgrade], fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID)?.Level(upgrade) ?? 0);

    /// <inheritdoc cref="StateOf"/>
    public bool CanBuy(HotSpotData hotSpot, MagneticFieldsUpgradeTypeEnum upgrade) => sale.CanBuy(StateOf(hotSpot, upgrade));

    /// <summary>Buys the next level if the player can pay for it. A running production keeps its length.</summary>
    public void Buy(HotSpotData hotSpot, MagneticFieldsUpgradeTypeEnum upgrade)
    {
        if (fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID) is not { } data || !sale.TryPay(StateOf(hotSpot, upgrade))) return;
        data.Level(upgrade)++;
        fields.FitToLevels(hotSpot);
        fields.SaveFieldsForce();
        signalBus.Fire(new UpgradeMagneticFieldsSignal { MagneticFieldsUpgradeType = upgrade, GUID = hotSpot.OwnerUID });
    }

    /// <summary>Returns whether the purchase counts for the mission. Some missions require a graviton on the field.</summary>
    internal bool IsFor(MissionSO mission, UpgradeMagneticFieldsSignal bought) =>
        bought.MagneticFieldsUpgradeType == mission.MagneticFieldUpgradeType
        && (mission.TargetMissionStructureType == StructureTypeEnum.None
            || (mission.TargetMissionStructureType == StructureTypeEnum.Graviton && gravitons.GetGravitonOn(bought.GUID) is not null));
}
