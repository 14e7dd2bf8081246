namespace Quenvell.UI;

public sealed class UpgradesWindowController : SceneComponent
{
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly UpgradesManager _upgrades = null!;

    protected override void Created() => _rows.Show<UpgradeTypeEnum>(upgrade =>
        UpgradeOffer.For("Increase your", upgrade, () => _upgrades.StateOf(upgrade), () => _upgrades.Buy(upgrade)));
}
