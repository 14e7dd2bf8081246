/*
 * Takes particle kinds through their life and checks how a kind is drawn at random. The first test
 * needs the whole game scene, because the particles must show, fly to the player and vanish
 * without a warning in the log. The second only asks ParticleVisualizationsAspect for kinds from a
 * handmade list, so it opens no world.
 */
namespace Quenvell.Tests;

public sealed class ParticleKindsTest : IDisposable
{
    private readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_kind_can_be_made_seen_collected_and_removed()
    {
        _game.OpenGameScene();
        var (world, particles) = (_game.Get<World>(), _game.Get<ParticleVisualizationsAspect>());
        var layers = _game.Get<LayersModel>();
        // Union drops duplicates, so a kind that several layers share is made just as often as the
        // others.
        var kinds = layers.Layers.SelectMany(layer => layer.Particles).Select(particle => particle.ParticleType)
            .Union(layers.Particles.Select(particle => particle.ParticleType)).ToArray();
        var commands = new Commands(world);
        // Each kind is made twice, 1 apart: kind 3 stands at x = 30 and x = 31. ToArray makes the
        // spawns happen here, before the commands are played, and keeps later loops from spawning
        // again.
        var made = kinds.SelectMany((kind, i) => new[] { i, i + 0.1f }.Select(at =>
            particles.GetParticleVisualization(kind).Spawn(commands, new Transform(new Vector3(at * 10, 0, 0)), default, default))).ToArray();
        commands.Play();

        _game.Play(1);
        Assert.All(made, particle => Assert.True(world.Exists(particle)));
        foreach (var particle in made) _game.Get<ParticleCollector>().Collect(particle);
        // The flight to the player has to be over within this time.
        _game.Play(1.1);

        Assert.DoesNotContain(made, world.Exists);
        Assert.Empty(_game.Log.Warnings);
    }

    [Fact]
    public void Kinds_come_by_their_weights_and_one_without_a_template_passes_its_turn_on()
    {
        var particles = _game.Get<ParticleVisualizationsAspect>();
        ParticleConfigurationSO[] configurations =
        [
            Configuration(ParticleTypeEnum.QuarkRed, 3),
            Configuration(ParticleTypeEnum.Electron, 1000, ParticleBehaviourTypeEnum.GravityField),
            Configuration(ParticleTypeEnum.DarkEnergy, 2),
            Configuration(ParticleTypeEnum.Nucleon, 1),
        ];

        var drawn = Enumerable.Range(0, 6000)
            .Select(_ => particles.GenerateRandomParticle(ParticleBehaviourTypeEnum.FreeFlying, configurations).Visualization.ParticleType).ToArray();

        // The electron has another behaviour and takes no part, which leaves weights of 3 + 2 + 1
        // = 6. QuarkRed gets 3 of 6, about 3000 draws. DarkEnergy hands its share to the nucleon;
        // were it left out of the sum, QuarkRed would get 3 of 4, about 4500.
        Assert.InRange(drawn.Count(kind => kind == ParticleTypeEnum.QuarkRed), 2800, 3200);
        Assert.Equal(6000, drawn.Count(kind => kind is ParticleTypeEnum.QuarkRed or ParticleTypeEnum.Nucleon));
        // No configuration has this behaviour, and the answer is then a result without a
        // configuration, not an exception.
        Assert.Null(particles.GenerateRandomParticle(ParticleBehaviourTypeEnum.MagneticField, configurations).Configuration);
    }

    private static ParticleConfigurationSO Configuration(
        ParticleTypeEnum kind, int weight, ParticleBehaviourTypeEnum behaviour = ParticleBehaviourTypeEnum.FreeFlying) =>
        new() { ParticleType = kind, SpawnWeight = weight, ParticleBehaviourType = behaviour };
}
