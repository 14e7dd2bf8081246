namespace Quenvell.Game.ECS;

/// <summary>A particle that drifts freely. Whoever collects it takes this away, and nobody else finds it any more.</summary>
public readonly record struct ParticleComponentData(ParticleTypeEnum ParticleType, ResourceTypeEnum ResourceType);

/// <summary>As what an entity is drawn, be it free or on its way to a collector.</summary>
public readonly record struct ParticleLookComponentData(ParticleTypeEnum ParticleType);
