/*
 * Sets up a world of drifting bodies with physics as its only system, and advances it by one fixed
 * step for each call of Tick. The constructor fills the world before it creates the objects that
 * work on it. The fixed seed gives the same bodies in each run.
 */
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Benchmarks;

/// <summary>A world with the same density of particles as the tiles around the player.</summary>
public sealed class DriftingField
{
    /// <summary>
    /// Area for each body, so density stays equal at any count: 2,000 bodies give a side of about
    /// 346, and 10,000 about 775.
    /// </summary>
    private const float SpaceForEach = 60;

    private readonly GameTime _time = new();
    private readonly WorldSystems _systems;
    private readonly TransformMemory _memory;
    private readonly NewTransforms _new;

    /// <param name="giant">Radius of an additional body in the middle, or 0 for none.</param>
    public DriftingField(int count, float giant = 0)
    {
        var random = new Random(1);
        var side = MathF.Sqrt(count * SpaceForEach);
        for (var i = 0; i < count; i++)
        {
            var place = new Vector3(random.NextSingle() * side, 0, random.NextSingle() * side);
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            World.Create(new Transform(place), new Velocity(new Vector3(sin, 0, cos) * 3, new Vector3(cos, 0, sin)), new Body(0.5f));
        }

        // The giant rests in the middle, and its inverse mass of 0 stands for a body that pushes
        // can't move.
        if (giant > 0) World.Create(new Transform(new Vector3(side / 2, 0, side / 2)), new Velocity(), new Body(giant, InverseMass: 0));
        var step = new FixedStep(_time);
        _systems = new WorldSystems(World, step, [new PhysicsSystem(World, step)], NullLogger<WorldSystems>.Instance);
        (_memory, _new) = (new TransformMemory(World), new NewTransforms(World));
    }

    public World World { get; } = new();

    public void Tick()
    {
        _time.Advance();
        _memory.Run();
        _systems.Run();
        _new.Run();
    }
}
