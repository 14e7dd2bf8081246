namespace Quenvell.UI;

public sealed class UpgradesWindowController : SceneComponent
{
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly UpgradesManager _upgrades = null!;
    [Service] private readonly Styles _styles = null!;

    protected override void Created()
    {
        foreach (var row in _rows.Object.Children) _styles.Apply(row.Find<Image>("Icon"), $"upgrade.sign.{row.Name}");
        _rows.Show<UpgradeTypeEnum>(upgrade =>
            UpgradeOffer.For("Increase your", upgrade, () => _upgrades.StateOf(upgrade), () => _upgrades.Buy(upgrade)));
    }
}
