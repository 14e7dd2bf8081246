namespace Corvamere.Engine;

/// <summary>
/// The entities that have all components asked for. <c>foreach</c> gives them archetype by archetype, each with its spans;
/// <see cref="InOrder"/> gives them one by one.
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

    /// <summary>The entity created first, or <see cref="Entity.None"/>.</summary>
    public Entity First() => First(out var archetype, out var row) ? archetype.Entities[row] : Entity.None;

    public ArchetypeLoop GetEnumerator() => new(_world, _archetypes);

    /// <summary>
    /// The entities of this moment, first created first. They may be changed and destroyed meanwhile: those that are gone
    /// when their turn comes are left out.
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
