namespace Quenvell.UI;

public sealed class UpgradeMagneticFieldWindowController : SceneComponent, IOpenedBy<UpgradeMagneticFieldsWindowSignal>
{
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly MagneticFieldUpgrades _upgrades = null!;

    public void Open(UpgradeMagneticFieldsWindowSignal signal)
    {
        var field = signal.HotSpotData;
        _rows.Show<MagneticFieldsUpgradeTypeEnum>(upgrade =>
            UpgradeOffer.For("Increase Gluon Field", upgrade, () => _upgrades.StateOf(field, upgrade), () => _upgrades.Buy(field, upgrade)));
    }
}
