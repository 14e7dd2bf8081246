namespace Quenvell.Game.ECS;

/// <summary>What the world of entities knows of the camera.</summary>
public sealed class CameraComponentData
{
    /// <summary>The point of the ground in the middle of the picture; the player flies there.</summary>
    public Vector3 CameraCenterPosition { get; set; }
}
