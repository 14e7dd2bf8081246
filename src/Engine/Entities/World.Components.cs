using System.Diagnostics.CodeAnalysis;

namespace Corvamere.Engine;

public sealed partial class World
{
    public bool Has<T>(Entity entity) => Exists(entity) && _slots[entity.Id].Archetype!.Has<T>();

    /// <summary>Returns a reference to the component, for reading and writing. It is valid until entities are created, moved or destroyed.</summary>
    public ref T Get<T>(Entity entity)
    {
        ref var slot = ref Find(entity);
        return ref slot.Archetype!.Items<T>()[slot.Row];
    }

    /// <summary>Returns a copy of the component, if the entity exists and has one.</summary>
    public bool TryGet<T>(Entity entity, [MaybeNullWhen(false)] out T component)
    {
        var has = Has<T>(entity);
        component = has ? Get<T>(entity) : default;
        return has;
    }

    /// <summary>Adds a component, or replaces the entity's existing one.</summary>
    public void Add<T>(Entity entity, in T component)
    {
        ref var slot = ref Find(entity);
        Move(ref slot, With<T>(slot.Archetype!));
        slot.Archetype!.Items<T>()[slot.Row] = component;
    }

    public void Remove<T>(Entity entity)
    {
        ref var slot = ref Find(entity);
        Move(ref slot, Without(slot.Archetype!, Component<T>.Index));
    }
}
