namespace Quenvell.Game.ECS;

public sealed class BonusEquipmentItemCleanerSystemParameters : ISystemParameters;

/// <summary>Takes a piece of equipment out of the world that the player has put on.</summary>
public sealed class BonusEquipmentItemCleanerSystem(World world)
    : ScenarioSystem<BonusEquipmentItemCleanerSystemParameters>(SystemTypeEnum.BonusEquipmentItemCleanerSystem)
{
    protected override void Run(BonusEquipmentItemCleanerSystemParameters parameters) =>
        world.Commands(PlaybackPoint.BeginSimulation).DestroyAll<BonusEquipmentPickUpItemComponentData>();
}
