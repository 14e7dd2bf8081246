/*
 * Turns the leftover particles of the current star into resources for a fixed price. TrySell takes
 * the payment, removes the particles, credits the resources at once and leaves only the effect and
 * its sound for later. Separately, Initialize lets a signal start the system that collects the
 * particles in the world; TrySell doesn't fire that signal itself.
 */
namespace Quenvell.Game;

/// <summary>Sells all particles that are left around the current star, for players who don't want to catch them one by one.</summary>
public sealed class StardustSale(
    ECSManagerSystem world, StarManager stars, LayersModel layers, SpaceMediator space, ResourcesMediator wallet, PlayerManager player, SignalBus signalBus,
    Waits waits, Lifetime lifetime) : IInitializable
{
    /// <summary>Price in tachyons.</summary>
    public const int Price = 1;

    private const double MillisecondsToArrive = 1050;

    public void Initialize() => signalBus.Subscribe<StarExplosionParticleAutoCollectSignal>(
        () => world.StartScenario(
            new Scenario((SystemTypeEnum.StarExplosionParticleAutoCollectSystem, new StarExplosionParticleAutoCollectSystemParameters()))),
        lifetime);

    /// <summary>Returns false if there are no particles or the player can't pay.</summary>
    internal bool TrySell()
    {
        if (space.GetCurrentSolarSystem() is not { } system || stars.GetDataFromSave(system) is not { PersistentParticlesToCollect.Count: > 0 } star)
            return false;
        // Comes after the check for particles, so that the player never pays when there is nothing
        // to sell.
        if (!wallet.TryPay(ResourceTypeEnum.Tachyon, Price)) return false;
        var resources = new Dictionary<ResourceTypeEnum, int>();
        // Particle types that share a resource are added up: 3 of one and 2 of another give 5.
        foreach (var (particle, count) in stars.TakePersistentParticles(star))
            CollectionUtils.AddValueToResources(resources, layers.ResourceTypeByParticleTypeLookup[particle], count);
        // Credited before the wait below, so the player's gain doesn't depend on the effect being
        // reached.
        signalBus.Fire(ResourcesSignal.Add(resources));
        signalBus.PlaySound(AudioClipTypeEnum.StarExplosionParticleAutoCollectSound);
        waits.Start(async () =>
        {
            await waits.Milliseconds(MillisecondsToArrive, lifetime);
            // The position is read after the wait, because the player may have moved meanwhile.
            // Without one, the effect starts at the star.
            signalBus.Fire(new StarExplosionParticleAutoCollectUIFXSignal
            {
                SpawnPosition = player.GetPlayerPosition() ?? star.StarPosition,
                Resources = resources,
            });
            signalBus.PlaySound(AudioClipTypeEnum.UnloadStorageSound);
        });
        return true;
    }
}
