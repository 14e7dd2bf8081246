namespace Quenvell.Game.ECS;

/// <summary>A particle that comes before the player's eyes, and so grows instead of being there at once.</summary>
/// <param name="Time">When it begins, in game seconds.</param>
public readonly record struct ParticleComingComponentData(double Time);
