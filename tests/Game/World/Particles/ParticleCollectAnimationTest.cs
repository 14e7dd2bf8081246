/*
 * Follows collected particles from the call that takes them until they are gone from the world,
 * and checks what their owners hear. ParticleCollector decides whether a particle can be taken and
 * tells the owner, while ParticleCollectAnimation is called directly for bursts and for other
 * templates. The flight tests create a player character first, and time passes only through Tick
 * and Play.
 */
namespace Quenvell.Tests;

public sealed class ParticleCollectAnimationTest : IDisposable
{
    /// <summary>
    /// Field joins the game through these bindings, so that the collector reports to the same
    /// instance that the owner test reads.
    /// </summary>
    private readonly PlayedGame _game = new(new TestBindings(bind => bind.Single<Field>()));
    private readonly World _world;
    private readonly ParticleCollectAnimation _animation;
    private readonly ParticleCollector _collector;

    public ParticleCollectAnimationTest() =>
        (_world, _animation, _collector) = (_game.Get<World>(), _game.Get<ParticleCollectAnimation>(), _game.Get<ParticleCollector>());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_collected_particle_follows_the_player_and_is_taken_only_once()
    {
        _world.Create(Transform.Identity, new PlayerCharacterComponentData());
        var particle = Particle(new Vector3(40, 0, 0));

        Assert.True(_collector.Collect(particle));
        // The particle stays in the world while it flies, so its existence does not show that it
        // is taken. The result of Collect does.
        Assert.False(_collector.Collect(particle));
        _game.Tick(30);
        var flown = _world.Get<Transform>(particle).Position.X;
        Assert.InRange(flown, 5, 20);
        // The player moves on in mid-flight. The particle has to end near x = 491.4, not where the
        // player was when it was collected.
        _game.Get<CameraComponentData>().CameraCenterPosition = new Vector3(508, 0, 8);
        _game.Tick(29);
        Assert.Equal(500 - 8.6f, _world.Get<Transform>(particle).Position.X, 2f);
        // Tick 59 still finds the particle close to its goal, and by tick 62 it must be gone.
        _game.Tick(3);
        Assert.False(_world.Exists(particle));
    }

    [Fact]
    public void A_burst_waits_at_its_start_then_flies_and_is_gone()
    {
        _world.Create(Transform.Identity, new PlayerCharacterComponentData());
        _game.Do(() =>
            _animation.Burst(new() { [ResourceTypeEnum.Quark] = 900, [ResourceTypeEnum.Nucleon] = 100 }, new Vector3(100, 0, 0), new Vector3(300, 0, 0)));
        _game.Tick();
        var burst = _world.Query<CollectAnimationComponentData, Transform>();

        // The 1000 resources fly as 30 copies in all, not as one for each.
        Assert.Equal(30, burst.Count);
        // After one tick the copies are still spread up to 15 around the start at 100, far from
        // the goal at 300.
        foreach (var copy in burst.InOrder()) Assert.InRange(_world.Get<Transform>(copy).Position.X, 85, 115.1f);
        _game.Play(1.6);
        Assert.True(burst.IsEmpty);
    }

    [Fact]
    public void Anything_flies_as_large_as_it_is()
    {
        _world.Create(Transform.Identity, new PlayerCharacterComponentData());
        _game.Do(() => _animation.Fly(new EntityTemplate().With("rock").With(new Body(2)), new Transform(Vector3.UnitX, 7), new Vector3(100, 0, 0)));
        _game.Play(0.9);
        // The string component is there to find the flying copy again, as no entity is returned.
        var rock = _world.Singleton<string>().Entity;
        // The scale of 7 comes from the given Transform, and the Body of the template must not
        // come along.
        Assert.Equal((7, false), (_world.Get<Transform>(rock).Scale, _world.Has<Body>(rock)));
        Assert.InRange(_world.Get<Transform>(rock).Position.X, 90, 100);
    }

    [Fact]
    public void An_owner_hears_of_each_of_its_particles_once_whatever_takes_it()
    {
        var particle = Particle(default);
        _collector.Collect(particle, new Vector3(9, 0, 0));
        _collector.Collect(particle);
        _collector.Collect(Particle(default), isSilent: true);
        _collector.ReportCollected();
        // One note and one report are expected, so of three calls for two particles only one may
        // reach NoteCollected.
        Assert.Equal("Quark.", _game.Get<Field>().Heard);
    }

    private Entity Particle(Vector3 at)
    {
        var commands = new Commands(_world);
        var particle = _game.Get<ParticleVisualizationsAspect>().GetParticleVisualization(ResourceTypeEnum.Quark)
            .Spawn(commands, new Transform(at), default, default);
        // Spawn records into the commands, and they must be played before a test can use the
        // returned entity.
        commands.Play();
        return particle;
    }

    /// <summary>
    /// Writes what it hears into one text, so that a single comparison shows the number and the
    /// order of the calls.
    /// </summary>
    private sealed class Field(World world) : IParticleOwner
    {
        public string Heard { get; private set; } = "";

        /// <summary>
        /// Reads the component from the world, so a particle must still have it when its owner is
        /// told.
        /// </summary>
        public void NoteCollected(Entity particle) => Heard += world.Get<ParticleComponentData>(particle).ResourceType;

        public void ReportCollected() => Heard += ".";
    }
}
