namespace Quenvell.Game;

/// <summary>Reminds the player of the strongest booster, which makes their own flights as valuable as many hours of absence.</summary>
public sealed class IdleBooster(GlobalBoosters boosters, ResourcesMediator wallet, PlayerStorageManager storage, UpgradesManager upgrades, SpareResources spare)
{
    private const ResourceTypeEnum Strongest = ResourceTypeEnum.Boost10;
    private const UpgradeTypeEnum Storage = UpgradeTypeEnum.StorageCapacity;

    /// <summary>The booster lasts for two minutes, which is enough for this many full storages.</summary>
    private const int MostLoads = 3;

    private static readonly int Factor = GlobalBoosters.Factors[$"{Strongest}"];

    private static readonly string Race = $"A race with ×{Factor}";

    /// <summary>What a full storage brings home with the booster.</summary>
    private double Load => Factor * storage.PlayerStorageCapacity;

    private bool IsIdle => boosters.Running is null && wallet.ReturnResourceValue(Strongest) >= 1;

    /// <summary>Whether the player can pay for more storage, with which a race is worth more.</summary>
    public bool IsWorthMoreSoon => upgrades.CanBuy(Storage) && spare.Count(ResourceTypeEnum.Quark) >= upgrades.StateOf(Storage).QuarkCost;

    /// <summary>
    /// Returns the race, or first the upgrade that makes it worth more. Null if the player has no such booster, or while any booster runs.
    /// </summary>
    public Promise? Announce() => !IsIdle ? null
        : IsWorthMoreSoon ? new Promise(PromiseKindEnum.Upgrade, "More storage", $"{Race} then brings {TellNextLoad()}, not {NumberUtils.ToShortScale(Load)}")
        : new Promise(PromiseKindEnum.Flight, Race, $"{ResourceTexts.Tell(ResourceTypeEnum.Quark, Load)} for each full storage")
        {
            Resource = Strongest, Field = MissionPlace.Singularity(LayerTypeEnum.QGP),
        };

    /// <summary>
    /// Returns how many full storages bring these quarks if the player uses the booster. Null if they can't, if one booster isn't enough, or if a single flight
    /// is enough without it.
    /// </summary>
    public (string Name, double Loads)? FindRace(double quarks) =>
        IsIdle && quarks > storage.PlayerStorageCapacity && Math.Ceiling(quarks / Load) is <= MostLoads and var loads ? (Race, loads) : null;

    private string TellNextLoad() =>
        NumberUtils.ToShortScale(Factor * upgrades.Levels(Storage).ValueAt(upgrades.GetUpgradeLevel(Storage) + 1));
}
