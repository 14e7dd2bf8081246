namespace Corvamere.Engine;

public sealed partial class World
{
    /// <summary>Puts an entity somewhere else, with all that hangs on it, without showing it on the way there.</summary>
    public void Jump(Entity entity, in Transform to)
    {
        Get<Transform>(entity) = to;
        if (Has<PreviousTransform>(entity)) Get<PreviousTransform>(entity).Value = to;
        foreach (var child in Children(entity)) Jump(child, Get<Parent>(child).Local.Within(to));
    }

    /// <summary>Where an entity is now, be it moved by itself or by its parents.</summary>
    public Transform PlaceOf(Entity entity)
    {
        ref var slot = ref Find(entity);
        var archetype = slot.Archetype!;
        if (!archetype.HasFamily || !archetype.Has<Parent>()) return archetype.Items<Transform>()[slot.Row];
        ref var parent = ref archetype.Items<Parent>()[slot.Row];
        return parent.Local.Within(PlaceOf(parent.Entity));
    }
}
