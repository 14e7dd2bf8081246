namespace Quenvell.Game.ECS;

/// <summary>
/// Delivers resources from the wallet to a building site when the player rests there. A player who only flies across pays nothing. The next delivery follows
/// after a pause.
/// </summary>
public sealed class SiteDelivery(
    GameTime time, StructureManager structures, ResourcesMediator wallet, PlayerStorageManager storage, PlayerPace pace, ParticleCollectAnimation animation,
    BalancePlaces balances, SignalBus signalBus)
{
    private const double SecondsBetweenDeliveries = 2;

    private double _lockedUntil;

    public bool IsReady => time.Elapsed >= _lockedUntil && pace.IsResting && !storage.BlockResourceGameInteractions;

    /// <summary>Called while the player rests at a site.</summary>
    /// <param name="site">The type of the building, and what was delivered so far.</param>
    /// <param name="delivery">Identifies the site and contains the cost multiplier. The resources are filled in here.</param>
    public void Bring((StructureTypeEnum Type, Dictionary<ResourceTypeEnum, int> Resources) site, Vector3 place, StructureResourcesUpdateSignal delivery)
    {
        var missing = structures.GetMissing(site.Type, site.Resources, delivery.CostMultiplier);
        delivery.Resources = missing.ToDictionary(static due => due.Key, due => (int)Math.Min(Math.Floor(wallet.ReturnResourceValue(due.Key)), due.Value));

        // If a price has fallen below what was paid, the amount is negative. The excess is returned, and the site is complete.
        if (missing.Values.Any(static due => due > 0) && delivery.Resources.Values.All(static given => given <= 0)) return;
        _lockedUntil = time.Elapsed + SecondsBetweenDeliveries;
        animation.Burst(delivery.Resources, balances.Find, place);
        signalBus.Fire(delivery);
    }
}
