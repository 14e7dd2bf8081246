namespace Quenvell.Game;

/// <summary>Directions on the ground as seen by the camera, which never turns.</summary>
public static class CameraGround
{
    public static Vector3 Right { get; } = new Vector3(1, 0, -1).Direction();

    public static Vector3 Ahead { get; } = new Vector3(1, 0, 1).Direction();
}
