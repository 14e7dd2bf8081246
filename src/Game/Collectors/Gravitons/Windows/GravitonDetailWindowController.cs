namespace Quenvell.UI;

/// <summary>Sells the upgrades of a graviton.</summary>
public sealed class GravitonDetailWindowController : SceneComponent, IOpenedBy<GravitonOpenWindowSignal>
{
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly GravitonManager _gravitons = null!;

    public void Open(GravitonOpenWindowSignal signal)
    {
        if (_gravitons.GetGravitonDataByGUID(signal.GravitonUID) is not { } graviton) return;
        _rows.Show<GravitonUpgradeTypeEnum>(upgrade =>
        {
            var offer = new UpgradeOffer(() => _gravitons.StateOf(graviton, upgrade), () => _gravitons.Buy(graviton, upgrade));
            return upgrade switch
            {
                GravitonUpgradeTypeEnum.CollectionSpeed => offer with { Format = UpgradeOffer.AsTime },
                GravitonUpgradeTypeEnum.StorageCapacity => offer with { Format = room => UpgradeOffer.AsNumber(room) },
                GravitonUpgradeTypeEnum.OfflineCollectionAmountMultiplier => offer with { Format = static percent => $"{percent:0}%" },
                _ => offer,
            };
        });
    }
}
