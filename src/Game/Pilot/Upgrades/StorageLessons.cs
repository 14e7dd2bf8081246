namespace Quenvell.Game;

/// <summary>
/// Starts the lesson about larger storage when the player rests at the singularity and can pay for the first upgrade, which saves many flights.
/// </summary>
internal sealed class StorageLessons(
    UpgradesManager upgrades, InitialSingularityReach singularity, QuestManager quests, StructureManager structures, ResourcesMediator wallet)
    : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(MissionIDTypeEnum.Quest001Mission02) && upgrades.GetUpgradeLevel(UpgradeTypeEnum.StorageCapacity) == 0
            && singularity.TakesLoad && upgrades.CanBuy(UpgradeTypeEnum.StorageCapacity) && !IsBuildingNear())
        {
            due.Add(TutorialTypeEnum.StorageUpgradeTutorial);
        }
    }

    /// <summary>Whether one more load pays for the building that the quest asks for. The upgrade would only delay it.</summary>
    private bool IsBuildingNear() =>
        quests.FindOpen(MissionTypeEnum.BuildCorrect)?.TargetMissionStructureType is { } building
        && structures.GetStructureResources(building).GetValueOrDefault(ResourceTypeEnum.Quark) - wallet.ReturnResourceValue(ResourceTypeEnum.Quark)
            <= upgrades.GetUpgradeValue(UpgradeTypeEnum.StorageCapacity);
}
