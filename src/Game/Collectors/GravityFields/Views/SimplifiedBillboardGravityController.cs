namespace Quenvell.UI;

/// <summary>
/// The billboard of the gravity field that the player visits. Shows the particles that are left, or offers to skip the time until new ones come.
/// </summary>
public sealed class SimplifiedBillboardGravityController : FieldBillboard
{
    [Content] private readonly Widget _collect = null!;
    [Content] private readonly Image _iconImage = null!;
    [Content] private readonly NumberText _collectValue = null!;
    [Content] private readonly CollectNote _collectNote = null!;
    [Content] private readonly TimerPanel _await = null!;
    [Content] private readonly FieldActions _actions = null!;

    [Service] private readonly GenericFieldsManager _fields = null!;
    [Service] private readonly AssetsManager _assets = null!;

    private HotSpotData? _field;

    protected override Vector3? FindPlace(string uid) => _fields.GetHotSpotDataByGUID(uid).HotSpot?.Place;

    protected override void Enabled()
    {
        (_field, var layer) = _fields.GetHotSpotDataByGUID(UID);
        if (_field is null) return;
        var products = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Gravity);
        _iconImage.Sprite = _assets.GetIcon(products[0]);
        _await.Show(UID, CompletedActionTypeEnum.GravityFieldRespawnParticles, TellNew(products));
        _actions.Show(_field);
        Updated();
    }

    protected override void Updated()
    {
        if (_field is null) return;
        Follow(_field.ParticlesRemainToCollect > 0 ? 1 : 0);
        _collect.Active = _field.ParticlesRemainToCollect > 0;
        _collectValue.Show(_field.ParticlesRemainToCollect);
        _collectNote.Show(UID);
        _await.OffersEnd = _actions.CanHurry;
    }
}
