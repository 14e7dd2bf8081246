/*
 * Fills a world with one sensor and 2000 moving particles, lets it settle, then measures that
 * further ticks and proximity searches allocate no memory.
 */
namespace Corvamere.Engine.Tests;

public sealed class SteadyTickTest
{
    [Fact]
    public void A_tick_of_a_full_world_allocates_nothing()
    {
        using var application = new TestApplication([]);
        var (world, grid) = (application.Game.Get<World>(), application.Game.Get<ProximityGrid>());
        world.Create(Transform.Identity, new ProximitySensor(1), new ProximityCircle(20, 2));
        var particle = new EntityTemplate().With(new Body(0.5f)).With(new ProximityCircle(0.5f, 1));
        // A fixed seed gives the same positions and speeds on each run; speeds along x lie between
        // -2 and 2.
        var random = new Random(1);
        for (var i = 0; i < 2000; i++)
        {
            var entity = world.Spawn(particle, new Transform(new Vector3(random.NextSingle() * 900, 0, random.NextSingle() * 900)));
            world.Add(entity, new Velocity(new Vector3(random.NextSingle() * 4 - 2, 0, 0)));
        }

        var found = 0;
        // Lets buffers grow and first-use work happen before measuring, since these would count as
        // allocations.
        application.Play(30);
        Assert.Equal(0, Measure.Allocations(31, () =>
        {
            application.Play();
            foreach (var _ in grid.Near(Vector3.Zero, 50, 1)) found++;
        }));
    }
}
