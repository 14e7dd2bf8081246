/*
 * Walks the entities of a query row by row, with an outer loop over archetypes and an index into
 * the spans of the current one. The inner ArchetypeLoop tells the world that a loop has begun as
 * soon as it is constructed, and Dispose ends it, so a loop that was obtained must also be
 * disposed, as foreach does.
 */
namespace Corvamere.Engine;

/// <summary>Enumerates copies of two components of all entities of a query. Until it ends, entities can't be created, moved or destroyed directly.</summary>
public ref struct ComponentsLoop<T1, T2>
{
    private ArchetypeLoop _archetypes;
    private Span<T1> _first;
    private Span<T2> _second;
    private int _at;

    internal ComponentsLoop(ArchetypeLoop archetypes) => _archetypes = archetypes;

    public readonly (T1, T2) Current => (_first[_at], _second[_at]);

    public readonly ComponentsLoop<T1, T2> GetEnumerator() => this;

    public bool MoveNext()
    {
        // The spans start empty, so the first call falls through to the first archetype. Testing
        // one span is enough, because those of an archetype all have its Count as length.
        if (++_at < _first.Length) return true;
        if (!_archetypes.MoveNext()) return false;
        _first = _archetypes.Current.Span<T1>();
        _second = _archetypes.Current.Span<T2>();
        // Row 0 surely exists, since ArchetypeLoop skips archetypes without entities.
        _at = 0;
        return true;
    }

    public readonly void Dispose() => _archetypes.Dispose();
}

/// <summary>Like <see cref="ComponentsLoop{T1, T2}"/>, for three components.</summary>
public ref struct ComponentsLoop<T1, T2, T3>
{
    private ArchetypeLoop _archetypes;
    private Span<T1> _first;
    private Span<T2> _second;
    private Span<T3> _third;
    private int _at;

    internal ComponentsLoop(ArchetypeLoop archetypes) => _archetypes = archetypes;

    public readonly (T1, T2, T3) Current => (_first[_at], _second[_at], _third[_at]);

    public readonly ComponentsLoop<T1, T2, T3> GetEnumerator() => this;

    public bool MoveNext()
    {
        if (++_at < _first.Length) return true;
        // Returns before the spans are replaced, so Current must not be read after false.
        if (!_archetypes.MoveNext()) return false;
        _first = _archetypes.Current.Span<T1>();
        _second = _archetypes.Current.Span<T2>();
        _third = _archetypes.Current.Span<T3>();
        _at = 0;
        return true;
    }

    public readonly void Dispose() => _archetypes.Dispose();
}
