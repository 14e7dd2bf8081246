namespace Quenvell.Game.ECS;

public sealed class FreeFlyingParticleSpawnerSystemParameters : ISystemParameters;

/// <summary>Strews particles over the tiles that are new.</summary>
public sealed class FreeFlyingParticleSpawnerSystem(
    World world, TilesComponentData tiles, RecordsComponentData records, ParticleVisualizationsAspect particles, ParticlesSettings settings)
    : ScenarioSystem<FreeFlyingParticleSpawnerSystemParameters>(SystemTypeEnum.FreeFlyingParticleSpawnerSystem)
{
    protected override void Run(FreeFlyingParticleSpawnerSystemParameters parameters)
    {
        foreach (var tile in tiles.Tiles)
        {
            for (var i = 0; !tile.IsSpawned && i < settings.ParticleCount; i++) SpawnFreeFlyingParticle(tile);
        }
    }

    private void SpawnFreeFlyingParticle(TileBufferElementData tile)
    {
        var position = particles.GenerateRandomSpawnPosition(tile.WidthBoundaries, tile.HeightBoundaries);
        var (particle, configuration) = particles.GenerateRandomParticle(ParticleBehaviourTypeEnum.FreeFlying, records.Get<ParticleConfigurationSO>());

        // Photons take their share of the tile, but nobody can catch one there.
        if (configuration is null or { ParticleType: ParticleTypeEnum.Photon }) return;
        var place = new Transform(position, particles.GenerateRandomSpawnRotation(), particles.GetRandomUniformNormalizedScale());
        var velocity = new Velocity(
            particles.GenerateRandomVectorInCircle(configuration.MovementSpeed),
            particles.GenerateRandomVectorInCircle(configuration.MovementSpeed / 4, configuration.MovementSpeed / 2));
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        var spawned = particle.Spawn(commands, place, velocity, tile.TilePosition);
        commands.Add(spawned, new ParticleDriftComponentData(new Vector2(position.X, position.Z)));
    }
}
