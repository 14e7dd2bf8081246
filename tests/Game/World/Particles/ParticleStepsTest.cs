/*
 * Runs the systems that create, destroy and collect particles as single steps of a scenario, one
 * after the other on the same three particles, and compares what is left and what was paid.
 */
namespace Quenvell.Tests;

public sealed class ParticleStepsTest
{
    [Fact]
    public void Particles_are_made_paid_and_taken_away_by_request()
    {
        using var flight = new PlayerInWorld();
        // The particles of the world would mix with those made here. The tick lets the recorded
        // removal happen before the first step.
        flight.World.Commands(PlaybackPoint.BeginSimulation).DestroyAll<ParticleComponentData>();
        flight.Game.Tick();
        Run(SystemTypeEnum.ParticleCreatorSystem, new ParticleCreatorSystemParameters
        {
            Particles = [.. Enumerable.Range(0, 3).Select(i => (ParticleTypeEnum.QuarkRed, new Vector3(150 + i, 0, 0)))],
        });
        Entity[] particles = [.. flight.World.Query<ParticleComponentData>().InOrder()];
        Assert.Equal(3, particles.Length);

        Run(SystemTypeEnum.ParticleDestroyerSystem, new ParticleDestroyerSystemParameters { Particles = particles[..1] });
        // The list still names the particle destroyed just before. It must be passed over, so that
        // three particles pay two quarks.
        Run(SystemTypeEnum.ParticleCollectSystem, new ParticleCollectSystemParameters { Particles = particles });
        Assert.Equal((2, 2), (flight.FreeParticles, flight.Game.Owned(ResourceTypeEnum.Quark)));

        void Run(SystemTypeEnum system, ISystemParameters parameters)
        {
            flight.Game.Do(() => flight.Game.Get<ECSManagerSystem>().StartScenario(new Scenario((system, parameters))));
            flight.Game.Tick(3);
        }
    }
}
