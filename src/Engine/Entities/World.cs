namespace Corvamere.Engine;

/// <summary>
/// A set of entities, which consist of components. A component can be any type: a struct for data, an empty struct for a mark, or a class if it holds objects.
/// Entities with the same components are stored together, so that loops run over plain arrays.
/// </summary>
public sealed partial class World
{
    private struct Slot
    {
        public Archetype? Archetype;
        public int Row;
        public uint Born;
    }

    private Slot[] _slots = new Slot[256];
    private int[] _free = new int[256];
    private int _used;
    private int _freed;
    private uint _born;

    public World()
    {
        _archetypes.Add(_bare = new Archetype([new Column<Entity>(0)]));
        _commands = [.. Enum.GetValues<PlaybackPoint>().Select(_ => new Commands(this))];
        _spawning = new Commands(this);
    }

    /// <summary>Number of entities, including those without components.</summary>
    public int Count => _used - _freed;

    /// <summary>All entity ids are below this number.</summary>
    internal int Highest => _used;

    public bool Exists(Entity entity) => (uint)entity.Id < (uint)_used && _slots[entity.Id].Born == entity.Born && _slots[entity.Id].Archetype is not null;

    /// <summary>Creates an entity without components. Queries find it once it has one.</summary>
    public Entity Create() => Place(_bare, out _);

    public Entity Create<T>(in T component)
    {
        var archetype = With<T>(_bare);
        var entity = PlaceFound(archetype, out var row);
        archetype.Items<T>()[row] = component;
        return entity;
    }

    public Entity Create<T1, T2>(in T1 first, in T2 second)
    {
        var archetype = With<T2>(With<T1>(_bare));
        var entity = PlaceFound(archetype, out var row);
        archetype.Items<T1>()[row] = first;
        archetype.Items<T2>()[row] = second;
        return entity;
    }

    public Entity Create<T1, T2, T3>(in T1 first, in T2 second, in T3 third)
    {
        var archetype = With<T3>(With<T2>(With<T1>(_bare)));
        var entity = PlaceFound(archetype, out var row);
        archetype.Items<T1>()[row] = first;
        archetype.Items<T2>()[row] = second;
        archetype.Items<T3>()[row] = third;
        return entity;
    }

    /// <summary>Does nothing if the entity no longer exists.</summary>
    public void Destroy(Entity entity)
    {
        if (!Exists(entity)) return;
        ref var slot = ref _slots[entity.Id];
        TakeRow(slot.Archetype!, slot.Row, null, 0);
        slot.Archetype = null;
        if (_freed == _free.Length) Array.Resize(ref _free, _freed * 2);
        _free[_freed++] = entity.Id;
    }

    internal Archetype? ArchetypeOf(Entity entity) => Exists(entity) ? _slots[entity.Id].Archetype : null;

    private Entity PlaceFound(Archetype archetype, out int row)
    {
        Still();
        return Place(archetype, out row);
    }

    private Entity Place(Archetype archetype, out int row)
    {
        int id;
        if (_freed > 0)
        {
            id = _free[--_freed];
        }
        else
        {
            if (_used == _slots.Length) Array.Resize(ref _slots, _used * 2);
            id = _used++;
        }

        ref var slot = ref _slots[id];
        slot.Archetype = archetype;
        slot.Row = row = archetype.AddRow();
        slot.Born = ++_born;
        var entity = new Entity(id, slot.Born);
        archetype.SetEntity(row, entity);
        return entity;
    }

    private ref Slot Find(Entity entity)
    {
        if (!Exists(entity)) throw new InvalidOperationException($"The {entity} is gone.");
        return ref _slots[entity.Id];
    }

    private void Move(ref Slot slot, Archetype to)
    {
        var from = slot.Archetype!;
        if (from == to) return;
        Still();
        var at = to.AddRow();
        TakeRow(from, slot.Row, to, at);
        slot.Archetype = to;
        slot.Row = at;
    }

    private void TakeRow(Archetype from, int row, Archetype? to, int at)
    {
        Still();
        var moved = from.TakeRow(row, to, at);
        if (moved != Entity.None) _slots[moved.Id].Row = row;
    }
}
