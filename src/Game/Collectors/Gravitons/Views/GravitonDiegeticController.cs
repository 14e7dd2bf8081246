namespace Quenvell.UI;

/// <summary>
/// The label over a graviton. A ring shows the progress to the next beat. Inside are the fill level of the storage, or a request to feed the field while the
/// storage is empty. With a cosmic string, the label shows what is sent home.
/// </summary>
public sealed class GravitonDiegeticController : WidgetComponent
{
    private const float Height = 15;

    [Content] private readonly RingGauge _fillBar = null!;
    [Content] private readonly GenericStorageVisualizationController _storage = null!;
    [Content] private readonly Widget _full = null!;
    [Content] private readonly Widget _hungry = null!;
    [Content] private readonly Widget _sentHome = null!;
    [Content] private readonly ResourceIcon _product = null!;

    [Service] private readonly HotSpotGetterManager _fields = null!;
    [Service] private readonly GravitonCycle _cycle = null!;
    [Service] private readonly GameTime _time = null!;

    private float _filled;
    private GravitonData _graviton = null!;
    private HotSpotData? _field;

    private bool IsFieldUnfed => _field is { WaitsForSupplies: true };

    private float Fill => (float)_graviton.CountStored() / _graviton.StorageCapacity;

    public void Show(GravitonData graviton)
    {
        _graviton = graviton;
        _field = _fields.GetHotSpotFieldByUID(graviton.ParentUID);
        _filled = Fill;
        Object.Jump(graviton.WorldPosition + new Vector3(0, Height, 0));
        _product.Resource = HotSpotResourceUtils
            .GetProductionResourcesBasedOnFieldAndLayerTypes(graviton.ActiveLayer, _fields.GetHotSpotFieldTypeEnum(graviton.ParentUID)).LastOrDefault();
    }

    protected override void Updated()
    {
        _fillBar.Value = _cycle.At(_graviton);
        ShowStorage();
    }

    private void ShowStorage()
    {
        _filled = _filled.Toward(Fill, _time.Delta); // Changes slowly, since the particles take a moment to arrive.
        _storage.UpdateView(_filled);
        _sentHome.Active = _graviton.HasConveyorBelt;
        _hungry.Active = !_sentHome.Active && _filled == 0 && IsFieldUnfed;
        _storage.Object.Active = !_sentHome.Active && !_hungry.Active;
        _full.Active = _storage.Object.Active && _filled >= 1;
    }

}
