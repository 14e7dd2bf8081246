namespace Quenvell.Game.ECS;

/// <summary>Moves an entity back and forth between a point and its opposite on the other side of the middle.</summary>
public struct MoveAnimationComponentData(Vector3 relativeDestinationVector, float movementDuration = 2, Vector3 middle = default)
{
    public readonly Vector3 RelativeDestinationVector = relativeDestinationVector;

    public readonly Vector3 Middle = middle;

    /// <summary>Seconds from one end to the other.</summary>
    public readonly float MovementDuration = movementDuration;

    /// <summary>The value is 1 on the way to the point and -1 on the way back.</summary>
    public int IsReverseMovement = 1;

    public Vector3 Move(Vector3 position, float seconds)
    {
        var end = RelativeDestinationVector * IsReverseMovement;
        position += end * (2 * seconds / MovementDuration);
        if (Vector3.Dot(position - Middle, end) < end.LengthSquared()) return position;
        IsReverseMovement = -IsReverseMovement;
        return Middle + end;
    }
}
