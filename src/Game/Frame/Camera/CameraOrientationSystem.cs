namespace Quenvell.Game.ECS;

/// <summary>Marks an entity that always faces the camera.</summary>
public struct CameraOrientComponentData;

[RunsIn(SystemGroup.Presentation), After<PlayerCharacterMovementSystem>, Requires<CameraOrientComponentData>, Writes<Transform>]
public sealed class CameraOrientationSystem(World world, Stage stage) : IWorldSystem
{
    private readonly Query _oriented = world.Query<CameraOrientComponentData, Transform>();

    public void Update()
    {
        if (stage.Main is not { } camera) return;
        var view = camera.View;
        foreach (var entities in _oriented)
        {
            foreach (ref var transform in entities.Span<Transform>()) transform.Rotation = Turns.Towards(view.Position - transform.Position, view.Up);
        }
    }
}
