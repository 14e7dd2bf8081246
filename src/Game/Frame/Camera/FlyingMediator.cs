namespace Quenvell.Game;

/// <summary>What makes the player faster: the upgrade of that name, and his equipment.</summary>
public sealed class FlyingMediator(Lazy<UpgradesManager> upgrades, Lazy<PlayerAttributesManager> attributes)
{
    public float GetSpeed() => upgrades.Value.GetUpgradeValue(UpgradeTypeEnum.FlyingSpeed) * attributes.Value.Attributes[PlayerAttributeTypeEnum.JetpackBoost];
}
