namespace Quenvell.Game.ECS;

/// <summary>A particle that dances in a figure.</summary>
/// <param name="Middle">Of the figure.</param>
/// <param name="Distance">From there.</param>
/// <param name="Turn">Radians a second.</param>
/// <param name="Reach">Of the whole figure.</param>
/// <param name="Shells">Of the atom that it is, if it is one.</param>
public readonly record struct DanceComponentData(Vector3 Middle, float Distance, float Turn, float Reach, int Shells);
