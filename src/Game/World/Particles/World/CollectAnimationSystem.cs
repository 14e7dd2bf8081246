namespace Quenvell.Game.ECS;

/// <summary>Moves collected particles to their target, which may be the moving player. Without a player the particles stand still.</summary>
[RunsIn(SystemGroup.LateSimulation), Requires<PlayerCharacterComponentData>, Reads<CollectAnimationComponentData>, Writes<Transform>]
public sealed class CollectAnimationSystem(World world, GameTime time) : IWorldSystem
{
    /// <summary>Position of the visible storage, relative to the player.</summary>
    public static readonly Vector3 PlayerStorage = new(-8.6f, 0, -8.9f);

    private readonly Query _flying = world.Query<CollectAnimationComponentData, Transform>();

    public void Update()
    {
        var player = world.PlayerPlace() + PlayerStorage;
        var commands = world.Commands(PlaybackPoint.BeginInitialization);
        foreach (var archetype in _flying)
        {
            var flights = archetype.Span<CollectAnimationComponentData>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < flights.Length; i++)
            {
                ref readonly var flight = ref flights[i];
                if (time.Elapsed >= flight.AnimationDestroyTime) commands.Destroy(archetype.Entities[i]);
                var target = flight.IsPlayerTarget ? player : flight.TargetPosition;
                transforms[i].Position = Vector3.Lerp(flight.StartPosition, target, flight.WayAt(time.Elapsed));
            }
        }
    }
}
