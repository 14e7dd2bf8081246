namespace Quenvell.UI;

/// <summary>The card of a gluon field. The player can feed the field here, and sees what it makes.</summary>
public sealed class BillboardMagneticController : FieldBillboard
{
    /// <summary>Seconds for which the button is disabled after feeding.</summary>
    private const double SecondsToFeed = 1;

    [Content] private readonly Widget _collectProducts = null!;
    [Content] private readonly Image _collectIcon0 = null!;
    [Content] private readonly Image _collectIcon1 = null!;
    [Content] private readonly NumberText _collectValue0 = null!;
    [Content] private readonly NumberText _collectValue1 = null!;
    [Content] private readonly TimerPanel _production = null!;
    [Content] private readonly Widget _deliveryResources = null!;
    [Content] private readonly Image _icon0 = null!;
    [Content] private readonly Image _icon1 = null!;
    [Content] private readonly Image _icon2 = null!;
    [Content] private readonly Image _icon3 = null!;
    [Content] private readonly NumberText _value0 = null!;
    [Content] private readonly NumberText _value1 = null!;
    [Content] private readonly NumberText _value2 = null!;
    [Content] private readonly NumberText _value3 = null!;
    [Content] private readonly Button _unloadButton = null!;
    [Content] private readonly FieldActions _actions = null!;

    [Service] private readonly GenericFieldsManager _fields = null!;
    [Service] private readonly MagneticFieldsMediator _magneticFields = null!;
    [Service] private readonly FieldParticles _particles = null!;
    [Service] private readonly LayersModel _layers = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly BalancePlaces _balances = null!;
    [Service] private readonly ParticleCollectAnimation _animation = null!;
    [Service] private readonly GameTime _time = null!;

    private double _fedAt = double.NegativeInfinity;
    private MagneticField? _field;

    protected override Vector3? FindPlace(string uid) => _magneticFields.IsUnlocked() ? _fields.GetHotSpotDataByGUID(uid).HotSpot?.Place : null;

    protected override void Created()
    {
        base.Created();
        _unloadButton.Clicked += Feed;
    }

    protected override void Enabled()
    {
        _field = _fields.FindMagneticField(UID);
        if (_field is not { } field) return;
        _assets.ShowIcons(field.Supplies, _icon0, _icon1);
        _assets.ShowIcons(field.Products, _icon2, _icon3);
        _assets.ShowIcons(field.Products, _collectIcon0, _collectIcon1);
        _value1.Object.Active = _icon1.Active;
        _value3.Object.Active = _collectValue1.Object.Active = _icon3.Active;
        _production.Show(UID, CompletedActionTypeEnum.MagneticFieldSpawnParticles);
        _actions.Show(field.HotSpot);
        SignalBus.Subscribe<UpgradeMagneticFieldsSignal>(() => ShowYield(field), WhileEnabled);
        ShowYield(field);
        Updated();
    }

    protected override void Updated()
    {
        if (_field is not { } field) return;
        var state = field.HotSpot.FieldState;
        Follow(field.HotSpot.State);
        _deliveryResources.Active = state == HotSpotFieldStateEnum.DeliveryResources;
        _production.Object.Active = state == HotSpotFieldStateEnum.Production;
        _collectProducts.Active = state == HotSpotFieldStateEnum.CollectProducts;
        _collectValue0.Show(_particles.Count(UID, field.Products[0]));
        _collectValue1.Show(_particles.Count(UID, field.Products[^1]));
        _value0.Show(field.GetMissing(field.Supplies[0]));
        _value1.Show(field.GetMissing(field.Supplies[^1]));
        _unloadButton.Interactable = field.FreeStorages > 0 && _time.Elapsed - _fedAt >= SecondsToFeed;
    }

    /// <summary>Shows how much of each product the next production brings.</summary>
    private void ShowYield(MagneticField field)
    {
        var kinds = _layers.Layers.First(layer => layer.LayerType == field.Layer).Particles;
        foreach (var (kind, count) in kinds.Share(HotSpotFieldTypeEnum.Magnetic, field.Yield))
            (kind.ResourceType == field.Products[0] ? _value2 : _value3).Show(count);
    }

    /// <summary>Shows particles that fly from the balance to the field, or to its stock if the field is busy.</summary>
    private void Feed()
    {
        var (hotSpot, supplies) = (_field!.Value.HotSpot, _field.Value.Supplies);
        var target = hotSpot.WaitsForSupplies ? hotSpot.Place : FieldDiegetic.PlaceOf(hotSpot);
        _animation.Burst(_magneticFields.FeedFromWallet(UID), _balances.Find(supplies[0]), target);
        SignalBus.PlaySound(AudioClipTypeEnum.UnloadParticleSound);
        _fedAt = _time.Elapsed;
    }
}
