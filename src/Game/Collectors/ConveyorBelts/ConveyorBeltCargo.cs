namespace Quenvell.Game;

/// <summary>What a load is worth: takes it from the wallet, and unloads it there or in a graviton's field.</summary>
public sealed class ConveyorBeltCargo(
    LayersModel layers, GravitonManager gravitons, MagneticFieldsMediator fields, ResourcesMediator resources, GlobalBoosters boosters,
    SignalBus signalBus, ILogger<ConveyorBeltCargo> logger)
{
    public bool IsKnown(ParticleTypeEnum particle) => layers.ResourceTypeByParticleTypeLookup.ContainsKey(particle);

    /// <summary>Takes it from the wallet, if all of it is there.</summary>
    public bool TryTake(ParticleTypeEnum[] particles) => resources.TryPay(Count(particles));

    /// <param name="particles">What it is.</param>
    /// <param name="arrival">In Unix seconds. It may have been while nobody played.</param>
    public void BringHome(ParticleTypeEnum[] particles, double arrival) => boosters.Pay(Count(particles), arrival);

    /// <summary>What the field does not take goes back to the wallet, without a booster's gain.</summary>
    public void Feed(string gravitonUid, ParticleTypeEnum[] particles)
    {
        var load = Count(particles);
        var taken = gravitons.GetGravitonDataByGUID(gravitonUid) is { } graviton ? fields.Feed(graviton.ParentUID, load) : [];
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
