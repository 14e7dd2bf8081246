namespace Quenvell.Game;

/// <summary>
/// Before the first building the player carries a handful at a time. Once he can pay for a larger storage he hears that it saves him most of the trips.
/// </summary>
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
