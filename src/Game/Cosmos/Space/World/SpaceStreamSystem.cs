namespace Quenvell.Game.ECS;

/// <summary>Marks a square of a sector that has its particles.</summary>
public struct StreamSquareComponentData;

/// <summary>
/// Fills the space around the pilot with streams of matter that old stars have thrown out. A square has new particles once the pilot has been away from it.
/// </summary>
[Requires<PlayerCharacterComponentData>, Reads<Transform>]
public sealed class SpaceStreamSystem(
    World world, RecordsComponentData records, ParticleVisualizationsAspect particles, ParticlesSettings settings, SpaceMediator space, CameraManager camera,
    SpaceCurrents currents, PlayableAreaMediator universe, PhysicsTableManager finds, ResourcesMediator wallet, GameTime time)
    : IWorldSystem
{
    private const float Square = 700;

    /// <summary>Number of squares with particles on each side of the pilot's own.</summary>
    private const int Around = 3;

    /// <summary>From a camera farther away, particles would be a patch of dust.</summary>
    private const float Farthest = 6000;

    /// <summary>Number of particles relative to a tile of the plasma. Those outside the streams are left out.</summary>
    private const float Density = 4;

    /// <summary>Size of particles. Larger ones would slow down the search for what is near the pilot.</summary>
    private const float Size = 4.6f, SeenSize = 0.75f;

    /// <summary>How closely the particles flow together, compared with the plasma. Closer streams would hide what lies behind them.</summary>
    private const float Together = 0.5f;

    /// <summary>Size in squares of an area with a main kind of particle, and share of other kinds there.</summary>
    private const int Area = 3;
    private const float Strays = 0.2f;

    /// <summary>How much more often an area has the kind of which the player owns the least.</summary>
    private const int Scarce = 5;

    /// <summary>
    /// Streams pass stars, black holes and sights at these distances, so that these stay easy to see. The last one is relative to the size of the sight.
    /// </summary>
    private const float ClearOfStars = 330, ClearOfBlackHoles = 800;

    private readonly Query _squares = world.Query<StreamSquareComponentData, TileOwnerComponentData>();
    private readonly Query _owned = world.Query<TileOwnerComponentData>();
    private readonly Query _things = world.Query<SpaceObject>();
    private readonly List<(ParticleConfigurationSO Kind, int Weight)> _kinds = [];
    private Vector2Int? _here;

    public void Update()
    {
        if (!space.IsOverSector) return;
        Vector2Int? here = camera.IsFartherThan(Farthest) ? null : SquareAt(world.PlayerPlace());
        if (here != _here)
        {
            LeaveAllFarFrom(here);
            FindKinds();
        }

        _here = here;
        if (here is { } middle && currents.DoStreamsFlow && FindEmpty(middle) is { } square) Fill(square);
    }

    private static Vector2Int SquareAt(Vector3 place) => new((int)MathF.Floor(place.X / Square), (int)MathF.Floor(place.Z / Square));

    private static bool AreNear(Vector2Int one, Vector2Int other) => Math.Abs((long)one.X - other.X) <= Around && Math.Abs((long)one.Y - other.Y) <= Around;

    private void LeaveAllFarFrom(Vector2Int? middle)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        foreach (var entities in _owned)
        {
            var owners = entities.Span<TileOwnerComponentData>();
            for (var i = 0; i < owners.Length; i++)
                if (middle is not { } near || !AreNear(near, owners[i].TilePosition)) commands.Destroy(entities.Entities[i]);
        }
    }

    /// <summary>Returns a square near the pilot that has no particles yet, or null. Only one is filled in each tick, which keeps ticks short.</summary>
    private Vector2Int? FindEmpty(Vector2Int middle)
    {
        const int row = 2 * Around + 1;
        if (_squares.Count >= row * row) return null;
        for (var i = 0; i < row * row; i++)
        {
            var square = middle + new Vector2Int(i / row - Around, i % row - Around);
            if (!IsFilled(square)) return square;
        }

        return null;
    }

    private bool IsFilled(Vector2Int square)
    {
        foreach (ref readonly var filled in _squares.Each<TileOwnerComponentData>()) if (filled.TilePosition == square) return true;
        return false;
    }

    private void Fill(Vector2Int square)
    {
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        var owner = new TileOwnerComponentData { TilePosition = square };
        var mark = commands.Create();
        commands.Add(mark, owner);
        commands.Add(mark, default(StreamSquareComponentData));
        commands.Add(mark, default(LayerCleanupComponentData));

        if (_kinds.Count == 0) return;
        var main = Choose(SeededRandom.PartOf(SeedOf((int)MathF.Floor(square.X / (float)Area), (int)MathF.Floor(square.Y / (float)Area))));
        var row = (int)MathF.Sqrt(Density * settings.ParticleCount * settings.GrowthWithUniverse.At(universe.GetCurrentAreaLevel()));
        var seed = SeedOf(square.X, square.Y);
        for (var i = 0; i < row * row; i++, seed += 4)
        {
            var part = new Vector2(i / row + SeededRandom.PartOf(seed), i % row + SeededRandom.PartOf(seed + 1)) / row;
            var place = new Vector3(square.X + part.X, 0, square.Y + part.Y) * Square;
            if (SpaceCurrents.FindStream(place) is not { TakesIn: true } stream) continue;
            place += stream.Across * ((stream.Lane - stream.Away) * Together * SpaceCurrents.Scale);
            if (!IsFree(place)) continue;
            var kind = SeededRandom.PartOf(seed + 2) < Strays ? Choose(SeededRandom.PartOf(seed + 3)) : main;
            var template = particles.GetParticleVisualization(kind.ParticleType).Prefab!;
            var particle = commands.Spawn(template, new Transform(place, Size * particles.GetRandomUniformNormalizedScale()));
            commands.Add(particle, new ParticleComponentData(kind.ParticleType, kind.ResourceType));
            commands.Add(particle, new ParticleLookComponentData(kind.ParticleType, SeenSize));
            commands.Add(particle, new ParticleComingComponentData(time.Elapsed));
            commands.Add(particle, owner);
        }
    }

    /// <summary>The last bits are free for the particles of the square.</summary>
    private static int SeedOf(int x, int y) => (x * 7919 + y * 104_729) * 4096;

    /// <summary>Streams carry what the player knows, and most of all what they own the least of.</summary>
    private void FindKinds()
    {
        _kinds.Clear();
        var (scarcest, least) = (-1, double.PositiveInfinity);
        foreach (var kind in records.Particles)
        {
            if (!finds.PlayerOwnsResource(kind.ResourceType)) continue;
            if (wallet.ReturnResourceValue(kind.ResourceType) is var owned && owned < least) (scarcest, least) = (_kinds.Count, owned);
            _kinds.Add((kind, kind.SpawnWeight));
        }

        if (scarcest >= 0) _kinds[scarcest] = (_kinds[scarcest].Kind, Scarce * _kinds[scarcest].Weight);
    }

    private ParticleConfigurationSO Choose(float part)
    {
        var total = 0;
        foreach (var (_, weight) in _kinds) total += weight;
        var left = part * total;
        foreach (var (kind, weight) in _kinds) if ((left -= weight) < 0) return kind;
        return _kinds[^1].Kind;
    }

    private bool IsFree(Vector3 place)
    {
        foreach (ref readonly var thing in _things.Each<SpaceObject>())
        {
            var clear = thing.GameEntityType == GameEntityTypeEnum.SimplifiedBlackHole ? ClearOfBlackHoles : ClearOfStars;
            if (Vector3.Distance(thing.Position.Flat(), place) < clear) return false;
        }

        return true;
    }
}
