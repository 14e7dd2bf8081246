namespace Quenvell.Game.ECS;

/// <summary>Makes particles and other things fly to whoever gets them. Without a target they fly to the player.</summary>
public sealed class ParticleCollectAnimation(
    World world, GameTime time, ParticleVisualizationsAspect particles, RecordsComponentData records, CollectAnimationSettings settings)
{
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

    /// <summary>Returns the flight of a particle.</summary>
    internal CollectAnimationComponentData Flight(Vector3 start, Vector3? target, float delay = 0) => new()
    {
        StartPosition = start,
        TargetPosition = target ?? default,
        IsPlayerTarget = target is null,
        AnimationStartTime = time.Elapsed + delay,
        AnimationDuration = settings.CollectAnimationDuration,
    };
}
