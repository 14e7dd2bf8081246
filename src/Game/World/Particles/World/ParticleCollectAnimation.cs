namespace Quenvell.Game.ECS;

/// <summary>Lets particles fly to whoever takes them. Where no target is named, that is the player.</summary>
public sealed class ParticleCollectAnimation(
    World world, GameTime time, ParticleVisualizationsAspect particles, RecordsComponentData records, CollectAnimationSettings settings,
    Func<IEnumerable<IParticleOwner>> owners)
{
    private readonly Commands _taking = new(world);
    private IParticleOwner[]? _owners;

    // Asked for late, since an owner may let particles fly itself.
    private IParticleOwner[] Owners => _owners ??= [.. owners()];

    /// <summary>Takes a free particle at once, so that it is never counted twice. False if somebody else was faster.</summary>
    /// <param name="particle">What is taken.</param>
    /// <param name="target">Where it flies to.</param>
    /// <param name="isSilent">Its owner does not hear of it, as when he moves what is his own.</param>
    public bool Collect(Entity particle, Vector3? target = null, bool isSilent = false)
    {
        if (!world.Has<ParticleComponentData>(particle)) return false;
        var rounds = target is null ? settings.Rounds.GetValueOrDefault(world.Get<ParticleComponentData>(particle).ResourceType) : 0;
        foreach (var owner in isSilent ? [] : Owners) owner.NoteCollected(particle);
        _taking.Remove<ParticleComponentData>(particle);
        _taking.Remove<TileOwnerComponentData>(particle);
        _taking.Remove<ProximityCircle>(particle);
        _taking.Remove<Velocity>(particle);
        _taking.Remove<Body>(particle);
        _taking.Add(particle, Flight(world.Get<Transform>(particle).Position, target) with { Rounds = rounds });
        _taking.Play();
        return true;
    }

    /// <summary>Tells the owners that this was all for now. Whoever collects calls it before he pays for what he got.</summary>
    public void ReportCollected()
    {
        foreach (var owner in Owners) owner.ReportCollected();
    }

    /// <summary>Shows resources on their way, as a burst of particles that only decorate. Signs do not matter.</summary>
    public void Burst(Dictionary<ResourceTypeEnum, int> resources, Vector3 start, Vector3? target = null) => Burst(resources, _ => start, target);

    /// <summary>Shows resources on their way, each from a place of its own.</summary>
    public void Burst(Dictionary<ResourceTypeEnum, int> resources, Func<ResourceTypeEnum, Vector3> start, Vector3? target = null)
    {
        var scale = records.CurrentLayerType == LayerTypeEnum.Space ? settings.AnimationScaleOnGalaxyLayer : 1;
        foreach (var resource in ParticleUtils.GetParticlesToSpawnAnimations(resources, settings.CollectAnimationParticlesLimit, particles.Random))
        {
            if (particles.GetParticleVisualization(resource).Prefab is not { } prefab) continue;
            var delay = particles.GenerateRandomNumber(settings.CollectAnimationDelay);
            Fly(
                prefab, new Transform(start(resource) + particles.GenerateRandomShiftPosition(settings.RandomShiftSpawnPosition) * scale, scale),
                target, delay);
        }
    }

    /// <summary>Lets a copy of anything fly that only decorates, as large as it starts.</summary>
    /// <param name="template">What is copied.</param>
    /// <param name="start">Where it waits until it sets off.</param>
    /// <param name="target">Where it ends.</param>
    /// <param name="delay">Seconds.</param>
    public void Fly(EntityTemplate template, in Transform start, Vector3? target = null, float delay = 0)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        var copy = commands.Spawn(template, start);
        commands.Remove<ProximityCircle>(copy);
        commands.Remove<Body>(copy);
        commands.Add(copy, Flight(start.Position, target, delay) with { IsDecoration = true });
    }

    private CollectAnimationComponentData Flight(Vector3 start, Vector3? target, float delay = 0) => new()
    {
        StartPosition = start,
        PlayerAtStart = world.FindPlayerPlace() ?? start,
        TargetPosition = target ?? default,
        IsPlayerTarget = target is null,
        AnimationStartTime = time.Elapsed + delay,
        AnimationDuration = settings.CollectAnimationDuration,
    };
}
