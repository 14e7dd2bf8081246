namespace Corvamere.Engine;

public sealed partial class World
{
    /// <summary>Makes an entity of a kind at a place.</summary>
    public Entity Spawn(EntityTemplate template, in Transform at)
    {
        Still();
        var entity = _spawning.Spawn(template, at);
        _spawning.Play();
        return entity;
    }

    /// <summary>Puts an entity somewhere else without showing it on the way there.</summary>
    public void Jump(Entity entity, in Transform to)
    {
        Get<Transform>(entity) = to;
        if (Has<PreviousTransform>(entity)) Get<PreviousTransform>(entity).Value = to;
    }
}
