namespace Quenvell.Game.ECS;

/// <summary>A kind of particle, the resource that it yields, and what it is made of. Without a template there is no such kind.</summary>
public readonly record struct ParticleVisualizationBufferElementData(ParticleTypeEnum ParticleType, ResourceTypeEnum ResourceType, EntityTemplate? Prefab)
{
    /// <summary>Lets one into the world that drifts freely and goes with its tile.</summary>
    public Entity Spawn(Commands commands, in Transform at, in Velocity velocity, Vector2Int tile)
    {
        var particle = commands.Spawn(Prefab!, at);
        commands.Add(particle, velocity);
        commands.Add(particle, new ParticleComponentData(ParticleType, ResourceType));
        commands.Add(particle, new TileOwnerComponentData { TilePosition = tile });
        return particle;
    }
}
