namespace Quenvell.UI;

/// <summary>Stands over a graviton: a ring that closes towards its next beat, around the gauge of its storage.</summary>
public sealed class GravitonDiegeticController : SceneComponent
{
    private const float Height = 15;

    [Content] private readonly RingGauge _fillBar = null!;
    [Content] private readonly GenericStorageVisualizationController _storage = null!;

    private GravitonCycle _cycle = null!;
    private GravitonData? _graviton;

    /// <summary>Null for a label that is not needed now.</summary>
    public GravitonData? GravitonData
    {
        get => _graviton;
        set
        {
            _graviton = value;
            Object.Active = value is not null;
            if (value is not null) Object.Jump(value.WorldPosition + new Vector3(0, Height, 0));
        }
    }

    public void Init(GravitonCycle cycle) => _cycle = cycle;

    protected override void Updated()
    {
        if (_graviton is null) return;
        _fillBar.Value = _cycle.At(_graviton);
        _storage.UpdateView((float)_graviton.CountStored() / _graviton.StorageCapacity);
    }
}
