using System.Diagnostics.CodeAnalysis;

namespace Corvamere.Engine;

public sealed partial class World
{
    public bool Has<T>(Entity entity) => Exists(entity) && _slots[entity.Id].Archetype!.Has<T>();

    /// <summary>The component in place, to read and to change; valid until entities are created, moved or destroyed.</summary>
    public ref T Get<T>(Entity entity)
    {
        ref var slot = ref Find(entity);
        return ref slot.Archetype!.Items<T>()[slot.Row];
    }

    /// <summary>A copy of the component, if the entity still exists and has it.</summary>
    public bool TryGet<T>(Entity entity, [MaybeNullWhen(false)] out T component)
    {
        var has = Has<T>(entity);
        component = has ? Get<T>(entity) : default;
        return has;
    }

    /// <summary>Gives the entity a component, in place of the one it may have.</summary>
    public void Add<T>(Entity entity, in T component)
    {
        ref var slot = ref Find(entity);
        Move(ref slot, With<T>(slot.Archetype!));
        slot.Archetype!.Items<T>()[slot.Row] = component;
    }

    /// <summary>Gives the entity a mark.</summary>
    public void Add<T>(Entity entity) where T : struct => Add<T>(entity, default);

    public void Remove<T>(Entity entity)
    {
        ref var slot = ref Find(entity);
        Move(ref slot, Without(slot.Archetype!, Component<T>.Index));
    }
}
