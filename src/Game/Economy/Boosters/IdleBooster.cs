namespace Quenvell.Game;

/// <summary>Reminds the player of the strongest booster, which makes their own flights as valuable as many hours of absence.</summary>
public sealed class IdleBooster(GlobalBoosters boosters, ResourcesMediator wallet, PlayerStorageManager storage, UpgradesManager upgrades, SpareResources spare)
{
    private const ResourceTypeEnum Strongest = ResourceTypeEnum.Boost10;

    /// <summary>The booster lasts for two minutes, which is enough for this many full storages.</summary>
    private const int MostLoads = 3;

    private static readonly int Factor = GlobalBoosters.Factors[$"{Strongest}"];

    private static readonly string Race = $"A race with ×{Factor}";

    /// <summary>What a full storage brings home with the booster.</summary>
    private double Load => Factor * storage.PlayerStorageCapacity;

    private bool IsIdle => boosters.Running is null && wallet.ReturnResourceValue(Strongest) >= 1;

    /// <summary>
    /// Returns the race. If the player can pay for more storage, returns that upgrade instead, since the race is worth more after it. Null if the player has no
    /// such booster, or while any booster runs.
    /// </summary>
    public Promise? Announce()
    {
        if (!IsIdle) return null;
        var storageNow = upgrades.StateOf(UpgradeTypeEnum.StorageCapacity);
        if (upgrades.CanBuy(UpgradeTypeEnum.StorageCapacity) && spare.Count(ResourceTypeEnum.Quark) >= storageNow.QuarkCost)
        {
            var next = NumberUtils.ToShortScale(Factor * upgrades.Levels(UpgradeTypeEnum.StorageCapacity).ValueAt(storageNow.Level + 1));
            return new Promise(PromiseKindEnum.Upgrade, "More storage", $"{Race} then brings {next}, not {NumberUtils.ToShortScale(Load)}");
        }

        return new Promise(PromiseKindEnum.Flight, Race, $"{ResourceTexts.Tell(ResourceTypeEnum.Quark, Load)} for each full storage")
        {
            Resource = Strongest, Field = MissionPlace.Singularity(LayerTypeEnum.QGP),
        };
    }

    /// <summary>
    /// Returns how many full storages bring these quarks if the player uses the booster. Null if they can't, if one booster isn't enough, or if a single flight
    /// is enough without it.
    /// </summary>
    public (string Name, double Loads)? FindRace(double quarks) =>
        IsIdle && quarks > storage.PlayerStorageCapacity && Math.Ceiling(quarks / Load) is <= MostLoads and var loads ? (Race, loads) : null;
}
