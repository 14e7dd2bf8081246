namespace Quenvell.Game.ECS;

/// <summary>The camera's position for systems that work with entities.</summary>
public sealed class CameraComponentData
{
    /// <summary>The point on the ground that the camera follows, usually the middle of the picture. The pilot flies there.</summary>
    public Vector3 CameraCenterPosition { get; set; }
}
