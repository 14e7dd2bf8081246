namespace Quenvell.Game.ECS;

/// <summary>A particle that drifts freely. Whoever collects it takes this away, and nobody else finds it any more.</summary>
public readonly record struct ParticleComponentData(ParticleTypeEnum ParticleType, ResourceTypeEnum ResourceType);

/// <summary>As what an entity is drawn, be it free or on its way to a collector.</summary>
/// <param name="Size">1 is as large as it is.</param>
/// <param name="StandsOut">Of the colours of its kind it has the one that those around it don't have.</param>
public readonly record struct ParticleLookComponentData(ParticleTypeEnum ParticleType, float Size = 1, bool StandsOut = false);
