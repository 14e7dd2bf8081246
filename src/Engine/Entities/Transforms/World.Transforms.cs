namespace Corvamere.Engine;

public sealed partial class World
{
    public Entity Spawn(EntityTemplate template, in Transform at)
    {
        Still();
        var entity = _spawning.Spawn(template, at);
        _spawning.Play();
        return entity;
    }

    /// <summary>Moves an entity to another place without showing any movement between the two.</summary>
    public void Jump(Entity entity, in Transform to)
    {
        Get<Transform>(entity) = to;
        if (Has<PreviousTransform>(entity)) Get<PreviousTransform>(entity).Value = to;
    }
}
