namespace Quenvell.Game;

/// <summary>Finds fields and gravitons with upgrades that the player can pay for, or that cost them next to nothing.</summary>
public sealed class FieldBargains(
    GenericFieldsManager fields, GravityFieldsManager gravityFields, MagneticFieldUpgrades gluonFields, GravitonManager gravitons, UpgradeSale sale,
    ResourcesMediator wallet)
{
    /// <summary>An upgrade is a bargain if it costs at most this share of the player's quarks.</summary>
    private const double Trifle = 0.01;

    private static readonly GravityFieldsUpgradeTypeEnum[] OfGravity = [GravityFieldsUpgradeTypeEnum.SpawnAmount, GravityFieldsUpgradeTypeEnum.RespawnTime];
    private static readonly MagneticFieldsUpgradeTypeEnum[] OfGluons =
        [MagneticFieldsUpgradeTypeEnum.ProductionAmount, MagneticFieldsUpgradeTypeEnum.ProductionTime];
    private static readonly GravityFieldsUpgradeTypeEnum[] AllOfGravity = [.. OfGravity, GravityFieldsUpgradeTypeEnum.TachyonSpawn];
    private static readonly MagneticFieldsUpgradeTypeEnum[] AllOfGluons = [.. OfGluons, MagneticFieldsUpgradeTypeEnum.Stock];

    private static readonly GravitonUpgradeTypeEnum[] OfGravitons =
        [GravitonUpgradeTypeEnum.StorageCapacity, GravitonUpgradeTypeEnum.CollectionSpeed, GravitonUpgradeTypeEnum.OfflineCollectionAmountMultiplier];

    public bool IsFieldOne(HotSpotData field) => HasAny(field, OfGravity, OfGluons, IsBargain);

    /// <summary>Whether the player can pay for an upgrade of the field now.</summary>
    public bool CanImprove(HotSpotData field) => HasAny(field, AllOfGravity, AllOfGluons, sale.CanBuy);

    /// <summary>Checks the gravitons of all layers.</summary>
    public bool IsAnyGravitonOne()
    {
        foreach (var graviton in gravitons.GravitonDataList) if (IsOne(graviton)) return true;
        return false;
    }

    public bool IsGravitonOne(HotSpotData field) => gravitons.GetGravitonDataByParentGUID(field.OwnerUID) is { } graviton && IsOne(graviton);

    private bool HasAny(
        HotSpotData field, GravityFieldsUpgradeTypeEnum[] ofGravity, MagneticFieldsUpgradeTypeEnum[] ofGluons, Func<IUpgradeLevels, int, int, bool> isMeant) =>
        fields.GetMagneticFieldDataByGUID(field.OwnerUID) is { } gluons
            ? Array.Exists(
                ofGluons,
                upgrade => isMeant(gluonFields.Levels(upgrade), gluons.Level(upgrade), gluonFields.QuarkCost(field, upgrade, gluons.Level(upgrade))))
            : Array.Exists(
                ofGravity,
                upgrade => isMeant(gravityFields.Levels(upgrade), field.Level(upgrade), gravityFields.QuarkCost(field, upgrade, field.Level(upgrade))));

    private bool IsOne(GravitonData graviton)
    {
        foreach (var upgrade in OfGravitons)
        {
            var level = graviton.Level(upgrade);
            if (IsBargain(gravitons.Levels(upgrade), level, gravitons.QuarkCost(graviton, upgrade, level))) return true;
        }

        return false;
    }

    private bool IsBargain(IUpgradeLevels levels, int level, int quarkCost) =>
        levels.CanAdvance(level) && levels.TachyonCostAfter(level) == 0 && quarkCost <= wallet.ReturnResourceValue(ResourceTypeEnum.Quark) * Trifle;
}
