namespace Quenvell.Game;

/// <summary>Something that lights the ground around it.</summary>
/// <param name="Colour">Linear light; above 1 it shines.</param>
public readonly record struct GroundLamp(Vector3 Place, float Reach, Vector3 Colour);
