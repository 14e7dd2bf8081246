namespace Quenvell.Game.ECS;

/// <summary>Moves the pilot towards the middle of the picture and passes the position to shaders.</summary>
[RunsIn(SystemGroup.Presentation), Before<ProximitySystem>, Requires<PlayerCharacterComponentData>, Writes<Transform>]
public sealed class PlayerCharacterMovementSystem(World world, CameraComponentData camera, GameTime time, Stage stage) : IWorldSystem
{
    private const float RestingSeconds = 0.2f;
    private const float HastePerUnit = 0.01f;
    private const float LeastSeconds = 0.01f;

    /// <summary>Offset from the middle of the picture to the pilot, who is seen a little below it.</summary>
    public static readonly Vector3 FromCameraCenter = new(-8, 10, -8);

    public void Update()
    {
        var player = world.Singleton<PlayerCharacterComponentData>().Entity;
        ref var place = ref world.Get<Transform>(player).Position;
        var target = camera.CameraCenterPosition + FromCameraCenter;

        // The pilot is faster the further away the goal is.
        var seconds = RestingSeconds - HastePerUnit * Vector3.Distance(camera.CameraCenterPosition, place);
        place = Vector3.Lerp(place, target, Math.Min(1, time.Delta / Math.Max(LeastSeconds, seconds)));
        if (world.TryGet<PlayerCharacterAnimatorComponentData>(player, out var shown)) shown.Controller.MovementController.SetTarget(target);
        stage.Values.Set("_PlayerWorldPosition", new Vector4(place, 0));
        stage.Values.Set("_PlayerProjectedWorldPosition", new Vector4(place.X, 0, place.Z, 0));
    }
}
