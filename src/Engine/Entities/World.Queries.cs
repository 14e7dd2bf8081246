namespace Corvamere.Engine;

public sealed partial class World
{
    private ByComponent<Query> _singletons = new();
    private int _loops;

    /// <summary>Returns all entities with this component. Keep the query in a field, because each call searches for it.</summary>
    public Query Query<T>() => Query([Component<T>.Index], []);

    /// <inheritdoc cref="Query{T}"/>
    public Query Query<T1, T2>() => Query<T1>().With<T2>();

    /// <inheritdoc cref="Query{T}"/>
    public Query Query<T1, T2, T3>() => Query<T1>().With<T2>().With<T3>();

    /// <summary>Returns the one entity with this component. If there are several, returns the one that was created first.</summary>
    public Singleton<T> Singleton<T>()
    {
        var query = _singletons[Component<T>.Index] ??= Query<T>();
        return query.First(out var archetype, out var row) ? new(ref archetype.Items<T>()[row], archetype.Entities[row]) : default;
    }

    internal Query Query(int[] all, int[] none)
    {
        Array.Sort(all);
        Array.Sort(none);
        foreach (var known in _queries)
        {
            if (known.Asks(all, none))
                return known;
        }

        var query = new Query(this, all, none);
        foreach (var archetype in _archetypes) query.Offer(archetype);
        _queries.Add(query);
        return query;
    }

    internal void BeginLoop() => _loops++;

    internal void EndLoop() => _loops--;

    /// <summary>Throws during a loop over a query. The loop holds spans, which would refer to old memory after entities have moved.</summary>
    internal void Still()
    {
        if (_loops > 0) throw new InvalidOperationException("Entities change through commands while a query runs.");
    }
}
