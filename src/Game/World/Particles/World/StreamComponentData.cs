namespace Quenvell.Game.ECS;

/// <summary>A particle that swims in a stream.</summary>
/// <param name="Lane">How far from the middle of the stream.</param>
public readonly record struct StreamComponentData(float Lane);
