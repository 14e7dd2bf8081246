namespace Quenvell.Adapter;

/// <summary>Builds a view of space in the world, from the steps and things of all features.</summary>
public sealed class SpaceAdapter(
    ECSManagerSystem world, PlayerManager player, Func<IEnumerable<ISpaceSteps>> features, Func<IEnumerable<ISpaceObjects>> objects)
{
    /// <summary>Empties the world and builds the view.</summary>
    public void Show(SpaceBuild build)
    {
        world.StartScenario(new Scenario((SystemTypeEnum.LayerCleanerSystem, new LayerCleanerSystemParameters())));
        var steps = features().SelectMany(feature => feature.StepsFor(build)).Concat(OwnSteps(build)).OrderBy(static step => step.Place);
        world.StartScenario(new Scenario([.. steps.Select(static step => (step.SystemType, step.Parameters))]));
    }

    /// <summary>Moves the tiles along with the player.</summary>
    public void UpdateView(Vector2Int tilePosition) => world.StartScenario(new Scenario(
        (SystemTypeEnum.LayerSystem, new LayerSystemParameters { TilePosition = tilePosition }),
        (SystemTypeEnum.TilesSystem, new TilesSystemParameters())));

    /// <summary>Updates the view after a thing has come or gone.</summary>
    public void Reload(SpaceBuild build) => world.StartScenario(new Scenario((SystemTypeEnum.SimplifiedSolarSystemSpawnerSystem, FindObjects(build))));

    private IEnumerable<SpaceStep> OwnSteps(SpaceBuild build)
    {
        yield return new(SpaceStepPlace.Area, SystemTypeEnum.LayerSystem, new LayerSystemParameters { TilePosition = build.TilePosition });
        yield return new(SpaceStepPlace.Objects, SystemTypeEnum.SimplifiedSolarSystemSpawnerSystem, FindObjects(build));
        if (player.IsPlayerAlive)
            yield return new(SpaceStepPlace.PlayerCharacter, SystemTypeEnum.PlayerCharacterSpawnerSystem, new PlayerCharacterSpawnerSystemParameters());
        if (build.View == SpaceViewTypeEnum.SolarSystem)
            yield return new(SpaceStepPlace.Tiles, SystemTypeEnum.TilesSystem, new TilesSystemParameters());
    }

    private SpaceObjectsSystemParameters FindObjects(SpaceBuild build) => new() { Objects = [.. objects().SelectMany(feature => feature.FindObjects(build))] };
}
