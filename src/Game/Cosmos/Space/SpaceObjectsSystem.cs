namespace Quenvell.Game.ECS;

/// <summary>A thing in a view of space that notices the player when they come near.</summary>
public readonly record struct SpaceObject(string UID, GameEntityTypeEnum GameEntityType, Vector3 Position, float Radius);

public sealed class SpaceObjectsSystemParameters : ISystemParameters
{
    public IReadOnlyList<SpaceObject> Objects = [];
}

/// <summary>Adds things that are missing in the view and removes those that are gone. All others stay, so that they don't notice the player anew.</summary>
public sealed class SpaceObjectsSystem(World world) : ScenarioSystem<SpaceObjectsSystemParameters>(SystemTypeEnum.SimplifiedSolarSystemSpawnerSystem)
{
    private readonly Query _objects = world.Query<SpaceObject>();

    protected override void Run(SpaceObjectsSystemParameters parameters)
    {
        var missing = parameters.Objects.ToHashSet();
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var entity in _objects.InOrder())
        {
            if (!missing.Remove(world.Get<SpaceObject>(entity))) commands.Destroy(entity);
        }

        foreach (var found in parameters.Objects)
        {
            if (!missing.Remove(found)) continue;
            var entity = GameEntityComponentData.SpawnDetection(commands, found.UID, found.GameEntityType, found.Position, found.Radius);
            commands.Add(entity, found);
        }
    }
}
