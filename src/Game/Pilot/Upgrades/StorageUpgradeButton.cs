namespace Quenvell.Game;

/// <summary>Who has a larger storage needs nobody to tell him how to get one.</summary>
internal sealed class StorageUpgradeButton(UpgradesManager upgrades) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.UpgradesWindowUpgradeStorageButton;

    public bool IsKnown => upgrades.GetUpgradeLevel(UpgradeTypeEnum.StorageCapacity) > 0;
}
