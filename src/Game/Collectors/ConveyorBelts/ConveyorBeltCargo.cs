namespace Quenvell.Game;

/// <summary>Moves the loads of cosmic strings into and out of the wallet, and into the fields of gravitons.</summary>
public sealed class ConveyorBeltCargo(
    LayersModel layers, GravitonManager gravitons, MagneticFieldsMediator fields, ResourcesMediator wallet, GlobalBoosters boosters,
    SignalBus signalBus, ILogger<ConveyorBeltCargo> logger)
{
    public bool IsKnown(ParticleTypeEnum particle) => layers.ResourceTypeByParticleTypeLookup.ContainsKey(particle);

    /// <summary>Pays for the load from the wallet, or returns false and takes nothing if the wallet can't cover all of it.</summary>
    public bool TryTake(ParticleTypeEnum[] particles) => wallet.TryPay(Count(particles));

    /// <param name="arrival">Unix time in seconds. May lie in the past if the load arrived while the game was closed.</param>
    public void BringHome(ParticleTypeEnum[] particles, double arrival) => boosters.Pay(Count(particles), arrival);

    /// <summary>Feeds the field of the graviton. What the field has no room for returns to the wallet, without the gain of boosters.</summary>
    public void Feed(string gravitonUid, ParticleTypeEnum[] particles, double arrival)
    {
        var load = Count(particles);
        var taken = gravitons.GetGravitonDataByGUID(gravitonUid) is { } graviton ? fields.Feed(graviton.ParentUID, load, arrival) : [];
        var refused = CollectionUtils.SubDictionaryByKeys(load, taken).Where(static pair => pair.Value > 0)
            .ToDictionary(pair => pair.Key, pair => (double)pair.Value);
        if (refused.Count > 0) signalBus.Fire(new BonusResourcesSignal { Resources = refused, IsForceSave = true });
    }

    private Dictionary<ResourceTypeEnum, int> Count(ParticleTypeEnum[] particles)
    {
        var counts = new Dictionary<ResourceTypeEnum, int>();
        foreach (var particle in particles)
        {
            if (layers.ResourceTypeByParticleTypeLookup.TryGetValue(particle, out var resource))
            {
                CollectionUtils.AddValueToResources(counts, resource, 1);
            }
            else
            {
                logger.LogWarning(
                    "Particle of type ({Particle}) was not present or ceased to exist in lookup after conveyor time signal was pushed.", particle);
            }
        }

        return counts;
    }
}
