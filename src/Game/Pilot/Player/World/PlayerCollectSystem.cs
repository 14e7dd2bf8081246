namespace Quenvell.Game.ECS;

/// <summary>
/// Gathers what drifts within the player's reach, as much as he can carry, and leaves room for what he is after. Inside the singularity he only unloads. While
/// he rests he leaves what would hurt him where a string brings it home without him. A field at which he stays gives him all that circles there. Its last
/// particles come from farther away also to who flies by, since it gets no new ones before it is empty, and so do the last that a lesson asks for.
/// </summary>
[Requires<PlayerCharacterComponentData>, Reads<Transform>, Writes<ParticleComponentData>]
public sealed class PlayerCollectSystem(
    World world, ProximityGrid grid, PlayerPace pace, PlayerStorageManager storage, UpgradesManager upgrades, GenericFieldsManager fields,
    VisitedField visited, InitialSingularityReach singularity, DamageConfigurationSO dangers, GravitonMediator gravitons, ParticleCollectAnimation animation,
    SignalBus signalBus)
    : IWorldSystem
{
    private const int Last = 3;
    private const float FartherForLast = 2;

    /// <summary>So far outside a field its particles may be pushed.</summary>
    private const float Outskirts = 5;

    private readonly Query _wanted = world.Query<TutorialParticleComponentData, ParticleComponentData>();
    private readonly Dictionary<ResourceTypeEnum, int> _batch = [];
    private int _free;

    public void Update()
    {
        _free = storage.FreeSpace;
        if (storage.BlockResourceGameInteractions || _free == 0) return;
        var player = world.PlayerPlace();
        if (singularity.Covers(player)) return;
        _batch.Clear();
        var reach = upgrades.GetUpgradeValue(UpgradeTypeEnum.CollectRadius);
        Gather(player, reach, static (_, _) => true);
        Gather(player, reach * FartherForLast, static (system, particle) => system.IsLast(particle));
        if (visited.Current is { } field && Vector3.Distance(field.Place, player with { Y = 0 }) < field.Radius + reach)
            Gather(field.Place, field.Radius + Outskirts, static (system, particle) => system.IsOfVisited(particle));
        if (_batch.Count > 0) Report();
    }

    private void Gather(Vector3 place, float reach, Func<PlayerCollectSystem, Entity, bool> isMeant)
    {
        foreach (var particle in grid.Near(place, reach, (uint)CollisionLayerEnum.Particle))
        {
            if (_free == 0) return;
            if (!world.TryGet<ParticleComponentData>(particle, out var kind) || world.Has<HeldParticleComponentData>(particle)) continue;
            if (!isMeant(this, particle) || (pace.IsSlow && dangers.ParticleDamageData.ContainsKey(kind.ResourceType) && IsBroughtHome(particle)))
                continue;
            if (_free <= storage.KeptFrom(kind.ResourceType) && !_wanted.Has(particle)) continue;
            animation.Collect(particle);
            CollectionUtils.AddValueToResources(_batch, kind.ResourceType, 1);
            _free--;
        }
    }

    private bool IsLast(Entity particle) => _wanted.Has(particle)
        ? _wanted.Count <= Last
        : world.TryGet<HotSpotParticleComponentData>(particle, out var field)
            && fields.GetHotSpotDataByGUID(field.OwnerUID).HotSpot is { ParticlesRemainToCollect: <= Last };

    private bool IsOfVisited(Entity particle) =>
        world.TryGet<HotSpotParticleComponentData>(particle, out var field) && field.OwnerUID == visited.Current?.OwnerUID;

    private bool IsBroughtHome(Entity particle) =>
        world.TryGet<HotSpotParticleComponentData>(particle, out var field) && gravitons.GetGravitonOn(field.OwnerUID) is { ConnectedConveyorUID.Length: > 0 };

    private void Report()
    {
        animation.ReportCollected();
        signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.CollectSound });
        storage.UpdatePlayerStorage(_batch);
    }
}
