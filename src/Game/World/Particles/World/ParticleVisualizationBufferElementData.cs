namespace Quenvell.Game.ECS;

/// <summary>A kind of particle with its resource and template. Without a template the kind can't appear in the world.</summary>
/// <param name="Radius">Radius at scale 1.</param>
public readonly record struct ParticleVisualizationBufferElementData(
    ParticleTypeEnum ParticleType, ResourceTypeEnum ResourceType, EntityTemplate? Prefab, float Radius)
{
    /// <summary>Creates a free particle, which is removed together with its tile.</summary>
    public Entity Spawn(Commands commands, in Transform at, in Velocity velocity, Vector2Int tile)
    {
        var particle = commands.Spawn(Prefab!, at);
        commands.Add(particle, velocity);
        commands.Add(particle, new ParticleComponentData(ParticleType, ResourceType));
        commands.Add(particle, new TileOwnerComponentData { TilePosition = tile });
        return particle;
    }
}
