/*
 * Enabled looks up the field and sets what stays the same while the card is shown: icon, timer and
 * actions. Updated then switches between the remaining particles and the wait for new ones.
 */
namespace Quenvell.UI;

/// <summary>The card of a gravity field. Shows the particles that are left, or offers to skip the time until new ones come.</summary>
public sealed class SimplifiedBillboardGravityController : FieldBillboard
{
    [Content] private readonly Widget _collect = null!;
    [Content] private readonly Image _iconImage = null!;
    [Content] private readonly NumberText _collectValue = null!;
    [Content] private readonly TimerPanel _await = null!;
    [Content] private readonly FieldActions _actions = null!;

    [Service] private readonly GenericFieldsManager _fields = null!;
    [Service] private readonly AssetsManager _assets = null!;

    private HotSpotData? _field;

    /// <summary>
    /// Gives null if no field has this ID.
    /// </summary>
    protected override Vector3? FindPlace(string uid) => _fields.GetHotSpotDataByGUID(uid).HotSpot?.Place;

    protected override void Enabled()
    {
        (_field, var layer) = _fields.GetHotSpotDataByGUID(UID);
        // With an unknown ID the field is null, and Updated leaves the card alone as well.
        if (_field is null) return;
        // The first product of the layer stands for all of them, so the list must not be empty.
        _iconImage.Sprite = _assets.GetIcon(HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Gravity)[0]);
        _await.Show(UID, CompletedActionTypeEnum.GravityFieldRespawnParticles);
        _actions.Show(_field);
        // Sets the panels for this field at once, since they may still show the state of an
        // earlier one.
        Updated();
    }

    protected override void Updated()
    {
        if (_field is null) return;
        _collect.Active = _field.ParticlesRemainToCollect > 0;
        _await.Object.Active = !_collect.Active;
        Follow(_collect.Active ? 0 : 1);
        _collectValue.Show(_field.ParticlesRemainToCollect);
    }
}
