/*
 * Checks the spiral of NebulaSpawner and the star particles of a cluster by calling them directly,
 * with steps of chosen length instead of played time.
 */
namespace Quenvell.Tests;

/// <summary>The random scenery of stars and clouds.</summary>
public sealed class SceneryTest
{
    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    public void A_spiral_of_nothing_is_empty(int count) => Assert.Empty(NebulaSpawner.Spawn(count));

    [Fact]
    public void A_spiral_grows_by_the_same_width_with_each_turn()
    {
        Assert.Equal(15.76f, NebulaSpawner.Spawn()[^1].Length(), 0.01f);
        // Nine points have eight steps between them, and eight steps of 3τ/8 make one turn, so the
        // last point must lie at radius 3 in the starting direction.
        var turn = NebulaSpawner.Spawn(9, radiusGainPerRevolution: 3, instanceDistance: 3 * MathF.Tau / 8);
        Assert.Equal(0, Vector3.Distance(new Vector3(3, 0, 0), turn[^1]), 0.001f);
    }

    [Fact]
    public void In_a_full_cluster_each_new_star_takes_the_place_of_the_oldest()
    {
        using var game = new PlayedGame();
        var settings = new StarClusterParticleSettings { BufferSize = 10, SpawnRate = 4, MaxStartPosition = Vector3.One };
        var cluster = new StarClusterStarsMono(settings, game.Get<RenderAssets>());
        // Four stars a second for 2.5 seconds give 10, which just fills the buffer.
        cluster.Step(2.5f);
        List<Vector3> first = [.. cluster.Particles.Select(static star => star.Position)];
        Assert.All(cluster.Particles, static star => Assert.True(star.Active));

        // Another 0.75 seconds bring 3 stars. They take the first three slots, while the other
        // seven keep their slots and positions.
        cluster.Step(0.75f);
        Assert.Equal(first[3..], cluster.Particles.Skip(3).Select(static star => star.Position));
        Assert.All(cluster.Particles.Take(3), star => Assert.DoesNotContain(star.Position, first));
    }

    [Fact]
    public void The_stars_of_a_cluster_drift_until_their_lifetime_ends()
    {
        var star = new StarClusterParticle();
        star.Begin(lifetime: 2, velocity: Vector3.UnitX, position: Vector3.Zero, size: 1);
        star.Step(1.5f);
        Assert.Equal((true, new Vector3(1.5f, 0, 0)), (star.Active, star.Position));
        // The age is now 2.5, beyond the lifetime of 2.
        star.Step(1);
        Assert.False(star.Active);
    }
}
