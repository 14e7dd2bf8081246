namespace Quenvell.Game.ECS;

/// <summary>
/// Pays for the site that the player has flown into: all that the wallet holds of what is still missing, again every two seconds.
/// </summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class PreBuildStructureCollectSystem(
    World world, GameTime time, StructureManager structures, ResourcesMediator wallet, PlayerStorageGate gate, ParticleCollectAnimation animation,
    BalancePlaces balances, SignalBus signalBus) : IWorldSystem
{
    private const double SecondsBetweenDeliveries = 2;

    private readonly Query _structures = world.Query<StructureComponentData, Transform, ProximityCircle>();
    private double _lockedUntil;

    public void Update()
    {
        if (time.Elapsed < _lockedUntil || gate.BlockResourceGameInteractions) return;
        var player = world.Get<Transform>(world.Singleton<PlayerCharacterComponentData>().Entity).Position;
        foreach (var site in _structures.InOrder())
        {
            var structure = world.Get<StructureComponentData>(site);
            var place = world.Get<Transform>(site);
            if (structure.IsBuilt || !world.Get<ProximityCircle>(site).Touches(place, player)) continue;
            Deliver(structure, place.Position);
            return;
        }
    }

    private void Deliver(in StructureComponentData structure, Vector3 place)
    {
        var delivered = structure.ResourcesToBuild;
        var given = structures.GetStructureResources(structure.StructureType).ToDictionary(
            static cost => cost.Key,
            cost => (int)Math.Min(Math.Floor(wallet.ReturnResourceValue(cost.Key)), cost.Value - delivered.GetValueOrDefault(cost.Key)));
        if (CollectionUtils.Sum(given) <= 0) return;
        _lockedUntil = time.Elapsed + SecondsBetweenDeliveries;
        animation.Burst(given, balances.Find, place);
        signalBus.Fire(new StructureResourcesUpdateSignal
        {
            UID = $"{structure.StructureType}",
            StructureGroupType = StructureGroupTypeEnum.Quantum,
            Resources = given,
        });
    }
}
