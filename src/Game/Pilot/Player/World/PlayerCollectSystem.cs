namespace Quenvell.Game.ECS;

/// <summary>
/// Gathers what drifts within the player's reach, as much as he can carry. Inside the singularity he only unloads. While
/// he rests he leaves what would hurt him where a string brings it home without him.
/// </summary>
[Requires<PlayerCharacterComponentData>, Reads<Transform>, Writes<ParticleComponentData>]
public sealed class PlayerCollectSystem(
    World world,
    ProximityGrid grid,
    PlayerStorageManager storage,
    UpgradesManager upgrades,
    InitialSingularityReach singularity,
    DamageConfigurationSO dangers,
    GravitonMediator gravitons,
    ParticleCollectAnimation animation,
    SignalBus signalBus) : IWorldSystem
{
    private readonly PlayerPace _pace = new();
    private readonly Dictionary<ResourceTypeEnum, int> _batch = [];

    public void Update()
    {
        var free = storage.FreeSpace;
        if (storage.BlockResourceGameInteractions || free == 0) return;
        var player = world.Get<Transform>(world.Singleton<PlayerCharacterComponentData>().Entity).Position;
        var isResting = _pace.IsSlow(player, GameTime.TickSeconds);
        if (singularity.Covers(player)) return;
        _batch.Clear();
        foreach (var particle in grid.Near(player, upgrades.GetUpgradeValue(UpgradeTypeEnum.CollectRadius), (uint)CollisionLayerEnum.Particle))
        {
            if (!world.TryGet<ParticleComponentData>(particle, out var kind) || world.Has<HeldParticleComponentData>(particle)) continue;
            if (isResting && dangers.ParticleDamageData.ContainsKey(kind.ResourceType) && IsBroughtHome(particle)) continue;
            animation.Collect(particle);
            CollectionUtils.AddValueToResources(_batch, kind.ResourceType, 1);
            if (--free == 0) break;
        }

        if (_batch.Count > 0) Report();
    }

    private bool IsBroughtHome(Entity particle) =>
        world.TryGet<HotSpotParticleComponentData>(particle, out var field) && gravitons.GetGravitonOn(field.OwnerUID) is { ConnectedConveyorUID.Length: > 0 };

    private void Report()
    {
        animation.ReportCollected();
        signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.CollectSound });
        storage.UpdatePlayerStorage(_batch);
    }
}
