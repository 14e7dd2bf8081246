namespace Quenvell.Game.ECS;

/// <summary>Lets the player fly after the middle of the picture, and tells shaders where that is.</summary>
[RunsIn(SystemGroup.Presentation), Before<ProximitySystem>, Requires<PlayerCharacterComponentData>, Writes<Transform>]
public sealed class PlayerCharacterMovementSystem(World world, CameraComponentData camera, GameTime time, Stage stage) : IWorldSystem
{
    private const float RestingSeconds = 0.2f;
    private const float HastePerUnit = 0.01f;
    private const float LeastSeconds = 0.01f;

    /// <summary>The player is seen a little below the middle of the picture.</summary>
    public static readonly Vector3 FromCameraCenter = new(-8, 10, -8);

    public void Update()
    {
        var player = world.Singleton<PlayerCharacterComponentData>().Entity;
        ref var place = ref world.Get<Transform>(player).Position;
        var target = camera.CameraCenterPosition + FromCameraCenter;

        // The farther he has fallen behind, the more he hurries.
        var seconds = RestingSeconds - HastePerUnit * Vector3.Distance(camera.CameraCenterPosition, place);
        place = Vector3.Lerp(place, target, Math.Min(1, time.Delta / Math.Max(LeastSeconds, seconds)));
        if (world.TryGet<PlayerCharacterAnimatorComponentData>(player, out var shown)) shown.Controller.MovementController.SetTarget(target);
        stage.Values.Set("_PlayerWorldPosition", new Vector4(place, 0));
        stage.Values.Set("_PlayerProjectedWorldPosition", new Vector4(place.X, 0, place.Z, 0));
    }
}
