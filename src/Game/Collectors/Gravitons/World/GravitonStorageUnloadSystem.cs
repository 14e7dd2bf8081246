namespace Quenvell.Game.ECS;

/// <summary>
/// Hands the storage of a graviton to a player who flies past it or visits its field, ten particles at a time. The rest follows a player who flies on. A
/// graviton with a cosmic string sends everything home instead.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<GravitonComponentData>, Reads<Transform>]
public sealed class GravitonStorageUnloadSystem(
    World world, GameTime time, GravitonTouch touch, PlayerStorageManager storage, ParticleCollectAnimation animation, SignalBus signalBus) : IWorldSystem
{
    private const int ResourcesToCollect = 10;
    private const double WaitTimeToCollect = 0.4;

    /// <summary>Distance up to which the storage follows a player who has received a part of it.</summary>
    private const float Farthest = 150;

    private readonly Query _gravitons = world.Query<GravitonComponentData, Transform>();
    private double _handedOverAt = double.NegativeInfinity;
    private GravitonData? _giver;

    public void Update()
    {
        var free = storage.FreeSpace;
        if (storage.BlockResourceGameInteractions || time.Elapsed - _handedOverAt < WaitTimeToCollect) return;
        var player = world.PlayerPlace().Flat();
        foreach (var (held, place) in _gravitons.Each<GravitonComponentData, Transform>())
        {
            var graviton = held.Graviton;
            if (graviton == _giver && (graviton.CountStored() == 0 || Vector3.Distance(place.Position, player) >= Farthest)) _giver = null;
            if (graviton != _giver && !touch.IsAt(held, place.Position, player)) continue;
            if (graviton.HasConveyorBelt || graviton.CountStored() == 0) continue;
            if (free > 0 && HandOver(graviton, free)) return;
            _giver = null;
        }
    }

    private bool HandOver(GravitonData graviton, int free)
    {
        var most = ResourcesToCollect;
        var batch = new Dictionary<ResourceTypeEnum, int>();
        foreach (var (resource, amount) in graviton.ResourcesInStorage)
        {
            var taken = Math.Min(Math.Min(most, amount), free);
            if (taken <= 0) continue;
            batch[resource] = taken;
            (most, free) = (most - taken, free - taken);
        }

        if (batch.Count == 0) return false;
        _handedOverAt = time.Elapsed;
        _giver = graviton;
        signalBus.PlaySound(AudioClipTypeEnum.CollectSound);
        signalBus.Fire(new GravitonStorageUnloadSignal { GravitonUID = graviton.UID, ResourcesToUpdate = batch });
        storage.UpdatePlayerStorage(batch);
        animation.Burst(batch, graviton.WorldPosition);
        return true;
    }
}
