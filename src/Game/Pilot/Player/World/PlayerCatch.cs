namespace Quenvell.Game.ECS;

/// <summary>What the player collects in one tick, until the storage is full.</summary>
public sealed class PlayerCatch(World world, PlayerStorageManager storage, ParticleCollector collector, SignalBus signalBus)
{
    private readonly Dictionary<ResourceTypeEnum, int> _batch = [];
    private int _free;

    public void Begin()
    {
        _free = storage.FreeSpace;
        _batch.Clear();
    }

    /// <summary>Takes the particle if there is room for it.</summary>
    /// <param name="particle">The particle.</param>
    /// <param name="isHeld">Whether a graviton lets go of it.</param>
    public void Take(Entity particle, bool isHeld = false)
    {
        if (_free <= 0 || !world.TryGet<ParticleComponentData>(particle, out var kind) || world.Has<HeldParticleComponentData>(particle) != isHeld) return;
        collector.Collect(particle);
        CollectionUtils.AddValueToResources(_batch, kind.ResourceType, 1);
        _free--;
    }

    /// <summary>Puts everything into the storage.</summary>
    public void End()
    {
        if (_batch.Count == 0) return;
        collector.ReportCollected();
        signalBus.PlaySound(AudioClipTypeEnum.CollectSound);
        storage.UpdatePlayerStorage(_batch);
    }
}
