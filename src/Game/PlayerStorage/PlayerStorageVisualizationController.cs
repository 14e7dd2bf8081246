namespace Quenvell.Game;

/// <summary>The gauge at the player's feet. It comes up while he gathers, and stays when there is no more room, and says so.</summary>
public sealed class PlayerStorageVisualizationController : SceneComponent
{
    private const float StorageFadeTime = 1;
    private const double NoSpaceFadeTime = 0.5;
    private const double NoSpaceTime = 2;
    private const double DelayBetweenNoSpaceNotification = 5.5;

    /// <summary>An empty gauge has little to say, and lies over the singularity's flare.</summary>
    private const float EmptyAlpha = 0.3f;

    [Content] private readonly Widget _container = null!;
    [Content] private readonly GenericStorageVisualizationController _gauge = null!;
    [Content] private readonly Label _currentCapacityNoSpaceText = null!;

    private readonly DrainingLoad _load = new();
    private PlayerStorageManager _storage = null!;
    private PlayerStorageGate _gate = null!;
    private GameTime _time = null!;
    private double _noSpaceAt = double.NegativeInfinity;

    public void Init(PlayerStorageManager storage, PlayerStorageGate gate, GameTime time) => (_storage, _gate, _time) = (storage, gate, time);

    protected override void Updated()
    {
        var isFull = _storage.FreeSpace == 0;
        _container.Active = _gate.IsGaugeAllowed;
        _container.Alpha = Math.Clamp(_container.Alpha + (_storage.IsWorthShowing ? 1 : -1) * _time.Delta / StorageFadeTime, 0, 1);
        var load = _load.Tick(_storage.CurrentStorageCapacityRatio, _time.Delta);
        _gauge.UpdateView(load);
        ((Widget)_gauge.Object).Alpha = Math.Min(1, EmptyAlpha + load * 10);
        if (isFull && _gate.IsGaugeAllowed && _time.Elapsed - _noSpaceAt > DelayBetweenNoSpaceNotification) _noSpaceAt = _time.Elapsed;
        _currentCapacityNoSpaceText.Alpha = !isFull ? 0 : NoSpaceAlpha(_time.Elapsed - _noSpaceAt);
    }

    private static float NoSpaceAlpha(double seconds) => (float)Math.Clamp(Math.Min(seconds, NoSpaceTime - seconds) / NoSpaceFadeTime, 0, 1);
}
