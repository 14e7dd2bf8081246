namespace Quenvell.UI;

/// <summary>Stands over a graviton: a ring that closes towards its next beat, around the gauge of its storage.</summary>
public sealed class GravitonDiegeticController : SceneComponent
{
    private const float Height = 15;

    [Content] private readonly RingGauge _fillBar = null!;
    [Content] private readonly GenericStorageVisualizationController _storage = null!;

    private GravitonCycle _cycle = null!;
    private GameTime _time = null!;
    private float _filled;
    private GravitonData? _graviton;

    /// <summary>Null for a label that is not needed now.</summary>
    public GravitonData? GravitonData
    {
        get => _graviton;
        set
        {
            _graviton = value;
            _filled = Fill;
            Object.Active = value is not null;
            if (value is not null) Object.Jump(value.WorldPosition + new Vector3(0, Height, 0));
        }
    }

    private float Fill => _graviton is null ? 0 : (float)_graviton.CountStored() / _graviton.StorageCapacity;

    public void Init(GravitonCycle cycle, GameTime time) => (_cycle, _time) = (cycle, time);

    protected override void Updated()
    {
        if (_graviton is null) return;
        _fillBar.Value = _cycle.At(_graviton);

        // What it swallows needs a moment until it is there.
        _filled += Math.Clamp(Fill - _filled, -_time.Delta, _time.Delta);
        _storage.UpdateView(_filled);
    }
}
