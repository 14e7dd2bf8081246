/*
 * Shows a portrait of the field and a row for each upgrade. The rows get functions instead of
 * values, so state and price can be read again from GravityFieldsManager after a purchase.
 */
namespace Quenvell.UI;

public sealed class GravityFieldsUpgradeWindowController : SceneComponent, IOpenedBy<GravityFieldsUpgradeWindowSignal>
{
    [Content] private readonly FieldPortrait _portrait = null!;
    [Content] private readonly UpgradeRows _rows = null!;

    [Service] private readonly GravityFieldsManager _gravityFields = null!;

    public void Open(GravityFieldsUpgradeWindowSignal signal)
    {
        var field = signal.HotSpotData;
        _portrait.Show(field);
        // SpawnAmount counts particles and the other kinds are shown as times. If the radius alone
        // gives 12 particles and the upgrade 5, the row says 17.
        _rows.Show<GravityFieldsUpgradeTypeEnum>(upgrade => new(() => _gravityFields.StateOf(field, upgrade), () => _gravityFields.Buy(field, upgrade))
        {
            Format = upgrade == GravityFieldsUpgradeTypeEnum.SpawnAmount ? AsWhole : UpgradeOffer.AsTime,
            News = upgrade == GravityFieldsUpgradeTypeEnum.TachyonSpawn ? "Upgrade to unlock this feature" : "",
        });

        // Includes the particles that a field has without upgrades. Otherwise a new field would seem to hold none.
        string AsWhole(float more) => $"{MathUtils.GetParticlesAmountBasedOnRadius(field.Radius) + more}";
    }
}
