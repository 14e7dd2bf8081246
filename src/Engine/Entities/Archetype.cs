/*
 * Keeps entities as rows in parallel arrays: a row number addresses the same entity in each
 * column, including the column that holds the entities themselves. AddRow hands out the next row
 * at the end and TakeRow fills a gap with the last row, so the rows in use are 0 to Count - 1.
 * Growth goes through Reserve, which resizes the columns together; spans taken earlier then still
 * point at the old arrays.
 */
using System.Runtime.CompilerServices;

namespace Corvamere.Engine;

/// <summary>All entities with the same components. Each component type has one array.</summary>
public sealed class Archetype
{
    private readonly Column[] _columns;
    private readonly Column<Entity> _entities;
    private readonly ByComponent<Column> _byType = new();
    private ByComponent<Archetype> _with = new(), _without = new();
    private int _capacity = 16;

    internal Archetype(IEnumerable<Column> like)
    {
        _columns = [.. like.Select(column => column.Empty(_capacity))];
        foreach (var column in _columns) _byType[column.Type] = column;
        // The given columns must include the one for Entity, as rows are identified through it.
        _entities = (Column<Entity>)_byType[Component<Entity>.Index]!;
    }

    public int Count { get; private set; }

    public ReadOnlySpan<Entity> Entities => _entities.Items.AsSpan(0, Count);

    internal ReadOnlySpan<Column> Columns => _columns;

    public bool Has<T>() => Has(Component<T>.Index);

    /// <summary>Returns the components of this type for all entities, in the order of <see cref="Entities"/>.</summary>
    public Span<T> Span<T>() => Items<T>().AsSpan(0, Count);

    public override string ToString() => string.Join(", ", _columns.Skip(1).Select(column => column.Name));

    internal bool Has(int type) => _byType[type] is not null;

    internal Column? Column(int type) => _byType[type];

    internal T[] Items<T>()
    {
        var column = _byType[Component<T>.Index];
        if (column is null) ThrowLacks<T>();
        return Unsafe.As<Column<T>>(column!).Items;
    }

    internal int AddRow()
    {
        // Doubles when full, so 16 rows become 32. The new row may hold leftover values, so the
        // caller has to fill it.
        if (Count == _capacity) Reserve(_capacity * 2);
        return Count++;
    }

    /// <summary>Removes a row. Returns the entity that has moved into its place, or <see cref="Entity.None"/>.</summary>
    internal Entity TakeRow(int row, Archetype? to, int at)
    {
        // With Count 5 and row 1, last becomes 4, row 4 moves into row 1 and its entity is
        // returned, as its row number has changed. Components that the target lacks are dropped.
        var last = --Count;
        foreach (var column in _columns) column.Take(row, last, to?._byType[column.Type], at);
        return row == last ? Entity.None : _entities.Items[row];
    }

    internal void SetEntity(int row, Entity entity) => _entities.Items[row] = entity;

    internal void Reserve(int capacity)
    {
        if (capacity <= _capacity) return;
        _capacity = capacity;
        foreach (var column in _columns) column.Resize(capacity);
    }

    internal Archetype? KnownWith(int type) => _with[type];

    internal Archetype? KnownWithout(int type) => _without[type];

    internal Archetype LinkWith(int type, Archetype to) => _with[type] = to;

    internal Archetype LinkWithout(int type, Archetype to) => _without[type] = to;

    private void ThrowLacks<T>() => throw new InvalidOperationException($"No {typeof(T).Name} among {this}.");
}
