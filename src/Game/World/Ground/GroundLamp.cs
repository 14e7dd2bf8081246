namespace Quenvell.Game;

/// <summary>A light that shines on the ground around it.</summary>
/// <param name="Colour">Linear colour. Values above 1 glow.</param>
public readonly record struct GroundLamp(Vector3 Place, float Reach, Vector3 Colour);
