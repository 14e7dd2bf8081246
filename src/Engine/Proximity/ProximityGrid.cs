namespace Corvamere.Engine;

/// <summary>Finds entities by the places of their circles. The positions are those at the first search of the tick.</summary>
public sealed class ProximityGrid(World world, GameTime time)
{
    /// <summary>
    /// Number of cells in each direction. The grid repeats after them, so it has no border. Circles that share a cell by chance are told apart by their
    /// distance.
    /// </summary>
    internal const int Width = 64;
    internal const float CellSize = 16;

    /// <summary>An extra cell for circles that are larger than a normal cell.</summary>
    private const int Large = Width * Width;

    private readonly Query _circles = world.Query<ProximityCircle, Transform>();
    private readonly int[] _starts = new int[Large + 2];
    private ProximityItem[] _items = [];
    private long _builtAt = -1;

    /// <summary>The largest radius among the circles in normal cells.</summary>
    internal float Reach { get; private set; }

    internal World World => world;

    /// <summary>Returns the entities of these categories whose circle overlaps the one around the point.</summary>
    public ProximityLoop Near(Vector3 point, float radius, uint categories)
    {
        if (_builtAt != time.Tick) Build();
        return new ProximityLoop(this, point, radius, categories);
    }

    internal ReadOnlySpan<ProximityItem> LargeItems() => Cell(Large);

    internal ReadOnlySpan<ProximityItem> Items(int x, int z) => Cell(CellAt(x, z));

    private static int CellAt(int x, int z) => (z & (Width - 1)) * Width + (x & (Width - 1));

    private static int CellOf(in Transform at, float reach) => reach > CellSize
        ? Large
        : CellAt((int)MathF.Floor(at.Position.X / CellSize), (int)MathF.Floor(at.Position.Z / CellSize));

    private ReadOnlySpan<ProximityItem> Cell(int cell) => _items.AsSpan(_starts[cell].._starts[cell + 1]);

    private void Build()
    {
        _builtAt = time.Tick;
        Count();
        for (var cell = 1; cell < _starts.Length; cell++) _starts[cell] += _starts[cell - 1];
        if (_items.Length < _starts[^1]) _items = new ProximityItem[_starts[^1] * 2];
        Fill();
    }

    private void Count()
    {
        Array.Clear(_starts);
        Reach = 0;
        foreach (var archetype in _circles)
        {
            var circles = archetype.Span<ProximityCircle>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < circles.Length; i++)
            {
                var reach = circles[i].Reach(transforms[i]);
                if (reach <= CellSize) Reach = Math.Max(Reach, reach);
                _starts[CellOf(transforms[i], reach)]++;
            }
        }
    }

    /// <summary>Fills the cells from their ends, so that afterwards each entry in <see cref="_starts"/> is the start of its cell.</summary>
    private void Fill()
    {
        foreach (var archetype in _circles)
        {
            var entities = archetype.Entities;
            var circles = archetype.Span<ProximityCircle>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < circles.Length; i++)
            {
                var reach = circles[i].Reach(transforms[i]);
                var place = transforms[i].Position;
                _items[--_starts[CellOf(transforms[i], reach)]] = new ProximityItem(place.X, place.Z, reach, circles[i].Category, entities[i]);
            }
        }
    }
}
