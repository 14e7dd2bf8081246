namespace Quenvell.Game.ECS;

/// <summary>Marks the equipment that waits for the player.</summary>
public struct BonusEquipmentPickUpItemComponentData;

public sealed class BonusEquipmentItemSpawnerSystemParameters : ISystemParameters
{
    public required Vector3 WorldPosition { get; init; }
}

/// <summary>Places equipment in the world and removes the previous one.</summary>
public sealed class BonusEquipmentItemSpawnerSystem(World world)
    : ScenarioSystem<BonusEquipmentItemSpawnerSystemParameters>(SystemTypeEnum.BonusEquipmentItemSpawnerSystem)
{
    internal const float Reach = 24;

    private static readonly EntityTemplate Equipment = new EntityTemplate()
        .With<BonusEquipmentPickUpItemComponentData>()
        .With(new GameEntityComponentData("", GameEntityTypeEnum.PickupEquipmentItem))
        .With(new ProximityCircle(Reach, (uint)CollisionLayerEnum.Interactable))
        .With<LayerCleanupComponentData>();

    protected override void Run(BonusEquipmentItemSpawnerSystemParameters parameters)
    {
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        commands.DestroyAll<BonusEquipmentPickUpItemComponentData>();
        commands.Spawn(Equipment, new Transform(parameters.WorldPosition));
    }
}
