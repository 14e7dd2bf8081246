namespace Quenvell.UI;

/// <summary>Shows the state of a gluon field, and below it the missing supplies and the stock.</summary>
public sealed class MagneticFieldDiegeticController : FieldDiegetic
{
    [Content] private readonly Widget _work = null!;
    [Content] private readonly Label _diegeticUpperText = null!;
    [Content] private readonly Widget _products = null!;
    [Content] private readonly Image _imageIconLeft = null!;
    [Content] private readonly Image _imageIconRight = null!;
    [Content] private readonly NumberText _diegeticTextAmountMiddle = null!;
    [Content] private readonly TimerText _diegeticTextTime = null!;
    [Content] private readonly Widget _storageGO = null!;
    [Content] private readonly Label _requiredStockText = null!;
    [Content] private readonly Widget _required = null!;
    [Content] private readonly Image _storageFirstIcon = null!;
    [Content] private readonly MissingSupplyText _storageFirstText = null!;
    [Content] private readonly Image _storageSecondIcon = null!;
    [Content] private readonly MissingSupplyText _storageSecondText = null!;
    [Content] private readonly Widget _fill = null!;
    [Content] private readonly Gauge _firstFill = null!;
    [Content] private readonly Gauge _secondFill = null!;
    [Content] private readonly ItemList _storageContainer = null!;

    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly GenericFieldsManager _fields = null!;
    [Service] private readonly ParticleCollectAnimation _animation = null!;

    private HotSpotData? _shown;
    private (int Full, int All) _stock = (-1, -1);

    protected override void Refresh(HotSpotData hotSpot)
    {
        if (_fields.FindMagneticField(hotSpot.OwnerUID) is { } field) Refresh(field);
    }

    private void Refresh(MagneticField field)
    {
        var hotSpot = field.HotSpot;
        if (_shown != hotSpot) Follow(field);
        ShowWork(hotSpot);
        ShowSupplies(field);
    }

    private void ShowWork(HotSpotData hotSpot)
    {
        var state = hotSpot.FieldState;
        _work.Active = state != HotSpotFieldStateEnum.DeliveryResources;
        _diegeticUpperText.Text = state == HotSpotFieldStateEnum.Production ? "Production" : "Collect";
        _diegeticTextTime.Object.Active = state == HotSpotFieldStateEnum.Production;
        _products.Active = state == HotSpotFieldStateEnum.CollectProducts;
        _diegeticTextAmountMiddle.Show(hotSpot.ParticlesRemainToCollect);
    }

    private void ShowSupplies(MagneticField field)
    {
        var (hotSpot, data, _) = field;
        var isFull = field.FreeStorages == 0;
        _storageGO.Active = !isFull || data.StorageCount > 0;
        _requiredStockText.Text = isFull ? "Full" : "Required";
        _required.Active = !isFull;
        _fill.Active = !isFull && hotSpot.FieldState != HotSpotFieldStateEnum.DeliveryResources;
        ShowSupply(field.Supplies[0], _storageFirstText, _firstFill);
        if (field.Supplies.Length > 1) ShowSupply(field.Supplies[1], _storageSecondText, _secondFill);
        // While the field works, the bars show the storage that is being filled, so the stock has one less.
        var stock = (data.FullStorages, data.StorageCount - (_fill.Active ? 1 : 0));
        if (_stock == stock) return;
        if (hotSpot.FieldState == HotSpotFieldStateEnum.Production && data.FullStorages < _stock.Full) ShowStart(field);
        _stock = stock;
        _storageContainer.Object.Active = _stock.All > 0;
        ShowStock(_stock.Full, _stock.All);

        void ShowSupply(ResourceTypeEnum resource, MissingSupplyText missing, Gauge fill)
        {
            missing.Show(field.GetMissing(resource), hotSpot.ParticlesCapacity);
            fill.Value = field.GetFill(resource);
        }
    }

    /// <summary>Shows supplies that fly from the stock into the field, which starts to work by itself.</summary>
    private void ShowStart(MagneticField field) => _animation.Burst(
        field.Supplies.ToDictionary(static resource => resource, _ => field.HotSpot.ParticlesCapacity), Object.WorldPosition, field.HotSpot.Place);

    /// <summary>Full storages are green and come first.</summary>
    private void ShowStock(int full, int all) => _storageContainer.Show<Image, int>(
        [.. Enumerable.Range(0, all)], (orb, number) => orb.Tint = number < full ? Palette.Green : Palette.Gold);

    private void Follow(MagneticField field)
    {
        _shown = field.HotSpot;
        _stock = (-1, -1);
        _storageFirstText.Restart();
        _storageSecondText.Restart();
        _diegeticTextTime.Show(_shown.OwnerUID, CompletedActionTypeEnum.MagneticFieldSpawnParticles);
        _assets.ShowIcons(field.Products, _imageIconLeft, _imageIconRight);
        _assets.ShowIcons(field.Supplies, _storageFirstIcon, _storageSecondIcon);
        _storageSecondText.Object.Active = _secondFill.Active = _storageSecondIcon.Active;
    }
}
