namespace Quenvell.Game.ECS;

/// <summary>
/// What the player collects in one tick, until the storage is full. Then other particles give way to what the mission asks for. A resting player leaves
/// harmful particles to a connected cosmic string. New particles of a field are only taken once they are visible, so that a graviton there gets them first.
/// There is always room for what a star has thrown out, since its core is useless until all is gathered. There is also room for a tachyon.
/// </summary>
public sealed class PlayerCatch(
    World world, PlayerPace pace, PlayerStorageManager storage, DamageConfigurationSO dangers, GravitonMediator gravitons, ParticleCollector collector,
    GameTime time, SignalBus signalBus)
{
    private readonly Dictionary<ResourceTypeEnum, int> _batch = [];
    private int _free;
    private bool _isRefusing;

    public void Begin()
    {
        (_free, _isRefusing) = (storage.FreeSpace, false);
        _batch.Clear();
    }

    /// <summary>Takes the particle if there is room for it.</summary>
    /// <param name="particle">The particle.</param>
    /// <param name="isHeld">Whether a graviton lets go of it.</param>
    public void Take(Entity particle, bool isHeld = false)
    {
        if (!world.TryGet<ParticleComponentData>(particle, out var kind) || world.Has<HeldParticleComponentData>(particle) != isHeld) return;
        if (world.TryGet<ParticleComingComponentData>(particle, out var coming) && coming.Time > time.Elapsed) return;
        if (pace.IsSlow && dangers.ParticleDamageData.ContainsKey(kind.ResourceType) && IsBroughtHome(particle)) return;
        var isTachyon = kind.ResourceType == ResourceTypeEnum.Tachyon;
        var fitsAlways = isTachyon || world.Has<StarExplosionParticleComponentData>(particle);
        if (!fitsAlways && _free + storage.GivingWayTo(kind.ResourceType) <= 0)
        {
            _isRefusing = true;
            return;
        }

        collector.Collect(particle);
        CollectionUtils.AddValueToResources(_batch, kind.ResourceType, 1);
        _free--;
    }

    /// <summary>Puts everything into the storage.</summary>
    public void End()
    {
        if (_batch.Count > 0)
        {
            collector.ReportCollected();
            signalBus.PlaySound(AudioClipTypeEnum.CollectSound);
            storage.UpdatePlayerStorage(_batch);
        }

        if (_isRefusing) storage.NoteRefusal();
    }

    private bool IsBroughtHome(Entity particle) =>
        world.TryGet<HotSpotParticleComponentData>(particle, out var field) && gravitons.GetGravitonOn(field.OwnerUID) is { HasConveyorBelt: true };
}
