namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that is held, for example by a graviton. It still moves and is visible, but nothing else can collect it.</summary>
public struct HeldParticleComponentData;
