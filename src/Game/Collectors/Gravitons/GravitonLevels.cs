namespace Quenvell.Game;

internal static class GravitonLevels
{
    /// <summary>Returns a reference, so that the level can also be raised.</summary>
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
