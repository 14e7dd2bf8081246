namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that is free. The component is removed as soon as the particle is collected, so that it can't be collected twice.</summary>
public readonly record struct ParticleComponentData(ParticleTypeEnum ParticleType, ResourceTypeEnum ResourceType);

/// <summary>How a particle is drawn, whether it is free or flies to a collector.</summary>
/// <param name="Size">Factor on the visible size.</param>
/// <param name="StandsOut">Whether the particle has another colour than those around it. Only some kinds have two colours.</param>
public readonly record struct ParticleLookComponentData(ParticleTypeEnum ParticleType, float Size = 1, bool StandsOut = false);
