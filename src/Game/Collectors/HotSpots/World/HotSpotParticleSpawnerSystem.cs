namespace Quenvell.Game.ECS;

public sealed class HotSpotParticleSpawnerSystemParameters : ISystemParameters
{
    /// <summary>The field that has new particles; all when empty.</summary>
    public string RespawnOwnerUID = "";
}

/// <summary>
/// Gives fields the particles that their records promise and that are not there yet. So it does no harm to ask twice, or while
/// the layer is being built.
/// </summary>
public sealed class HotSpotParticleSpawnerSystem(World world, GameTime time, RecordsComponentData records, ParticleVisualizationsAspect particles)
    : ScenarioSystem<HotSpotParticleSpawnerSystemParameters>(SystemTypeEnum.HotSpotParticleSpawnerSystem)
{
    /// <summary>The middle stays free for the whirl, and for what is built there.</summary>
    private const float Nearest = 0.42f;

    private const float Farthest = 0.95f;
    private const float SecondsToCome = 0.8f;

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly Query _particles = world.Query<HotSpotParticleComponentData, ParticleComponentData>();
    private readonly Dictionary<string, int> _there = [];

    protected override void Run(HotSpotParticleSpawnerSystemParameters parameters)
    {
        _there.Clear();
        foreach (var archetype in _particles)
        {
            foreach (var particle in archetype.Span<HotSpotParticleComponentData>()) CollectionUtils.AddValueToResources(_there, particle.OwnerUID, 1);
        }

        foreach (var archetype in _fields)
        {
            foreach (var field in archetype.Span<FieldComponentData>())
            {
                if (parameters.RespawnOwnerUID == "" || parameters.RespawnOwnerUID == field.HotSpot.OwnerUID) Fill(field.HotSpot);
            }
        }
    }

    private void Fill(HotSpotData hotSpot)
    {
        var isGravity = hotSpot.FieldType == HotSpotFieldTypeEnum.Gravity;
        if (!isGravity && hotSpot.State != (int)HotSpotFieldStateEnum.CollectProducts) return;
        var behaviour = isGravity ? ParticleBehaviourTypeEnum.GravityField : ParticleBehaviourTypeEnum.MagneticField;
        for (var count = _there.GetValueOrDefault(hotSpot.OwnerUID); count < hotSpot.ParticlesRemainToCollect; count++)
        {
            var (particle, configuration) = particles.GenerateRandomParticle(behaviour, records.Get<ParticleConfigurationSO>());
            if (configuration is null) return;
            Spawn(hotSpot, particle, configuration.MovementSpeed);
        }
    }

    private void Spawn(HotSpotData hotSpot, in ParticleVisualizationBufferElementData particle, float speed)
    {
        var way = particles.GenerateRandomVectorInCircle(1);
        var place = hotSpot.Place + way * (hotSpot.Radius * particles.Random.Between(Nearest, Farthest));
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        var spawned = particle.Spawn(
            commands, new Transform(place, particles.GetRandomUniformNormalizedScale()), new Velocity(Vector3.Cross(way, Vector3.UnitY) * speed), hotSpot.TilePosition);
        commands.Add(spawned, new ParticleLookComponentData(particles.GenerateLook(particle, hotSpot.Place)));
        commands.Add(spawned, new ParticleComingComponentData(time.Elapsed + particles.GenerateRandomNumber(SecondsToCome)));
        commands.Add(spawned, new HotSpotParticleComponentData(hotSpot.OwnerUID, hotSpot.TilePosition, hotSpot.Place, hotSpot.FieldType, hotSpot.Radius));
    }
}
