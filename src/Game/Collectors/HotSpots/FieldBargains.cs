namespace Quenvell.Game;

/// <summary>Finds fields and gravitons with upgrades that the player can pay for, or that cost them next to nothing.</summary>
public sealed class FieldBargains(
    GravityFieldsManager gravityFields, MagneticFieldUpgrades gluonFields, GravitonManager gravitons, UpgradeSale sale, ResourcesMediator wallet)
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
        HotSpotData field, GravityFieldsUpgradeTypeEnum[] ofGravity, MagneticFieldsUpgradeTypeEnum[] ofGluons, Func<UpgradeState, bool> isMeant) =>
        field.FieldType == HotSpotFieldTypeEnum.Magnetic
            ? Array.Exists(ofGluons, upgrade => isMeant(gluonFields.StateOf(field, upgrade)))
            : Array.Exists(ofGravity, upgrade => isMeant(gravityFields.StateOf(field, upgrade)));

    private bool IsOne(GravitonData graviton)
    {
        foreach (var upgrade in OfGravitons) if (IsBargain(gravitons.StateOf(graviton, upgrade))) return true;
        return false;
    }

    private bool IsBargain(UpgradeState upgrade) =>
        upgrade is { CanAdvance: true, TachyonCost: 0 } && upgrade.QuarkCost <= wallet.ReturnResourceValue(ResourceTypeEnum.Quark) * Trifle;
}
