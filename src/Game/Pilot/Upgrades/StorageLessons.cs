namespace Quenvell.Game;

/// <summary>Starts the lesson about larger storage when the player can pay for the first upgrade, which saves many flights.</summary>
internal sealed class StorageLessons(UpgradesManager upgrades, QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(MissionIDTypeEnum.Quest001Mission02) && upgrades.GetUpgradeLevel(UpgradeTypeEnum.StorageCapacity) == 0
            && upgrades.CanBuy(UpgradeTypeEnum.StorageCapacity))
        {
            due.Add(TutorialTypeEnum.StorageUpgradeTutorial);
        }
    }
}
