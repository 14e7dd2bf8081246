namespace Quenvell.UI;

/// <summary>Sells the upgrades of a gluon field.</summary>
public sealed class UpgradeMagneticFieldWindowController : SceneComponent, IOpenedBy<UpgradeMagneticFieldsWindowSignal>
{
    [Content] private readonly UpgradeRows _rows = null!;

    private MagneticFieldsManager _magneticFields = null!;
    private GenericFieldsManager _fields = null!;

    public void Init(MagneticFieldsManager magneticFields, GenericFieldsManager fields) => (_magneticFields, _fields) = (magneticFields, fields);

    public void Open(UpgradeMagneticFieldsWindowSignal signal)
    {
        var hotSpot = signal.HotSpotData;
        if (_fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID) is not { } field) return;
        _rows.Show<MagneticFieldsUpgradeTypeEnum>(upgrade =>
        {
            var offer = new UpgradeOffer(
                "Gluon Field",
                _magneticFields.Levels(upgrade),
                () => field.Level(upgrade),
                level => _magneticFields.QuarkCost(hotSpot, upgrade, level),
                () => _magneticFields.Buy(hotSpot, upgrade));
            return upgrade == MagneticFieldsUpgradeTypeEnum.ProductionTime ? offer with { Format = UpgradeOffer.AsTime } : offer;
        });
    }
}
