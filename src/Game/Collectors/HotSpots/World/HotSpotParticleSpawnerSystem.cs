namespace Quenvell.Game.ECS;

public sealed class HotSpotParticleSpawnerSystemParameters : ISystemParameters
{
    /// <summary>The <see cref="HotSpotData.OwnerUID"/> of the fields with new particles. If empty, all fields are filled.</summary>
    public readonly HashSet<string> Fields = [];
}

/// <summary>
/// Adds particles to fields until their number matches the records, and removes the products of gluon fields that were taken out of sight. Repeated calls
/// therefore do no harm, even while the layer is being built.
/// </summary>
public sealed class HotSpotParticleSpawnerSystem(
    World world, GameTime time, RecordsComponentData records, ParticleVisualizationsAspect particles)
    : ScenarioSystem<HotSpotParticleSpawnerSystemParameters>(SystemTypeEnum.HotSpotParticleSpawnerSystem)
{
    private const float SecondsToCome = 0.8f;

    /// <summary>Number of particles that fit into a field at full size. If there are more, all of them are smaller, down to the second value.</summary>
    private const float Roomy = 30, Smallest = 0.42f;

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly Query _particles = world.Query<HotSpotParticleComponentData, ParticleComponentData>();
    private readonly Dictionary<string, int> _there = [];

    protected override void Run(HotSpotParticleSpawnerSystemParameters parameters)
    {
        string[] due = [.. parameters.Fields];
        parameters.Fields.Clear(); // Also if one of them fails, since the next refilled field starts a new step only then.
        _there.Clear();
        foreach (var archetype in _particles)
        {
            foreach (var particle in archetype.Span<HotSpotParticleComponentData>()) CollectionUtils.AddValueToResources(_there, particle.OwnerUID, 1);
        }

        foreach (var field in _fields.Each<FieldComponentData>())
        {
            if (due.Length == 0 || due.Contains(field.HotSpot.OwnerUID)) Fill(field.HotSpot);
        }
    }

    private void Fill(HotSpotData hotSpot)
    {
        var isGravity = hotSpot.FieldType == HotSpotFieldTypeEnum.Gravity;
        var due = isGravity || hotSpot.FieldState == HotSpotFieldStateEnum.CollectProducts ? hotSpot.ParticlesRemainToCollect : 0;
        var there = _there.GetValueOrDefault(hotSpot.OwnerUID);
        if (!isGravity && there > due)
        {
            Clear(hotSpot.OwnerUID);
            there = 0;
        }

        if (there >= due) return;
        foreach (var (kind, count) in records.Particles.Share(hotSpot.FieldType, due - there))
            for (var i = 0; i < count; i++) Spawn(hotSpot, particles.GetParticleVisualization(kind.ParticleType), kind.MovementSpeed);
    }

    private void Clear(string field)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        foreach (var (particle, owned) in _particles.Each<Entity, HotSpotParticleComponentData>())
            if (owned.OwnerUID == field) commands.Destroy(particle);
    }

    private void Spawn(HotSpotData hotSpot, in ParticleVisualizationBufferElementData particle, float speed)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        var point = particles.GetRandomPointInCircle(hotSpot.Radius);
        var size = Math.Clamp(MathF.Sqrt(Roomy / hotSpot.ParticlesRemainToCollect), Smallest, 1);
        var place = new Transform(hotSpot.Place + new Vector3(point.X, 0, point.Y), particles.GetRandomUniformNormalizedScale() * size);
        var spawned = particle.Spawn(commands, place, new Velocity(particles.GenerateRandomVectorInCircle(speed)), hotSpot.TilePosition);
        commands.Add(spawned, new Body(particle.Radius)); // Without damping, so that the swarm doesn't come to rest in the middle.
        commands.Add(spawned, new ParticleLookComponentData(particles.GenerateLook(particle, hotSpot.Place)));
        commands.Add(spawned, new ParticleComingComponentData(time.Elapsed + particles.GenerateRandomNumber(SecondsToCome)));
        commands.Add(spawned, new HotSpotParticleComponentData(
            hotSpot.OwnerUID, hotSpot.TilePosition, hotSpot.Place, hotSpot.FieldType, hotSpot.Radius, speed));
    }
}
