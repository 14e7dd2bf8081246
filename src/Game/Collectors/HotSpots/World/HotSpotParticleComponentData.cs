namespace Quenvell.Game.ECS;

/// <summary>A particle that belongs to a field, whoever holds it.</summary>
/// <param name="HotSpot">The live record.</param>
public readonly record struct HotSpotParticleComponentData(HotSpotData HotSpot);
