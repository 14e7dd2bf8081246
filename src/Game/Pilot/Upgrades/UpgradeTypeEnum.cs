/*
 * Keys both the saved levels in UpgradesManager and the level tables in UpgradesConfigurationSO.
 */
namespace Quenvell.Game;

/// <summary>The upgrades of the pilot.</summary>
public enum UpgradeTypeEnum
{
    None = 0,
    StorageCapacity = 1,
    FlyingSpeed = 2,
    CollectSpeed = 3,
    CollectRadius = 4,
    TravelingSpeed = 5,
    PlayerHealth = 6,
    OfflineTimeInMinutes = 7,
}
