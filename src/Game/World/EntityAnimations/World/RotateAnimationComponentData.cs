namespace Quenvell.Game.ECS;

/// <summary>Rotates an entity all the time, in radians per second. The axis has a 1 for each axis of rotation and 0 for the others.</summary>
public readonly record struct RotateAnimationComponentData(Vector3 RotationAxis, float RotationSpeed = 1);
