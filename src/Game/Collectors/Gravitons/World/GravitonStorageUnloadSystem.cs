/*
 * Moves stored particles from a graviton to the player in small batches. Update looks for the
 * first graviton in reach that has something stored, and HandOver picks the batch, announces it
 * and books it to the player. The time of the last batch is kept between updates and spaces the
 * batches out.
 */
namespace Quenvell.Game.ECS;

/// <summary>Hands the storage of a graviton to a player who flies over it, ten particles at a time.</summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<GravitonComponentData>, Reads<Transform>]
public sealed class GravitonStorageUnloadSystem(
    World world, GameTime time, PlayerStorageManager storage, ParticleCollectAnimation animation, SignalBus signalBus) : IWorldSystem
{
    private const int ResourcesToCollect = 10;
    private const double WaitTimeToCollect = 0.4;

    private readonly Query _gravitons = world.Query<GravitonComponentData, Transform>();
    /// <summary>
    /// Elapsed time minus negative infinity is infinite, so the first batch never has to wait.
    /// </summary>
    private double _handedOverAt = double.NegativeInfinity;

    public void Update()
    {
        if (storage.BlockResourceGameInteractions || time.Elapsed - _handedOverAt < WaitTimeToCollect) return;
        var player = world.PlayerPlace().Flat();
        foreach (var (held, place) in _gravitons.Each<GravitonComponentData, Transform>())
        {
            if (Vector3.Distance(place.Position, player) >= held.UnloadDistance || held.Graviton.CountStored() == 0) continue;
            if (storage.FreeSpace > 0) HandOver(held.Graviton, Math.Min(storage.FreeSpace, ResourcesToCollect));
            // The first stocked graviton in reach ends the search, even if a full player storage
            // prevents the handover, so an update moves at most one batch.
            return;
        }
    }

    private void HandOver(GravitonData graviton, int most)
    {
        _handedOverAt = time.Elapsed;
        var batch = new Dictionary<ResourceTypeEnum, int>();
        // The limit is shared by all resources. With a limit of 7 and stocks of 4 and 9, it takes
        // 4 of the first and 3 of the second. Whatever follows gets 0 and stays out of the batch.
        foreach (var (resource, amount) in graviton.ResourcesInStorage)
        {
            var taken = Math.Min(most, amount);
            if (taken <= 0) continue;
            batch[resource] = taken;
            most -= taken;
        }

        signalBus.PlaySound(AudioClipTypeEnum.CollectSound);
        // Sent after the loop, so that a listener can change the graviton's storage without
        // disturbing the enumeration.
        signalBus.Fire(new GravitonStorageUnloadSignal { GravitonUID = graviton.UID, ResourcesToUpdate = batch });
        storage.UpdatePlayerStorage(batch);
        animation.Burst(batch, graviton.WorldPosition);
    }
}
