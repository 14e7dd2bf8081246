namespace Quenvell.Game;

/// <summary>Sells the levels of gluon fields, and fits the fields to them.</summary>
public sealed class MagneticFieldUpgrades(
    GenericFieldsManager fields, MagneticFieldsUpgradesConfiguration configuration, GravitonMediator gravitons, UpgradeSale sale, SignalBus signalBus)
{
    /// <summary>Of all gluon fields.</summary>
    public int HighestStockLevel => fields.GetAllMagneticFields().Select(static magnetic => magnetic.StockLevel).DefaultIfEmpty().Max();

    public bool HasStock(HotSpotData hotSpot) => fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID) is { StockLevel: > 0 };

    /// <summary>What a stock holds: each load is enough for one production.</summary>
    public static string AsLoads(float count) => count switch { 0 => "none", 1 => "1 load", _ => $"{count:0} loads" };

    public IUpgradeLevels Levels(MagneticFieldsUpgradeTypeEnum upgrade) => configuration.Upgrades[upgrade];

    /// <summary>What an upgrade is worth at the level that the field has.</summary>
    public float ValueOf(MagneticFieldData field, MagneticFieldsUpgradeTypeEnum upgrade) => Levels(upgrade).ValueAt(field.Level(upgrade));

    /// <summary>The price of the level after the given one.</summary>
    public int QuarkCost(HotSpotData hotSpot, MagneticFieldsUpgradeTypeEnum upgrade, int level) =>
        sale.QuarkCostAt(hotSpot.Place, Levels(upgrade), level);

    public bool CanBuy(HotSpotData hotSpot, MagneticFieldsUpgradeTypeEnum upgrade) =>
        fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID) is { } field
        && sale.CanBuy(Levels(upgrade), field.Level(upgrade), QuarkCost(hotSpot, upgrade, field.Level(upgrade)));

    /// <summary>Buys the next level, if the player can pay it. A production that runs keeps its length.</summary>
    public void Buy(HotSpotData hotSpot, MagneticFieldsUpgradeTypeEnum upgrade)
    {
        if (fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID) is not { } field) return;
        ref var level = ref field.Level(upgrade);
        if (!sale.TryPay(Levels(upgrade), level, QuarkCost(hotSpot, upgrade, level))) return;
        level++;
        FitToLevels(hotSpot, field);
        fields.SaveFieldsForce();
        signalBus.Fire(new UpgradeMagneticFieldsSignal { MagneticFieldsUpgradeType = upgrade, GUID = hotSpot.OwnerUID });
    }

    /// <summary>Whether a mission asked for what was bought. Some of them want it where a graviton stands.</summary>
    internal bool IsFor(MissionSO mission, UpgradeMagneticFieldsSignal bought) =>
        bought.MagneticFieldsUpgradeType == mission.MagneticFieldUpgradeType
        && (mission.TargetMissionStructureType == StructureTypeEnum.None
            || (mission.TargetMissionStructureType == StructureTypeEnum.Graviton && gravitons.GetGravitonOn(bought.GUID) is not null));

    /// <summary>What a level is worth may also change with a new version.</summary>
    internal void FitToLevels(HotSpotData hotSpot, MagneticFieldData field)
    {
        hotSpot.ParticlesCapacity = field.ProductionAmount = (int)ValueOf(field, MagneticFieldsUpgradeTypeEnum.ProductionAmount);
        field.ProductionTime = ValueOf(field, MagneticFieldsUpgradeTypeEnum.ProductionTime);
        field.StorageCount = (int)ValueOf(field, MagneticFieldsUpgradeTypeEnum.Stock);
    }
}
