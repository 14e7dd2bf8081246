using System.Runtime.InteropServices;

namespace Corvamere.Engine;

public sealed partial class World
{
    /// <summary>What hangs on an entity, in the order in which it came; for one made from a template, the template's.</summary>
    public ReadOnlySpan<Entity> Children(Entity parent) => TryGet<Children>(parent, out var children) ? CollectionsMarshal.AsSpan(children) : [];

    /// <summary>Makes an entity with all its parts.</summary>
    public Entity Spawn(EntityTemplate template, in Transform at)
    {
        Still();
        var entity = _spawning.Spawn(template, at);
        _spawning.Play();
        return entity;
    }

    /// <summary>Enters the child into its parent's list. A child that comes after its parent has gone goes as well.</summary>
    private void Join(Entity child)
    {
        if (!TryGet<Parent>(child, out var parent)) return;
        if (!Exists(parent.Entity))
        {
            Destroy(child);
            return;
        }

        if (!Has<Children>(parent.Entity)) Add(parent.Entity, new Children());
        Get<Children>(parent.Entity).Add(child);
    }

    private void Leave(Entity child)
    {
        if (TryGet<Parent>(child, out var parent) && TryGet<Children>(parent.Entity, out var siblings)) siblings.Remove(child);
    }

    private void DestroyFamily(Entity entity)
    {
        Leave(entity);
        if (!TryGet<Children>(entity, out var children)) return;
        while (children.Count > 0)
        {
            var child = children[^1];
            children.RemoveAt(children.Count - 1);
            Destroy(child);
        }
    }
}
