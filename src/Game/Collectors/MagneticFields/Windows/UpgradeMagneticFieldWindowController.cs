/*
 * Fills the upgrade window for one field each time its signal arrives. The portrait and the note
 * describe the field, and each upgrade type gets an offer for its row. An offer holds delegates
 * that ask MagneticFieldUpgrades for the state and buy through it, so this class keeps no levels
 * or prices itself.
 */
namespace Quenvell.UI;

/// <summary>Sells the upgrades of a gluon field.</summary>
public sealed class UpgradeMagneticFieldWindowController : SceneComponent, IOpenedBy<UpgradeMagneticFieldsWindowSignal>
{
    [Content] private readonly FieldPortrait _portrait = null!;
    [Content] private readonly UpgradeRows _rows = null!;
    [Content] private readonly Label _note = null!;

    [Service] private readonly MagneticFieldUpgrades _upgrades = null!;
    [Service] private readonly GenericFieldsManager _fields = null!;
    [Service] private readonly FieldDanger _danger = null!;
    [Service] private readonly QuestManager _quests = null!;

    public void Open(UpgradeMagneticFieldsWindowSignal signal)
    {
        var hotSpot = signal.HotSpotData;
        // The owner of the hot spot must be a known field. A null result throws here, before the
        // window's content changes.
        var field = _fields.FindMagneticField(hotSpot.OwnerUID)!.Value;
        _portrait.Show(hotSpot);
        _note.Text = _danger.CountLoad(field) > 0 ? "Each atom that you catch yourself costs health" : "Binds whatever you feed it";
        _rows.Show<MagneticFieldsUpgradeTypeEnum>(upgrade =>
        {
            var offer = new UpgradeOffer(() => _upgrades.StateOf(hotSpot, upgrade), () => _upgrades.Buy(hotSpot, upgrade))
            {
                IsWanted = () => _quests.FindOpen(MissionTypeEnum.UpgradeMagneticField)?.MagneticFieldUpgradeType == upgrade,
            };
            // Only the number format differs between upgrades. AsLoad multiplies by the number of
            // products, so 2 of each with three products shows as 6.
            return upgrade switch
            {
                MagneticFieldsUpgradeTypeEnum.ProductionAmount => offer with { Format = AsLoad },
                MagneticFieldsUpgradeTypeEnum.ProductionTime => offer with { Format = UpgradeOffer.AsTime },
                MagneticFieldsUpgradeTypeEnum.Stock => offer with { Format = MagneticFieldUpgrades.AsLoads },
                _ => offer,
            };
        });

        // All that comes out of the field, as its billboard shows it.
        string AsLoad(float ofEach) => UpgradeOffer.AsNumber(ofEach * field.Products.Length);
    }
}
