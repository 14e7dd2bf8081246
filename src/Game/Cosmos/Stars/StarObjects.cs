namespace Quenvell.Game;

/// <summary>Lets the star of the current solar system, or its core, notice the player.</summary>
public sealed class StarObjects(
    SpaceMediator space, SpaceAdapter world, StarExplosion explosion, GameECSViewsManager views, SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ISpaceObjects
{
    /// <summary>Distance at which a star notices the player. They arrive within it, and the planets circle outside.</summary>
    private const float Reach = 125;

    /// <summary>Distance at which a core notices the player. The remains of the star lie within it.</summary>
    private const float ReachOfCore = 200;

    public void Initialize()
    {
        signalBus.Subscribe<StarStateUpdatedSignal>(signal => Reload(signal.GUID), lifetime);
        signalBus.Subscribe<StarCoreSpawnSignal>(signal => Reload(signal.UID), lifetime);
    }

    public IEnumerable<SpaceObject> FindObjects(SpaceBuild build)
    {
        if (build.Star is not { } star || star.CurrentStarState == StarStateEnum.Explosion || explosion.IsWatched(star)) return [];
        var (kind, reach) = star.CurrentStarState == StarStateEnum.StarCore ? (GameEntityTypeEnum.StarCore, ReachOfCore) : (GameEntityTypeEnum.Star, Reach);
        return [new SpaceObject(star.StarUID, kind, star.StarPosition, reach)];
    }

    private void Reload(string uid)
    {
        if (space.ShownStar is { } star && star.StarUID == uid)
            world.Reload(new SpaceBuild(SpaceViewTypeEnum.SolarSystem, uid, views.CurrentTilePosition, star));
    }
}
