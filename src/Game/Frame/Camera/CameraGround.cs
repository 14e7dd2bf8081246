namespace Quenvell.Game;

/// <summary>Directions on the ground as seen by the camera, which never turns.</summary>
public static class CameraGround
{
    public static Vector3 Right { get; } = new Vector3(1, 0, -1).Direction();

    public static Vector3 Ahead { get; } = new Vector3(1, 0, 1).Direction();

    /// <summary>Returns the vector on the ground for a direction of steering, whose y axis points up on the screen.</summary>
    public static Vector3 WayOf(Vector2 direction) => Right * direction.X + Ahead * direction.Y;
}
