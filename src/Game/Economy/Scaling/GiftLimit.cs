namespace Quenvell.Game;

/// <summary>
/// Until space is open, a gift is at most one load of what drifts everywhere, or a quarter of a load of what the player has to make. It tops up what they
/// gather instead of replacing it.
/// </summary>
public sealed class GiftLimit(StoryMilestones milestones, UpgradesManager upgrades)
{
    private const int PartOfMade = 4;

    public int Limit(ResourceTypeEnum resource, int amount)
    {
        if (milestones.IsSpaceOpen) return amount;
        var load = (int)upgrades.GetUpgradeValue(UpgradeTypeEnum.StorageCapacity);
        return Math.Min(amount, Shortages.CanCatch(resource) ? load : load / PartOfMade);
    }
}
