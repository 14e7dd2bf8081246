namespace Quenvell.Game.ECS;

public sealed class FreeFlyingParticleSpawnerSystemParameters : ISystemParameters;

/// <summary>Adds free particles to new tiles.</summary>
public sealed class FreeFlyingParticleSpawnerSystem(
    World world, TilesComponentData tiles, RecordsComponentData records, ParticleVisualizationsAspect particles, ParticlesSettings settings,
    StructureEntities structures, TileFigures figures, QuestMediator quests, PlayableAreaMediator universe)
    : ScenarioSystem<FreeFlyingParticleSpawnerSystemParameters>(SystemTypeEnum.FreeFlyingParticleSpawnerSystem)
{
    private const int PlacesToChooseFrom = 8;

    /// <summary>Smallest distance between two particles of a stream.</summary>
    private const float LeastRoom = 3.1f;

    /// <summary>How much particles follow the direction of their group. The rest is random.</summary>
    private const float Together = 0.97f;

    /// <summary>Particles within this distance from the middle of a group are drawn larger.</summary>
    private const float LargeWithin = 5;
    private const float LargeSize = 1.6f, LargeInStream = 1.2f, SmallSize = 0.88f;

    /// <summary>Places of the particles that were added to streams on the current tile.</summary>
    private readonly List<Vector3> _inStream = [];

    protected override void Run(FreeFlyingParticleSpawnerSystemParameters parameters)
    {
        var count = (int)(settings.ParticleCount * settings.GrowthWithUniverse.At(universe.GetCurrentAreaLevel()));
        foreach (var tile in tiles.Tiles)
        {
            if (tile.IsSpawned) continue;
            figures.Prepare(tile);
            _inStream.Clear();
            for (var i = 0; i < count; i++) SpawnFreeFlyingParticle(tile);
        }
    }

    private void SpawnFreeFlyingParticle(TileBufferElementData tile)
    {
        var (particle, configuration) = particles.GenerateRandomParticle(ParticleBehaviourTypeEnum.FreeFlying, records.Particles);

        // Photons use up attempts on the tile, but they don't appear there as free particles.
        if (configuration is null or { ParticleType: ParticleTypeEnum.Photon }) return;

        // Tachyons are too fast for streams and figures. They come once the atoms are open, since the beginning has a pace of its own.
        if (configuration.ParticleType == ParticleTypeEnum.Tachyon)
        {
            if (quests.IsClaimed(QuestTypeEnum.quest_travel_to_the_atomic_scale)) SpawnInGroup(particle, configuration, AnyPlace(tile), tile);
            return;
        }

        if (figures.HasStreams && FindRoomInStream(tile) is { } room)
        {
            SpawnInStream(particle, configuration, room, tile);
            return;
        }

        var place = AnyPlace(tile);
        if (structures.IsAnyOver(place)) return;
        if (figures.FindFree(place) is { } figure) SpawnInFigure(particle, configuration, figure, tile);
        else SpawnInGroup(particle, configuration, place, tile);
    }

    private Vector3 AnyPlace(TileBufferElementData tile) => particles.GenerateRandomSpawnPosition(tile.WidthBoundaries, tile.HeightBoundaries);

    /// <summary>
    /// Tries several places and returns the one that is farthest from other particles, so that the stream is evenly filled. Returns null if it is full.
    /// </summary>
    private Vector3? FindRoomInStream(TileBufferElementData tile)
    {
        Vector3? best = null;
        var most = LeastRoom;
        for (var i = 0; i < PlacesToChooseFrom; i++)
        {
            var place = AnyPlace(tile);
            if (ParticleStream.At(place) is not { TakesIn: true } stream) continue;
            place = Within(tile, stream.Gather(place), place);
            var room = structures.IsAnyOver(place) ? 0 : RoomAt(place);
            if (room > most) (best, most) = (place, room);
        }

        return best;
    }

    private float RoomAt(Vector3 place)
    {
        var room = float.PositiveInfinity;
        foreach (var other in _inStream) room = Math.Min(room, Vector3.Distance(place, other));
        return room;
    }

    private void SpawnInStream(
        in ParticleVisualizationBufferElementData particle, ParticleConfigurationSO configuration, Vector3 place, TileBufferElementData tile)
    {
        _inStream.Add(place);
        var stream = ParticleStream.At(place);
        var lane = Math.Clamp(stream.Away, -ParticleStream.HalfWidth, ParticleStream.HalfWidth);
        var spawned = Spawn(particle, configuration, place, stream.Way * configuration.MovementSpeed, tile);
        world.Commands(PlaybackPoint.EndSimulation).Add(spawned, new StreamComponentData(lane));
        var size = float.Lerp(LargeInStream, SmallSize, MathF.Abs(lane) / ParticleStream.HalfWidth);
        Show(spawned, new ParticleLookComponentData(particles.GenerateLook(particle, place), size));
    }

    private void SpawnInFigure(
        in ParticleVisualizationBufferElementData particle, ParticleConfigurationSO configuration, Figure figure, TileBufferElementData tile)
    {
        var (place, shade, size) = figure.AddParticle();
        var away = place - figure.Middle;
        var turning = new FigureComponentData(figure.Middle, away.Length(), figure.TurnAt(away.Length()), figure.Reach, figure.Shells);
        var spawned = Spawn(particle, configuration, place, Vector3.Cross(away, Vector3.UnitY) * turning.Turn, tile);
        world.Commands(PlaybackPoint.EndSimulation).Add(spawned, turning);
        Show(spawned, new ParticleLookComponentData(particles.GetLook(particle, figure.Middle, shade), size, shade > 0));
    }

    private void SpawnInGroup(
        in ParticleVisualizationBufferElementData particle, ParticleConfigurationSO configuration, Vector3 place, TileBufferElementData tile)
    {
        var group = ParticleGroup.At(place);
        var size = Vector3.Distance(place, group.Middle) < LargeWithin ? LargeSize : SmallSize;
        var way = Vector3.Lerp(particles.GenerateRandomVectorInCircle(1), group.Way, Together).Direction();
        var spawned = Spawn(particle, configuration, Within(tile, group.Gather(place), place), way * configuration.MovementSpeed, tile);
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

    /// <summary>Limits the wanted place to the tile. Returns the other place if a structure covers it.</summary>
    private Vector3 Within(TileBufferElementData tile, Vector3 wanted, Vector3 otherwise)
    {
        var (width, height) = (tile.WidthBoundaries, tile.HeightBoundaries);
        wanted = new Vector3(Math.Clamp(wanted.X, width.X, width.Y), 0, Math.Clamp(wanted.Z, height.X, height.Y));
        return structures.IsAnyOver(wanted) ? otherwise : wanted;
    }
}
