namespace Quenvell.Game;

/// <summary>The border at which the player must stop.</summary>
/// <param name="Middle">Middle of the area in which the centre of the picture can move.</param>
/// <param name="Reach">Radius of that area.</param>
/// <param name="SeenMiddle">Middle of the visible border.</param>
/// <param name="SeenRadius">Radius of the visible border.</param>
public readonly record struct FlightBorder(Vector3 Middle, float Reach, Vector3 SeenMiddle, float SeenRadius);
