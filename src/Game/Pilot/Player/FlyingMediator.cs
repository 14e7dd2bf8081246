namespace Quenvell.Game;

/// <summary>Calculates the flying speed from the upgrade and the pilot's equipment.</summary>
public sealed class FlyingMediator(UpgradesManager upgrades, PlayerAttributesManager attributes)
{
    public float GetSpeed() => upgrades.GetUpgradeValue(UpgradeTypeEnum.FlyingSpeed) * attributes.Attributes[PlayerAttributeTypeEnum.JetpackBoost];
}
