namespace Corvamere.Engine;

/// <summary>Enumerates one component of all entities of a query. Until the loop ends, entities can't be created, moved or destroyed directly.</summary>
public ref struct ComponentLoop<T>
{
    private ArchetypeLoop _archetypes;
    private Span<T> _components;
    private int _at;

    internal ComponentLoop(ArchetypeLoop archetypes) => _archetypes = archetypes;

    public readonly ref T Current => ref _components[_at];

    public readonly ComponentLoop<T> GetEnumerator() => this;

    public bool MoveNext()
    {
        _at++;
        while (_at >= _components.Length)
        {
            if (!_archetypes.MoveNext()) return false;
            _components = _archetypes.Current.Span<T>();
            _at = 0;
        }

        return true;
    }

    public readonly void Dispose() => _archetypes.Dispose();
}
