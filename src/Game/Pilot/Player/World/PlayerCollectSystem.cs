/*
 * Gathers the loose particles around the player into one batch per update and hands it to the
 * storage in a single call. Blocked interactions, a full storage and the singularity end the
 * update before the grid is searched. Each particle goes to the collector as it is found, while
 * the report, the sound and the storage update follow once, and only for a batch that isn't empty.
 */
namespace Quenvell.Game.ECS;

/// <summary>Collects free particles within the player's reach until the storage is full. Inside the singularity nothing is collected.</summary>
[Requires<PlayerCharacterComponentData>, Reads<Transform>, Writes<ParticleComponentData>]
public sealed class PlayerCollectSystem(
    World world, ProximityGrid grid, PlayerStorageManager storage, CollectionReach ring, InitialSingularityReach singularity, ParticleCollector collector,
    SignalBus signalBus) : IWorldSystem
{
    private readonly Dictionary<ResourceTypeEnum, int> _batch = [];

    public void Update()
    {
        var free = storage.FreeSpace;
        if (storage.BlockResourceGameInteractions || free == 0) return;
        var player = world.PlayerPlace();
        if (singularity.Covers(player)) return;
        _batch.Clear();
        foreach (var particle in grid.Near(player, ring.Radius, (uint)CollisionLayerEnum.Particle))
        {
            if (!world.TryGet<ParticleComponentData>(particle, out var kind) || world.Has<HeldParticleComponentData>(particle)) continue;
            collector.Collect(particle);
            CollectionUtils.AddValueToResources(_batch, kind.ResourceType, 1);
            // With 3 free places and 10 particles in reach, the loop ends after the third, so the
            // batch can't exceed the space read at the start.
            if (--free == 0) break;
        }

        if (_batch.Count == 0) return;
        collector.ReportCollected();
        signalBus.PlaySound(AudioClipTypeEnum.CollectSound);
        storage.UpdatePlayerStorage(_batch);
    }
}
