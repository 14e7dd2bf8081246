namespace Quenvell.Game.ECS;

/// <summary>Keeps particles in their streams and moves them slowly back and forth, so that a stream never runs empty by itself.</summary>
[RunsIn(SystemGroup.FixedStep), Before<FigureSystem>, Reads<StreamComponentData>, Reads<Transform>, Writes<Velocity>]
public sealed class StreamSystem(World world, FixedStep step, GameTime time) : IWorldSystem
{
    /// <summary>Each particle is steered only once in this number of ticks.</summary>
    private const int Turns = 6;

    /// <summary>Shares of a wrong speed and of a wrong distance that are corrected per second.</summary>
    private const float Hold = 1.6f, Return = 0.7f;

    private const float Speed = 5, SecondsOfTide = 26;

    private readonly Query _inStream = world.Query<ParticleComponentData, StreamComponentData>()
        .With<Transform>().With<Velocity>().Without<HeldParticleComponentData>();

    public void Update()
    {
        var tide = Speed * MathF.Cos((float)(time.Elapsed / SecondsOfTide % 1) * MathF.Tau);
        var part = Hold * Turns * step.Seconds;
        foreach (var archetype in _inStream)
        {
            var streams = archetype.Span<StreamComponentData>();
            var transforms = archetype.Span<Transform>();
            var velocities = archetype.Span<Velocity>();
            for (var i = (int)(time.Tick % Turns); i < streams.Length; i += Turns)
            {
                var stream = ParticleStream.At(transforms[i].Position);
                if (!stream.TakesIn) continue;
                var wanted = stream.Way * tide + stream.Across * ((streams[i].Lane - stream.Away) * Return);
                velocities[i].Linear = Vector3.Lerp(velocities[i].Linear, wanted, part);
            }
        }
    }
}
