namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that is free. The component is removed as soon as the particle is collected, so that it can't be collected twice.</summary>
public readonly record struct ParticleComponentData(ParticleTypeEnum ParticleType, ResourceTypeEnum ResourceType);

/// <summary>How a particle is drawn, whether it is free or flies to a collector.</summary>
/// <param name="Size">Factor on the visible size.</param>
public readonly record struct ParticleLookComponentData(ParticleTypeEnum ParticleType, float Size = 1);
