namespace Quenvell.Game.ECS;

/// <summary>Something holds this particle, such as a graviton. It still moves and is seen, but nobody else may take it.</summary>
public struct HeldParticleComponentData;
