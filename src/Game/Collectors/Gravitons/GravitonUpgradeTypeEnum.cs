namespace Quenvell.Game;

public enum GravitonUpgradeTypeEnum
{
    None = 0,
    Radius = 1,
    CollectionSpeed = 2,
    StorageCapacity = 3,
    OfflineCollectionAmountMultiplier = 4,
    CollectionAmount = 5,
}
