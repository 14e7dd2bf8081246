namespace Quenvell.Game;

/// <summary>The distance up to which the player collects particles, which is also the radius of the ring around the pilot.</summary>
public sealed class CollectionReach(UpgradesManager upgrades)
{
    public float Radius => upgrades.GetUpgradeValue(UpgradeTypeEnum.CollectRadius);
}
