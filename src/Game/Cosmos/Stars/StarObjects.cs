namespace Quenvell.Game;

/// <summary>Lets the star of the current solar system, or its core, notice the player.</summary>
public sealed class StarObjects(
    StarConfigurationsSO kinds, SpaceMediator space, SpaceAdapter world, StarExplosion explosion, GameECSViewsManager views, SignalBus signalBus,
    Lifetime lifetime) : IInitializable, ISpaceObjects
{
    /// <summary>Distance from the surface of the star.</summary>
    private const float Reach = 150;

    public void Initialize()
    {
        signalBus.Subscribe<StarStateUpdatedSignal>(signal => Reload(signal.GUID), lifetime);
        signalBus.Subscribe<StarCoreSpawnSignal>(signal => Reload(signal.UID), lifetime);
    }

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.Star is not { } star || star.CurrentStarState == StarStateEnum.Explosion || explosion.IsWatched(star)) return [];
        var kind = star.CurrentStarState == StarStateEnum.StarCore ? GameEntityTypeEnum.StarCore : GameEntityTypeEnum.Star;
        return [new SpaceObject(star.StarUID, kind, star.StarPosition, kinds.Stars[star.StarType].Radius + Reach)];
    }

    private void Reload(string uid)
    {
        if (space.ShownStar is { } star && star.StarUID == uid)
            world.Reload(new SpaceBuild(SpaceViewTypeEnum.SolarSystem, uid, views.CurrentTilePosition, star));
    }
}
