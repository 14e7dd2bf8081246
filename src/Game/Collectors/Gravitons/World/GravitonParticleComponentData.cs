namespace Quenvell.Game.ECS;

/// <summary>A particle that a graviton holds. It still drifts, but it is nobody else's.</summary>
public struct GravitonParticleComponentData;
