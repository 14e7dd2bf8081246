namespace Quenvell.Game.ECS;

/// <summary>Pays for the star site that the player has come to, once they have learned about stars. Each further star costs more.</summary>
[After<PlayerCollectSystem>, Requires<PlayerCharacterComponentData>, Requires<SpaceObject>, Reads<Transform>, Reads<SpaceObject>]
public sealed class PreBuildSimplifiedSolarSystemCollectSystem(
    World world, SiteDelivery delivery, StarSites sites, StructureManager structures, StarMediator stars, BlackHoleMediator blackHoles, SpaceMediator space,
    TutorialManager tutorials, SignalBus signalBus, Lifetime lifetime) : IWorldSystem, IInitializable
{
    private readonly Query _objects = world.Query<SpaceObject, Transform, ProximityCircle>();
    private bool _isUnlocked;

    private bool IsUnlocked => _isUnlocked = _isUnlocked || tutorials.IsTutorialDone(TutorialTypeEnum.BuildingStarTutorial)
        || stars.GetDataFromSave() is { Count: > 0 } || blackHoles.GetDataFromSave() is { Count: > 0 };

    public void Initialize() => signalBus.Subscribe<UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal>(() => _isUnlocked = true, lifetime);

    public void Update()
    {
        if (!delivery.IsReady || !IsUnlocked) return;
        var player = world.PlayerPlace();
        foreach (var entity in _objects.InOrder())
        {
            var (found, place) = (world.Get<SpaceObject>(entity), world.Get<Transform>(entity));
            if (found.GameEntityType != GameEntityTypeEnum.PreBuildSimplifiedSolarSystem) continue;
            if (!world.Get<ProximityCircle>(entity).Touches(place, player)) continue;
            if (structures.GetDataFromSave(found.UID) is not { IsBuilt: false } site) continue;
            delivery.Bring((site.StructureType, site.Resources), place.Position, new StructureResourcesUpdateSignal
            {
                UID = site.UID,
                ParentUID = space.GetCurrentGalaxySector(),
                StructureGroupType = StructureGroupTypeEnum.Star,
                CostMultiplier = sites.CostMultiplier,
            });
            return;
        }
    }
}
