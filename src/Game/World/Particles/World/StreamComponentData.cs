namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that belongs to a stream.</summary>
/// <param name="Lane">Distance from the middle of the stream.</param>
public readonly record struct StreamComponentData(float Lane);
