/*
 * Looks for an unfinished site whose circle touches the player and hands it to SiteDelivery, which
 * works out the amounts and fires the signal. SiteDelivery also decides when the next delivery may
 * happen.
 */
namespace Quenvell.Game.ECS;

/// <summary>Pays for the building site that the player has flown into.</summary>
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
            if (structure.IsBuilt || !world.Get<ProximityCircle>(site).Touches(place, player)) continue;
            // Bring fills in the signal's resources, so they are left out here.
            delivery.Bring((structure.StructureType, structure.ResourcesToBuild), place.Position, new StructureResourcesUpdateSignal
            {
                UID = $"{structure.StructureType}",
                StructureGroupType = StructureGroupTypeEnum.Quantum,
            });
            // At most one site is served per tick, the first match in the query's order, even if
            // the wallet has nothing for it.
            return;
        }
    }
}
