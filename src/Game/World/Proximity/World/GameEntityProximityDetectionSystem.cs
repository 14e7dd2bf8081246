/*
 * Turns proximity changes into enter and exit signals. Update handles the changes in list order,
 * after ProximitySystem has run. An entry stores the object's data in _near, and the exit takes it
 * out again.
 */
namespace Quenvell.Game.ECS;

/// <summary>Sends a signal when the player comes near an object or leaves it. Destroying the object counts as leaving.</summary>
[RunsIn(SystemGroup.Presentation), After<ProximitySystem>, Reads<GameEntityComponentData>]
public sealed class GameEntityProximityDetectionSystem(World world, ProximitySystem proximity, SignalBus signalBus) : IWorldSystem
{
    private readonly Dictionary<Entity, GameEntityComponentData> _near = [];

    public void Update()
    {
        for (var i = 0; i < proximity.Changes.Count; i++)
        {
            var change = proximity.Changes[i];
            if (!change.Entered)
            {
                // Uses the stored copy, since a destroyed entity has no component left to read. An
                // entity that isn't in _near sends nothing.
                if (_near.Remove(change.Other, out var left)) Report(left, GameEntityProximityDetectionActionTypeEnum.Exit);
            }
            else if (world.Has<PlayerCharacterComponentData>(change.Sensor) && world.TryGet<GameEntityComponentData>(change.Other, out var found))
            {
                // A repeated entry overwrites the stored data instead of throwing, as Add would.
                _near[change.Other] = found;
                Report(found, GameEntityProximityDetectionActionTypeEnum.Enter);
            }
        }
    }

    private void Report(in GameEntityComponentData entity, GameEntityProximityDetectionActionTypeEnum action) => signalBus.Fire(
        new GameEntityProximityDetectionSignal { UID = entity.UID, GameEntityType = entity.GameEntityType, DetectionActionType = action });
}
