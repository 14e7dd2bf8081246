namespace Corvamere.Engine;

/// <summary>
/// Ties an entity to another: it moves along, keeping its local place, and is destroyed with it. Its
/// <see cref="Transform"/> follows from this; to move it within its parent, change <see cref="Local"/>.
/// </summary>
public struct Parent(Entity entity, Transform local)
{
    public readonly Entity Entity = entity;
    public Transform Local = local;
}
