/*
 * Fills the upgrade window with one offer per kind. Each offer reads its state from
 * GravityFieldsManager and buys through it, for the field that came with the signal.
 */
namespace Quenvell.UI;

public sealed class GravityFieldsUpgradeWindowController : SceneComponent, IOpenedBy<GravityFieldsUpgradeWindowSignal>
{
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly GravityFieldsManager _gravityFields = null!;

    public void Open(GravityFieldsUpgradeWindowSignal signal)
    {
        var field = signal.HotSpotData;
        _rows.Show<GravityFieldsUpgradeTypeEnum>(upgrade =>
        {
            var offer = UpgradeOffer.For("Increase Gravity Field", upgrade, Find, () => _gravityFields.Buy(field, upgrade));
            return upgrade == GravityFieldsUpgradeTypeEnum.TachyonSpawn ? offer with { Describe = DescribeTachyons } : offer;

            // Asks again on each call, so the offer can follow a purchase.
            UpgradeState Find() => _gravityFields.StateOf(field, upgrade);

            // At level 0 there is no interval to compare yet. At level 2 the text sets the time of
            // level 2 against that of level 3.
            string DescribeTachyons(int level) => level == 0
                ? "Upgrade to unlock this feature"
                : UpgradeOffer.Tell("Increase Gravity Field Tachyon Spawn Time", Time(level), Time(level + 1));

            // Rounds to the nearest whole number first, so 89.6 is shown as 90 and not cut to 89.
            string Time(int level) => TimeUtils.ToFullFormattedTime((int)MathF.Round(Find().Levels.ValueAt(level))).TrimEnd();
        });
    }
}
