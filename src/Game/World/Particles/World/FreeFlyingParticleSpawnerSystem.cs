namespace Quenvell.Game.ECS;

public sealed class FreeFlyingParticleSpawnerSystemParameters : ISystemParameters;

/// <summary>Adds free particles to new tiles.</summary>
public sealed class FreeFlyingParticleSpawnerSystem(
    World world, TilesComponentData tiles, RecordsComponentData records, ParticleVisualizationsAspect particles, ParticlesSettings settings)
    : ScenarioSystem<FreeFlyingParticleSpawnerSystemParameters>(SystemTypeEnum.FreeFlyingParticleSpawnerSystem)
{
    protected override void Run(FreeFlyingParticleSpawnerSystemParameters parameters)
    {
        foreach (var tile in tiles.Tiles)
            for (var i = 0; !tile.IsSpawned && i < settings.ParticleCount; i++) SpawnFreeFlyingParticle(tile);
    }

    private void SpawnFreeFlyingParticle(TileBufferElementData tile)
    {
        var place = particles.GenerateRandomSpawnPosition(tile.WidthBoundaries, tile.HeightBoundaries);
        var (particle, configuration) = particles.GenerateRandomParticle(ParticleBehaviourTypeEnum.FreeFlying, records.Particles);

        // Photons use up attempts on the tile, but they don't appear there as free particles.
        if (configuration is null or { ParticleType: ParticleTypeEnum.Photon }) return;
        var way = particles.GenerateRandomVectorInCircle(configuration.MovementSpeed);
        var turn = particles.GenerateRandomVectorInCircle(configuration.MovementSpeed / 4, configuration.MovementSpeed / 2);
        var at = new Transform(place, particles.GenerateRandomSpawnRotation(), particles.GetRandomUniformNormalizedScale());
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        var spawned = particle.Spawn(commands, at, new Velocity(way, turn), tile.TilePosition);
        commands.Add(spawned, new ParticleLookComponentData(particles.GenerateLook(particle, place)));
    }
}
