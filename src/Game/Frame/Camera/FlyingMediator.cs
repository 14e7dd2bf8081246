namespace Quenvell.Game;

/// <summary>Calculates the flying speed from the upgrade and the pilot's equipment.</summary>
public sealed class FlyingMediator(Lazy<UpgradesManager> upgrades, Lazy<PlayerAttributesManager> attributes)
{
    public float GetSpeed() => upgrades.Value.GetUpgradeValue(UpgradeTypeEnum.FlyingSpeed) * attributes.Value.Attributes[PlayerAttributeTypeEnum.JetpackBoost];
}
