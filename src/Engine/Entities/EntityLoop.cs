/*
 * Copies the entities of the given archetypes into a pooled array, sorts them by Born if needed
 * and then walks the copy. Because of the copy, the archetypes may change during the loop.
 */
using System.Buffers;

namespace Corvamere.Engine;

/// <summary>Enumerates the entities that existed at the start of the loop, in the order of their creation.</summary>
public struct EntityLoop : IDisposable
{
    private readonly World _world;
    private readonly Entity[] _entities;
    private readonly int _count;
    private int _at = -1;

    internal EntityLoop(World world, List<Archetype> archetypes, int count)
    {
        _world = world;
        // The rented array can be longer than asked for, so _count marks its used part.
        _entities = ArrayPool<Entity>.Shared.Rent(count);
        var inOrder = true;
        foreach (var archetype in archetypes)
        {
            foreach (var entity in archetype.Entities)
            {
                // Births 3, 7, 5 clear the flag at 5; an ascending sequence saves the sort.
                inOrder &= _count == 0 || _entities[_count - 1].Born < entity.Born;
                _entities[_count++] = entity;
            }
        }

        if (!inOrder) _entities.AsSpan(0, _count).Sort(static (a, b) => a.Born.CompareTo(b.Born));
    }

    public readonly Entity Current => _entities[_at];

    public readonly EntityLoop GetEnumerator() => this;

    public bool MoveNext()
    {
        while (++_at < _count)
        {
            if (_world.Exists(_entities[_at]))
                return true;
        }

        return false;
    }

    /// <summary>
    /// Call this once per loop, as a second return could give the same array to two renters.
    /// </summary>
    public readonly void Dispose() => ArrayPool<Entity>.Shared.Return(_entities);
}
