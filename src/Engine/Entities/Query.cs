namespace Corvamere.Engine;

/// <summary>
/// The entities that have all required components. <c>foreach</c> returns archetypes with a span for each component; <see cref="InOrder"/> returns single
/// entities.
/// </summary>
public sealed class Query
{
    private readonly World _world;
    private readonly int[] _all, _none;
    private readonly List<Archetype> _archetypes = [];

    internal Query(World world, int[] all, int[] none) => (_world, _all, _none) = (world, all, none);

    public int Count
    {
        get
        {
            var count = 0;
            foreach (var archetype in _archetypes) count += archetype.Count;
            return count;
        }
    }

    public bool IsEmpty
    {
        get
        {
            foreach (var archetype in _archetypes)
            {
                if (archetype.Count > 0)
                    return false;
            }

            return true;
        }
    }

    public bool Has(Entity entity) => _world.ArchetypeOf(entity) is { } archetype && Matches(archetype);

    public Query With<T>() => _world.Query([.. _all, Component<T>.Index], [.. _none]);

    public Query Without<T>() => _world.Query([.. _all], [.. _none, Component<T>.Index]);

    /// <summary>Returns the entity that was created first, or <see cref="Entity.None"/>.</summary>
    public Entity First() => First(out var archetype, out var row) ? archetype.Entities[row] : Entity.None;

    public ArchetypeLoop GetEnumerator() => new(_world, _archetypes);

    /// <summary>Returns one component of each entity, for loops that need no other.</summary>
    public ComponentLoop<T> Each<T>() => new(GetEnumerator());

    /// <summary>Returns copies of two components of each entity. One of them can be its <see cref="Entity"/>.</summary>
    public ComponentsLoop<T1, T2> Each<T1, T2>() => new(GetEnumerator());

    /// <summary>Returns copies of three components of each entity. One of them can be its <see cref="Entity"/>.</summary>
    public ComponentsLoop<T1, T2, T3> Each<T1, T2, T3>() => new(GetEnumerator());

    /// <summary>
    /// Returns the current entities in the order of their creation. Entities may be changed and destroyed during the loop; those that are destroyed before
    /// their turn are skipped.
    /// </summary>
    public EntityLoop InOrder() => new(_world, _archetypes, Count);

    internal bool First(out Archetype archetype, out int row)
    {
        (archetype, row) = (null!, 0);
        var born = uint.MaxValue;
        foreach (var candidate in _archetypes)
        {
            var entities = candidate.Entities;
            for (var i = 0; i < entities.Length; i++)
            {
                if (entities[i].Born <= born)
                    (archetype, row, born) = (candidate, i, entities[i].Born);
            }
        }

        return archetype is not null;
    }

    internal bool Asks(int[] all, int[] none) => all.AsSpan().SequenceEqual(_all) && none.AsSpan().SequenceEqual(_none);

    internal void Offer(Archetype archetype)
    {
        if (Matches(archetype)) _archetypes.Add(archetype);
    }

    private bool Matches(Archetype archetype)
    {
        foreach (var type in _all)
        {
            if (!archetype.Has(type))
                return false;
        }

        foreach (var type in _none)
        {
            if (archetype.Has(type))
                return false;
        }

        return true;
    }
}
