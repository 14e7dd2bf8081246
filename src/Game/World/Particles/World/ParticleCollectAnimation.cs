namespace Quenvell.Game.ECS;

/// <summary>Makes particles fly to their collector. Without a target they fly to the player.</summary>
public sealed class ParticleCollectAnimation(
    World world, GameTime time, ParticleVisualizationsAspect particles, RecordsComponentData records, CollectAnimationSettings settings,
    Func<IEnumerable<IParticleOwner>> owners)
{
    private readonly Commands _taking = new(world);
    private IParticleOwner[]? _owners;

    // Resolved when first needed, because some owners use this class themselves.
    private IParticleOwner[] Owners => _owners ??= [.. owners()];

    /// <summary>Collects a free particle and starts its flight. Returns false if it was already collected.</summary>
    /// <param name="target">End of the flight, or null for the player.</param>
    /// <param name="isSilent">Whether the owner of the particle isn't told, for example because it collects the particle itself.</param>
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

    /// <summary>Tells the owners that all particles of this time are collected. Must be called before the player is paid for them.</summary>
    public void ReportCollected()
    {
        foreach (var owner in Owners) owner.ReportCollected();
    }

    /// <summary>Shows a payment or delivery with particles that are only decoration. Negative amounts count like positive ones.</summary>
    public void Burst(Dictionary<ResourceTypeEnum, int> resources, Vector3 start, Vector3? target = null) => Burst(resources, _ => start, target);

    /// <summary>Shows a payment or delivery that starts at a different place for each resource.</summary>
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

    /// <summary>Makes a copy of any object fly as decoration.</summary>
    /// <param name="delay">Seconds until the copy starts to move.</param>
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
