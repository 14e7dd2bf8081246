namespace Quenvell.Game.ECS;

/// <summary>A particle that dances in a figure.</summary>
/// <param name="Middle">Of the figure.</param>
/// <param name="Distance">From there.</param>
/// <param name="Turn">Radians a second.</param>
public readonly record struct DanceComponentData(Vector3 Middle, float Distance, float Turn);
