namespace Quenvell.Game.ECS;

public sealed class FreeFlyingParticleSpawnerSystemParameters : ISystemParameters;

/// <summary>Strews particles over the tiles that are new.</summary>
public sealed class FreeFlyingParticleSpawnerSystem(
    World world, TilesComponentData tiles, RecordsComponentData records, ParticleVisualizationsAspect particles, ParticlesSettings settings,
    StructureEntities structures, DanceFloor floor)
    : ScenarioSystem<FreeFlyingParticleSpawnerSystemParameters>(SystemTypeEnum.FreeFlyingParticleSpawnerSystem)
{
    private const int PlacesToChooseFrom = 3;

    /// <summary>How much of their way is that of their group.</summary>
    private const float Together = 0.97f;

    /// <summary>What is so near to the middle of a group is seen larger than the others.</summary>
    private const float Heart = 5;
    private const float LargeSize = 1.6f, SmallSize = 0.88f;

    protected override void Run(FreeFlyingParticleSpawnerSystemParameters parameters)
    {
        foreach (var tile in tiles.Tiles)
        {
            if (tile.IsSpawned) continue;
            floor.Prepare(tile);
            for (var i = 0; i < settings.ParticleCount; i++) SpawnFreeFlyingParticle(tile);
        }
    }

    /// <summary>Of some places the one that is closest to a drift: particles stream through the plasma with dark lanes between them.</summary>
    private Vector3 DriftingPlace(TileBufferElementData tile)
    {
        var best = particles.GenerateRandomSpawnPosition(tile.WidthBoundaries, tile.HeightBoundaries);
        for (var i = 1; i < PlacesToChooseFrom; i++)
        {
            var other = particles.GenerateRandomSpawnPosition(tile.WidthBoundaries, tile.HeightBoundaries);
            if (Appeal(other) > Appeal(best)) best = other;
        }

        return best;
    }

    private float Appeal(Vector3 place) => structures.Cover(place) ? float.NegativeInfinity : ParticleDrifts.Density(place);

    private void SpawnFreeFlyingParticle(TileBufferElementData tile)
    {
        var position = DriftingPlace(tile);
        var (particle, configuration) = particles.GenerateRandomParticle(ParticleBehaviourTypeEnum.FreeFlying, records.Get<ParticleConfigurationSO>());

        // Photons take their share of the tile, but nobody can catch one there.
        if (configuration is null or { ParticleType: ParticleTypeEnum.Photon } || structures.Cover(position)) return;
        if (floor.At(position) is { } figure) Dance(particle, configuration, figure, tile);
        else Drift(particle, configuration, position, tile);
    }

    private void Dance(in ParticleVisualizationBufferElementData particle, ParticleConfigurationSO configuration, Figure figure, TileBufferElementData tile)
    {
        var (place, shade, size) = figure.Join();
        var away = place - figure.Middle;
        var dance = new DanceComponentData(figure.Middle, away.Length(), figure.TurnAt(away.Length()), figure.Reach, figure.Shells);
        var spawned = Spawn(particle, configuration, place, Vector3.Cross(away, Vector3.UnitY) * dance.Turn, tile);
        world.Commands(PlaybackPoint.EndSimulation).Add(spawned, dance);
        Show(spawned, new ParticleLookComponentData(particles.GetLook(particle, figure.Middle, shade), size, shade > 0));
    }

    private void Drift(in ParticleVisualizationBufferElementData particle, ParticleConfigurationSO configuration, Vector3 place, TileBufferElementData tile)
    {
        var group = ParticleGroup.At(place);
        var size = Vector3.Distance(place, group.Middle) < Heart ? LargeSize : SmallSize;
        var way = Vector3.Lerp(particles.GenerateRandomVectorInCircle(1), group.Way, Together).Direction();
        var spawned = Spawn(particle, configuration, Gathered(place, group, tile), way * configuration.MovementSpeed, tile);
        Show(spawned, new ParticleLookComponentData(particles.GenerateLook(particle, group.Middle), size));
    }

    private Entity Spawn(
        in ParticleVisualizationBufferElementData particle, ParticleConfigurationSO configuration, Vector3 place, Vector3 way, TileBufferElementData tile)
    {
        var turn = particles.GenerateRandomVectorInCircle(configuration.MovementSpeed / 4, configuration.MovementSpeed / 2);
        var at = new Transform(place, particles.GenerateRandomSpawnRotation(), particles.GetRandomUniformNormalizedScale());
        return particle.Spawn(world.Commands(PlaybackPoint.EndSimulation), at, new Velocity(way, turn), tile.TilePosition);
    }

    private void Show(Entity particle, in ParticleLookComponentData look) => world.Commands(PlaybackPoint.EndSimulation).Add(particle, look);

    private Vector3 Gathered(Vector3 place, in ParticleGroup group, TileBufferElementData tile)
    {
        var (width, height, closer) = (tile.WidthBoundaries, tile.HeightBoundaries, group.Gather(place));
        closer = new Vector3(Math.Clamp(closer.X, width.X, width.Y), 0, Math.Clamp(closer.Z, height.X, height.Y));
        return structures.Cover(closer) ? place : closer;
    }
}
