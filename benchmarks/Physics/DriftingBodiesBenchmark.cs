/*
 * Compares the game's own physics with a general package on the same bodies, at two sizes. Fill
 * copies a field's bodies into the package, then all three worlds run for a while before they are
 * measured in turns. The results are ratios, to a time budget or to another world.
 */
using Jitter2.Collision.Shapes;

namespace Corvamere.Benchmarks;

/// <summary>What do drifting bodies cost compared with the physics package, and does a tick allocate memory?</summary>
public sealed class DriftingBodiesBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        // The smaller count has 3 ms, the larger a whole tick at 60 per second, about 16.7 ms.
        foreach (var (count, budget) in new[] { (2_000, 0.003), (10_000, 1 / 60.0) })
        {
            // Both fields draw from the same seed, so they differ only by the giant.
            var (field, withGiant) = (new DriftingField(count), new DriftingField(count, giant: 50));
            using var package = new Jitter2.World { Gravity = Vector3.Zero };
            // Must come before the first tick, so that the package starts from the same places and
            // velocities as the field.
            Fill(package, field);
            for (var i = 0; i < 900; i++) field.Tick();
            for (var i = 0; i < 100; i++) withGiant.Tick();
            for (var i = 0; i < 100; i++) package.Step(1 / 60f, multiThread: false);
            var times = Measure.Medians(200, field.Tick, withGiant.Tick, () => package.Step(1 / 60f, multiThread: false));
            report.Add($"{count} bodies, part of {budget * 1000:0.#} ms", times[0] / budget * 100, "%", 25);
            report.Add($"{count} bodies, part of what the physics package takes", times[0] / times[2] * 100, "%", 50);
            report.Add($"{count} bodies, with one of radius 50 among them", times[1] / times[0], "times", 2);
            report.Add($"{count} bodies, allocated in the median tick", Measure.Allocations(200, field.Tick), "bytes", 0);
        }
    }

    private static void Fill(Jitter2.World package, DriftingField field)
    {
        foreach (var archetype in field.World.Query<Body, Velocity, Transform>())
        {
            for (var i = 0; i < archetype.Span<Body>().Length; i++)
            {
                var body = package.CreateRigidBody();
                body.AddShape(new SphereShape(archetype.Span<Body>()[i].Radius));
                body.Position = archetype.Span<Transform>()[i].Position;
                body.Velocity = archetype.Span<Velocity>()[i].Linear;
                // Full bounce without friction or damping keeps the bodies drifting instead of
                // slowly coming to rest.
                body.Restitution = 1;
                body.Friction = 0;
                body.Damping = (0, 0);
            }
        }
    }
}
