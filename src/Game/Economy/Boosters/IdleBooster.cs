namespace Quenvell.Game;

/// <summary>Reminds the player of the strongest booster, which makes their own flights as valuable as many hours of absence.</summary>
public sealed class IdleBooster(GlobalBoosters boosters, ResourcesMediator wallet, PlayerStorageManager storage)
{
    private const ResourceTypeEnum Strongest = ResourceTypeEnum.Boost10;

    /// <summary>Returns null if the player has no such booster, or while any booster runs.</summary>
    public Promise? Announce()
    {
        if (boosters.Running is not null || wallet.ReturnResourceValue(Strongest) < 1) return null;
        var factor = GlobalBoosters.Factors[$"{Strongest}"];
        var gain = ResourceTexts.Tell(ResourceTypeEnum.Quark, factor * storage.PlayerStorageCapacity);
        return new Promise(PromiseKindEnum.Flight, $"A race with ×{factor}", $"{gain} for each full storage")
        {
            Resource = Strongest, Field = MissionPlace.Singularity(LayerTypeEnum.QGP),
        };
    }
}
