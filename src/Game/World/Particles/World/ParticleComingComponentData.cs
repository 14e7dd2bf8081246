namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that appears in view of the player. It grows from nothing.</summary>
/// <param name="Time">Start of the growth in game seconds.</param>
public readonly record struct ParticleComingComponentData(double Time);
