namespace Quenvell.Game.ECS;

/// <summary>Turns a thing all the time.</summary>
/// <param name="RotationAxis">1 for each axis about which it turns, else 0.</param>
/// <param name="RotationSpeed">Radians a second.</param>
public readonly record struct RotateAnimationComponentData(Vector3 RotationAxis, float RotationSpeed = 1);
