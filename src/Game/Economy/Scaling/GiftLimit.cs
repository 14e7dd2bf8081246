namespace Quenvell.Game;

/// <summary>Until space is open, a gift is at most one load of the player's own. It tops up what they gather instead of replacing it.</summary>
public sealed class GiftLimit(StoryMilestones milestones, UpgradesManager upgrades)
{
    public int Limit(int amount) =>
        milestones.IsSpaceOpen ? amount : Math.Min(amount, (int)upgrades.GetUpgradeValue(UpgradeTypeEnum.StorageCapacity));
}
