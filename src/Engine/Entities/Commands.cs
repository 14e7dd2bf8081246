namespace Corvamere.Engine;

/// <summary>
/// Changes that are noted now and made later, in the order in which their entities were first named. Changes to entities that no longer exist are dropped. Each
/// entity moves only once, whatever the number of its changes; the last value of a component counts.
/// </summary>
public sealed class Commands(World world)
{
    private ByComponent<Column> _values = new();
    private Command[] _all = new Command[64];
    private int _count;
    private int[] _last = []; // For each entity id, the index of its latest command plus one.

    internal ReadOnlySpan<Command> All => _all.AsSpan(0, _count);

    /// <summary>Returns an entity that exists at once, but has no components and so isn't found by queries before the playback.</summary>
    public Entity Create() => world.Create();

    /// <summary>Creates an entity from a template. Queries find it after the playback.</summary>
    public Entity Spawn(EntityTemplate template, in Transform at)
    {
        var entity = Create();
        foreach (var value in template.Values)
        {
            var values = _values[value.Type] ??= value.Empty(64);
            Note(entity, CommandKind.Add, value.Type, values.AppendCopy(value, 0));
        }

        Add(entity, at);
        return entity;
    }

    public void Add<T>(Entity entity, in T component)
    {
        var values = (Column<T>)(_values[Component<T>.Index] ??= new Column<T>(64));
        Note(entity, CommandKind.Add, Component<T>.Index, values.Append(component));
    }

    /// <summary>Adds an empty component that serves as a mark.</summary>
    public void Add<T>(Entity entity) where T : struct => Add<T>(entity, default);

    public void Remove<T>(Entity entity) => Note(entity, CommandKind.Remove, Component<T>.Index, 0);

    public void Destroy(Entity entity) => Note(entity, CommandKind.Destroy, 0, 0);

    /// <summary>Destroys all entities that have this component now.</summary>
    public void DestroyAll<T>()
    {
        foreach (var archetype in world.Query<T>())
        {
            foreach (var entity in archetype.Entities)
                Destroy(entity);
        }
    }

    /// <summary>Makes the changes. The world calls this for the commands of its own playback points.</summary>
    public void Play()
    {
        world.Still();
        for (var i = 0; i < _count; i++)
        {
            if (!_all[i].First) continue;
            _last[_all[i].Entity.Id] = 0;
            world.Apply(this, i);
        }

        _count = 0;
        foreach (var values in _values.All) values?.Clear();
    }

    internal Column Values(int type) => _values[type]!;

    private void Note(Entity entity, CommandKind kind, int type, int value)
    {
        if (_count == _all.Length) Array.Resize(ref _all, _count * 2);
        if (entity.Id >= _last.Length) Array.Resize(ref _last, Math.Max(world.Highest, 2 * _last.Length));
        ref var last = ref _last[entity.Id];
        if (last > 0) _all[last - 1].Next = _count;
        _all[_count] = new Command { Entity = entity, Kind = kind, Type = type, Value = value, First = last == 0 };
        last = ++_count;
    }
}
