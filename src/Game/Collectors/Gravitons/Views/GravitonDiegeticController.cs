namespace Quenvell.UI;

/// <summary>The label over a graviton. A ring shows the progress to the next beat, and inside is the fill level of the storage.</summary>
public sealed class GravitonDiegeticController : WidgetComponent
{
    private const float Height = 15;

    [Content] private readonly RingGauge _fillBar = null!;
    [Content] private readonly GenericStorageVisualizationController _storage = null!;

    [Service] private readonly GravitonCycle _cycle = null!;
    [Service] private readonly GameTime _time = null!;

    private float _filled;
    private GravitonData _graviton = null!;

    public void Show(GravitonData graviton)
    {
        _graviton = graviton;
        _filled = graviton.Fill;
        Object.Jump(graviton.WorldPosition + new Vector3(0, Height, 0));
    }

    protected override void Updated()
    {
        _fillBar.Value = _cycle.At(_graviton);
        _filled = _filled.Toward(_graviton.Fill, _time.Delta); // Changes slowly, since the particles take a moment to arrive.
        _storage.UpdateView(_filled);
    }
}
