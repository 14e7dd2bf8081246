namespace Quenvell.Game;

/// <summary>The button for a storage upgrade. Players who have bought one already know it.</summary>
internal sealed class StorageUpgradeButton(UpgradesManager upgrades) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.UpgradesWindowUpgradeStorageButton;

    public bool IsKnown => upgrades.GetUpgradeLevel(UpgradeTypeEnum.StorageCapacity) > 0;
}
