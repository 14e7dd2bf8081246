namespace Quenvell.Game.ECS;

/// <summary>Pays for the building site that the player has reached. Either the pilot or the ground that appears below them must be inside the ring.</summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<StructureComponentData>, Reads<Transform>, Reads<StructureComponentData>]
public sealed class PreBuildStructureCollectSystem(World world, SiteDelivery delivery) : IWorldSystem
{
    private readonly Query _structures = world.Query<StructureComponentData, Transform, ProximityCircle>();

    public void Update()
    {
        if (!delivery.IsReady) return;
        var player = world.PlayerPlace();
        foreach (var site in _structures.InOrder())
        {
            var structure = world.Get<StructureComponentData>(site);
            var place = world.Get<Transform>(site);
            var circle = world.Get<ProximityCircle>(site);
            if (structure.IsBuilt || !(circle.Touches(place, player) || circle.Touches(place, player + FieldSpawner.SeenBeyond))) continue;
            delivery.Bring((structure.StructureType, structure.ResourcesToBuild), place.Position, new StructureResourcesUpdateSignal
            {
                UID = $"{structure.StructureType}",
                StructureGroupType = StructureGroupTypeEnum.Quantum,
            });
            return;
        }
    }
}
