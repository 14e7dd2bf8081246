namespace Quenvell.Game;

internal static class GravitonLevels
{
    /// <summary>The level of an upgrade, to read and to raise.</summary>
    public static ref int Level(this GravitonData graviton, GravitonUpgradeTypeEnum upgrade)
    {
        switch (upgrade)
        {
            case GravitonUpgradeTypeEnum.Radius: return ref graviton.CurrentRadiusLevel;
            case GravitonUpgradeTypeEnum.CollectionSpeed: return ref graviton.CurrentCollectionSpeedLevel;
            case GravitonUpgradeTypeEnum.StorageCapacity: return ref graviton.CurrentStorageCapacityLevel;
            case GravitonUpgradeTypeEnum.OfflineCollectionAmountMultiplier: return ref graviton.CurrentOfflineCollectionAmountMultiplierLevel;
            case GravitonUpgradeTypeEnum.CollectionAmount: return ref graviton.CurrentCollectionAmountLevel;
            default: throw new ArgumentOutOfRangeException(nameof(upgrade), upgrade, "A graviton has no such upgrade.");
        }
    }
}
