/*
 * Places one pilot entity at a fixed offset from the camera centre and builds its visual
 * controller from a template. The animator component, added last, ties the controller to the
 * entity. A run while a pilot exists changes nothing.
 */
namespace Quenvell.Game.ECS;

public sealed class PlayerCharacterSpawnerSystemParameters : ISystemParameters;

/// <summary>Creates the pilot unless there is one already.</summary>
public sealed class PlayerCharacterSpawnerSystem(World world, CameraComponentData camera, Scenes scenes, Templates templates)
    : ScenarioSystem<PlayerCharacterSpawnerSystemParameters>(SystemTypeEnum.PlayerCharacterSpawnerSystem)
{
    private static readonly EntityTemplate Character = new EntityTemplate()
        .With<PlayerCharacterComponentData>()
        .With(new ProximitySensor((uint)CollisionLayerEnum.Interactable));

    protected override void Run(PlayerCharacterSpawnerSystemParameters parameters)
    {
        if (world.Singleton<PlayerCharacterComponentData>().Exists) return;
        var place = camera.CameraCenterPosition + PlayerCharacterMovementSystem.FromCameraCenter;
        var player = world.Spawn(Character, new Transform(place));
        var controller = templates.Create<PlayerCharacterMonoController>("Player/PlayerCharacter.xml", scenes.Root);
        // The controller gets the same place as the entity's Transform, so both start from one
        // point.
        controller.MovementController.Jump(place);
        world.Add(player, new PlayerCharacterAnimatorComponentData(controller));
    }
}
