namespace Quenvell.Game.ECS;

/// <summary>Lets collected particles fly, also after a player who moves. While there is no player they stand still.</summary>
[RunsIn(SystemGroup.LateSimulation), Requires<PlayerCharacterComponentData>, Reads<CollectAnimationComponentData>, Writes<Transform>]
public sealed class CollectAnimationSystem(World world, GameTime time) : IWorldSystem
{
    /// <summary>Where the player's storage is seen, from where the player is.</summary>
    public static readonly Vector3 PlayerStorage = new(-8.6f, 0, -8.9f);

    /// <summary>How far the way bends aside, as a part of its length.</summary>
    private const float Bend = 0.15f;

    /// <summary>Until a particle keeps pace with the player who takes it.</summary>
    private const float SecondsToFollow = 0.4f;

    /// <summary>What falls into a place swirls into it.</summary>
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
                var way = flight.WayAt(time.Elapsed);
                transforms[i].Position = flight.Rounds > 0 ? PlaceInOrbit(start, player, way, flight.Rounds) : PlaceOnWay(start, target, way, bend);
            }
        }
    }

    /// <summary>All circle the player the same way round, closer and closer.</summary>
    private static Vector3 PlaceInOrbit(Vector3 from, Vector3 player, float part, float rounds)
    {
        var (sin, cos) = MathF.SinCos(part * rounds * MathF.Tau);
        var away = (from - player) * (1 - part);
        return player + PlayerStorage * part + new Vector3(away.X * cos - away.Z * sin, away.Y, away.X * sin + away.Z * cos);
    }

    /// <summary>Neighbours bend to different sides, so that a cloud closes around its collector.</summary>
    private static Vector3 PlaceOnWay(Vector3 from, Vector3 to, float part, float bend)
    {
        var aside = new Vector3(to.Z - from.Z, 0, from.X - to.X) * bend;
        return Vector3.Lerp(from, to, part) + aside * (4 * part * (1 - part));
    }
}
