namespace Corvamere.Engine;

/// <summary>Enumerates the archetypes of a query that have entities. Until the loop ends, entities can't be created, moved or destroyed directly.</summary>
public struct ArchetypeLoop : IDisposable
{
    private readonly World _world;
    private readonly List<Archetype> _archetypes;
    private int _at = -1;

    internal ArchetypeLoop(World world, List<Archetype> archetypes)
    {
        (_world, _archetypes) = (world, archetypes);
        world.BeginLoop();
    }

    public readonly Archetype Current => _archetypes[_at];

    public bool MoveNext()
    {
        while (++_at < _archetypes.Count)
        {
            if (_archetypes[_at].Count > 0)
                return true;
        }

        return false;
    }

    public readonly void Dispose() => _world.EndLoop();
}
