namespace Quenvell.UI;

/// <summary>Shows beside the player what he has gathered, summed up over a moment.</summary>
public sealed class GatheredTexts : SceneComponent
{
    /// <summary>So long that one row has risen out of the next one's way.</summary>
    private const double Seconds = 0.7;

    private static readonly Vector3 AboveHead = new(0, 16, 0);

    private readonly Dictionary<ResourceTypeEnum, int> _gathered = [];
    private PlayerManager _playerManager = null!;
    private AssetsManager _assetsManager = null!;
    private FloatingTexts _floatingTexts = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private double _since;

    public void Init(PlayerManager playerManager, AssetsManager assetsManager, FloatingTexts floatingTexts, SignalBus signalBus, GameTime time)
    {
        (_playerManager, _assetsManager, _floatingTexts) = (playerManager, assetsManager, floatingTexts);
        (_signalBus, _time) = (signalBus, time);
    }

    protected override void Created() => _signalBus.Subscribe<PlayerStorageCollectSignal>(OnCollect, Object.Lifetime);

    protected override void Updated()
    {
        if (_gathered.Count == 0 || _time.Elapsed - _since < Seconds) return;
        if (_playerManager.GetPlayerPosition() is { } player)
            _floatingTexts.ShowRow([.. _gathered.Select(gathered => ($"+{gathered.Value}", _assetsManager.GetIcon(gathered.Key)))], player + AboveHead);
        _gathered.Clear();
    }

    private void OnCollect(PlayerStorageCollectSignal signal)
    {
        if (_gathered.Count == 0) _since = _time.Elapsed;
        foreach (var (resource, amount) in signal.Resources) CollectionUtils.AddValueToResources(_gathered, resource, amount);
    }
}
