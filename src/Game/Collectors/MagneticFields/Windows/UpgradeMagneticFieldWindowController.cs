namespace Quenvell.UI;

/// <summary>Sells the upgrades of a gluon field.</summary>
public sealed class UpgradeMagneticFieldWindowController : SceneComponent, IOpenedBy<UpgradeMagneticFieldsWindowSignal>
{
    [Content] private readonly FieldPortrait _portrait = null!;
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly MagneticFieldUpgrades _upgrades = null!;
    [Service] private readonly QuestManager _quests = null!;

    public void Open(UpgradeMagneticFieldsWindowSignal signal)
    {
        var hotSpot = signal.HotSpotData;
        _portrait.Show(hotSpot);
        _rows.Show<MagneticFieldsUpgradeTypeEnum>(upgrade =>
        {
            var offer = new UpgradeOffer(() => _upgrades.StateOf(hotSpot, upgrade), () => _upgrades.Buy(hotSpot, upgrade))
            {
                IsWanted = () => _quests.FindOpen(MissionTypeEnum.UpgradeMagneticField)?.MagneticFieldUpgradeType == upgrade,
            };
            return upgrade switch
            {
                MagneticFieldsUpgradeTypeEnum.ProductionTime => offer with { Format = UpgradeOffer.AsTime },
                MagneticFieldsUpgradeTypeEnum.Stock => offer with { Format = MagneticFieldUpgrades.AsLoads },
                _ => offer,
            };
        });
    }
}
