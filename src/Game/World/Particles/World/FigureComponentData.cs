namespace Quenvell.Game.ECS;

/// <summary>Marks a particle that turns in a figure.</summary>
/// <param name="Middle">Middle of the figure.</param>
/// <param name="Distance">Distance from the middle.</param>
/// <param name="Turn">Radians per second.</param>
/// <param name="Reach">Radius of the whole figure.</param>
/// <param name="Shells">Number of electron shells, or 0 if the figure isn't an atom.</param>
public readonly record struct FigureComponentData(Vector3 Middle, float Distance, float Turn, float Reach, int Shells);
