namespace Quenvell.Game.ECS;

public sealed class BonusEquipmentItemCleanerSystemParameters : ISystemParameters;

/// <summary>Removes the equipment from the world after the player has taken it.</summary>
public sealed class BonusEquipmentItemCleanerSystem(World world)
    : ScenarioSystem<BonusEquipmentItemCleanerSystemParameters>(SystemTypeEnum.BonusEquipmentItemCleanerSystem)
{
    protected override void Run(BonusEquipmentItemCleanerSystemParameters parameters) =>
        world.Commands(PlaybackPoint.BeginSimulation).DestroyAll<BonusEquipmentPickUpItemComponentData>();
}
