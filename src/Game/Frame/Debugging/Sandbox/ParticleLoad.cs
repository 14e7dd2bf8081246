/*
 * Puts load on the game by creating, selling and destroying particles in batches of 512. Bind
 * registers the service and its buttons, and the batches run as scenarios of one system each
 * through Run. Decrease and Sell take their particles from Newest. ToggleCollision works
 * differently, as it writes to the bodies of the existing particles directly.
 */
namespace Quenvell.Game;

/// <summary>Adds and removes many particles, to test how the game copes with them and what collisions cost.</summary>
internal sealed class ParticleLoad(World world, ParticleLooks looks, ECSManagerSystem scenarios, SeededRandom random)
{
    private const int Step = 512;
    private const float Reach = 80;

    private static readonly ParticleTypeEnum[] Kinds =
        [ParticleTypeEnum.QuarkRed, ParticleTypeEnum.QuarkGreen, ParticleTypeEnum.QuarkBlue, ParticleTypeEnum.Nucleon];

    private readonly Query _drifting = world.Query<ParticleComponentData, Body>();
    private bool _isColliding = true;

    public static void Bind(Bindings bind, string group)
    {
        bind.Single<ParticleLoad>();
        bind.Debug<ParticleLoad>(group, $"Particles +{Step}", static load => load.Increase());
        bind.Debug<ParticleLoad>(group, $"Particles -{Step}", static load => load.Decrease());
        bind.Debug<ParticleLoad>(group, "Sell particles", static load => load.Sell());
        bind.Debug<ParticleLoad>(group, "Collisions", static load => load.ToggleCollision());
    }

    private void Increase()
    {
        var pilot = world.PlayerPlace();
        // Scatters the batch over a square of 160 by 160 around the pilot, at the pilot's height.
        Run(SystemTypeEnum.ParticleCreatorSystem, new ParticleCreatorSystemParameters
        {
            Particles = [.. Enumerable.Range(0, Step).Select(_ =>
                (random.Pick(Kinds), pilot + new Vector3(random.Between(-Reach, Reach), 0, random.Between(-Reach, Reach))))],
        });
    }

    private void Decrease() => Run(SystemTypeEnum.ParticleDestroyerSystem, new ParticleDestroyerSystemParameters { Particles = Newest() });

    private void Sell()
    {
        Run(SystemTypeEnum.ParticleCollectSystem, new ParticleCollectSystemParameters { Particles = Newest() });
        // Decrease asks Newest again, so both scenarios name the same particles only if none has
        // come or gone between the two calls.
        Decrease();
    }

    /// <summary>Switches collisions on or off for all existing particles.</summary>
    private void ToggleCollision()
    {
        _isColliding = !_isColliding;
        foreach (var particles in _drifting)
        {
            var kinds = particles.Span<ParticleComponentData>();
            var bodies = particles.Span<Body>();
            // A radius of 0 stands for no collisions, and the real one is looked up again by
            // particle type, so it needn't be remembered. Both spans belong to the same group of
            // entities, so index i means the same particle in each.
            for (var i = 0; i < bodies.Length; i++) bodies[i] = bodies[i] with { Radius = _isColliding ? looks.Kinds[kinds[i].ParticleType].Radius : 0 };
        }
    }

    private Entity[] Newest()
    {
        Entity[] all = [.. _drifting.InOrder()];
        // Takes the end of the ordered list. Of 1000 particles these are the last 512, of 300 all
        // of them, and of none an empty array.
        return all[^Math.Min(Step, all.Length)..];
    }

    private void Run(SystemTypeEnum system, ISystemParameters parameters) => scenarios.StartScenario(new Scenario((system, parameters)));
}
