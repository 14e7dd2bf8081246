namespace Quenvell.UI;

/// <summary>
/// The label over a graviton. A ring shows the progress to the next beat. Inside are the fill level of the storage, or a request to feed the field while the
/// storage is empty. With a cosmic string, the label shows what is sent home.
/// </summary>
public sealed class GravitonDiegeticController : WidgetComponent
{
    private const float Height = 15;

    /// <summary>Height of the ring's middle over its foot in world units, and half its size on the screen.</summary>
    private const float Middle = 2.5f, HalfSize = 31;

    /// <summary>Opacity of a label that would cover the pilot or the gauge of their storage.</summary>
    private const float Faint = 0.2f;
    private const float FadePerSecond = 4;

    [Content] private readonly RingGauge _fillBar = null!;
    [Content] private readonly GenericStorageVisualizationController _storage = null!;
    [Content] private readonly Widget _full = null!;
    [Content] private readonly Widget _hungry = null!;
    [Content] private readonly Widget _sentHome = null!;
    [Content] private readonly ResourceIcon _product = null!;

    [Service] private readonly HotSpotGetterManager _fields = null!;
    [Service] private readonly GravitonCycle _cycle = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly PlayerOnScreen _pilot = null!;
    [Service] private readonly HudShade _shade = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly SignRoom _room = null!;

    private float _filled;
    private float _clearness = 1;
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

    protected override void Created() => _room.Add(Widget, SignRank.Number); // Names make room.

    protected override void Updated()
    {
        _fillBar.Value = _cycle.At(_graviton);
        ShowStorage();
        Widget.Alpha = FindAlpha();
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

    private float FindAlpha()
    {
        // The billboard already shows what the field waits for. That of a gluon field also tells when the graviton is full.
        var isTold = (_filled == 0 || _field is { FieldType: HotSpotFieldTypeEnum.Magnetic }) && _billboards.IsAnyAbout(_graviton.WorldPosition, 1);
        if (isTold || _billboards.IsAnyOver(Widget.ScreenBox)) return 0;
        _clearness = _clearness.Toward(_pilot.BodyAndLoad.Meets(Widget.ScreenBox) ? Faint : 1, FadePerSecond * _time.Delta);
        return _clearness * _shade.AlphaAt(Object.WorldPosition + new Vector3(0, Middle, 0), new Vector2(HalfSize));
    }
}
