namespace Quenvell.Game.ECS;

/// <summary>Moves collected particles to their target, which may be the moving player. Without a player the particles stand still.</summary>
[RunsIn(SystemGroup.LateSimulation), Requires<PlayerCharacterComponentData>, Reads<CollectAnimationComponentData>, Writes<Transform>]
public sealed class CollectAnimationSystem(World world, GameTime time) : IWorldSystem
{
    /// <summary>Position of the visible storage, relative to the player.</summary>
    public static readonly Vector3 PlayerStorage = new(-8.6f, 0, -8.9f);

    /// <summary>Sideways bend of the flight, as a share of its length.</summary>
    private const float Bend = 0.15f;

    /// <summary>Seconds until a particle moves at the speed of the player who collects it.</summary>
    private const float SecondsToFollow = 0.4f;

    /// <summary>Bend of flights to a fixed place, which all turn the same way.</summary>
    private const float Swirl = 0.45f;

    private readonly Query _flying = world.Query<CollectAnimationComponentData, Transform>();

    public void Update()
    {
        var player = world.PlayerPlace();
        var commands = world.Commands(PlaybackPoint.BeginInitialization);
        foreach (var archetype in _flying)
        {
            var flights = archetype.Span<CollectAnimationComponentData>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < flights.Length; i++)
            {
                ref readonly var flight = ref flights[i];
                if (time.Elapsed >= flight.AnimationDestroyTime) commands.Destroy(archetype.Entities[i]);
                var (start, target) = (flight.StartPosition, flight.TargetPosition);
                if (flight.IsPlayerTarget)
                {
                    var pace = Ease.QuadInOut.At((float)Math.Clamp((time.Elapsed - flight.AnimationStartTime) / SecondsToFollow, 0, 1));
                    (start, target) = (start + (player - flight.PlayerAtStart) * pace, player + PlayerStorage);
                }

                var bend = !flight.IsPlayerTarget ? Swirl : archetype.Entities[i].Id % 2 == 0 ? Bend : -Bend;
                transforms[i].Position = PlaceOnWay(start, target, flight.WayAt(time.Elapsed), bend);
            }
        }
    }

    /// <summary>Neighbouring particles bend to different sides, so that they reach the collector from both.</summary>
    private static Vector3 PlaceOnWay(Vector3 from, Vector3 to, float part, float bend)
    {
        var aside = new Vector3(to.Z - from.Z, 0, from.X - to.X) * bend;
        return Vector3.Lerp(from, to, part) + aside * (4 * part * (1 - part));
    }
}
