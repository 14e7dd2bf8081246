namespace Quenvell.Game.ECS;

/// <summary>
/// Brings to a building site all that the wallet holds of what is still missing there, as soon as the player comes to rest: who only flies across it keeps his
/// savings. A moment passes until the next delivery.
/// </summary>
public sealed class SiteDelivery(
    GameTime time, StructureManager structures, ResourcesMediator wallet, PlayerStorageManager storage, PlayerPace pace, ParticleCollectAnimation animation,
    BalancePlaces balances, WindowsModel windows, SignalBus signalBus)
{
    private const double SecondsBetweenDeliveries = 2;
    private const double SecondsBetweenLooks = 0.1;

    private double _lockedUntil;
    private (Vector3 Place, double Until) _invitation;

    /// <summary>Nobody pays for what he can't see, nor with a gift that he is just taking.</summary>
    public bool IsReady => time.Elapsed >= _lockedUntil && !storage.BlockResourceGameInteractions && !windows.CoversWorld;

    /// <summary>The player flies over this site with something that it lacks. It would take that if he stayed.</summary>
    public bool Invites(Vector3 site) => time.Elapsed < _invitation.Until && site == _invitation.Place;

    /// <summary>The player is at a site.</summary>
    /// <param name="site">What is built there, and what was delivered so far.</param>
    /// <param name="place">Where it lies.</param>
    /// <param name="delivery">Says whose it is and how much dearer than usual.</param>
    public void Bring((StructureTypeEnum Type, Dictionary<ResourceTypeEnum, int> Resources) site, Vector3 place, StructureResourcesUpdateSignal delivery)
    {
        var missing = structures.GetStructureResources(site.Type)
            .ToDictionary(static cost => cost.Key, cost => cost.Value * delivery.CostMultiplier - site.Resources.GetValueOrDefault(cost.Key));
        delivery.Resources = missing.ToDictionary(static due => due.Key, due => (int)Math.Min(Math.Floor(wallet.ReturnResourceValue(due.Key)), due.Value));

        // A price may have fallen below what was paid: then the rest comes back, and the site is complete.
        var hasNothing = missing.Values.Any(static due => due > 0) && delivery.Resources.Values.All(static given => given <= 0);
        if (hasNothing || !pace.IsResting)
        {
            _lockedUntil = time.Elapsed + SecondsBetweenLooks;
            if (!hasNothing) _invitation = (place, _lockedUntil + SecondsBetweenLooks);
            return;
        }

        _lockedUntil = time.Elapsed + SecondsBetweenDeliveries;
        animation.Burst(delivery.Resources, balances.Find, place);
        signalBus.Fire(delivery);
    }
}
