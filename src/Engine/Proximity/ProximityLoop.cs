/*
 * Walks through the grid's large items and then a block of cells around the point, yielding
 * entities that share a category, overlap the circle and still exist. The constructor works out
 * the block, and MoveNext uses up _items before it loads the next cell.
 */
namespace Corvamere.Engine;

/// <summary>Enumerates the entities near a point. Entities that are destroyed during the loop are skipped.</summary>
public ref struct ProximityLoop
{
    private readonly ProximityGrid _grid;
    private readonly Vector3 _point;
    private readonly float _radius;
    private readonly uint _categories;
    private readonly int _left, _top, _columns, _cells;
    private ReadOnlySpan<ProximityItem> _items;
    private int _cell, _item;

    internal ProximityLoop(ProximityGrid grid, Vector3 point, float radius, uint categories)
    {
        (_grid, _point, _radius, _categories) = (grid, point, radius, categories);
        // Widened by the grid's reach, because an item centred outside the radius can still
        // overlap the circle.
        var reach = radius + grid.Reach;
        (_left, _columns) = Range(point.X, reach);
        (_top, var rows) = Range(point.Z, reach);
        _cells = _columns * rows;
        _items = grid.LargeItems();
    }

    public Entity Current { get; private set; }

    public readonly ProximityLoop GetEnumerator() => this;

    public bool MoveNext()
    {
        while (true)
        {
            while (_item < _items.Length)
            {
                ref readonly var item = ref _items[_item++];
                if ((item.Category & _categories) == 0 || !item.Touches(_point, _radius) || !_grid.World.Exists(item.Entity)) continue;
                Current = item.Entity;
                return true;
            }

            if (_cell == _cells) return false;
            // Cells are taken row by row: with 3 columns, _cell 4 is column _left + 1 and row _top
            // + 1.
            _items = _grid.Items(_left + _cell % _columns, _top + _cell / _columns);
            _item = 0;
            _cell++;
        }
    }

    private static (int First, int Count) Range(float centre, float reach)
    {
        // Floor rounds down below zero too, where a plain cast would round towards zero.
        var first = (int)MathF.Floor((centre - reach) / ProximityGrid.CellSize);
        var last = (int)MathF.Floor((centre + reach) / ProximityGrid.CellSize);
        return (first, (int)Math.Min((long)last - first + 1, ProximityGrid.Width));
    }
}
