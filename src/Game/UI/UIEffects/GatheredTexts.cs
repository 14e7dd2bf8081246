namespace Quenvell.UI;

/// <summary>Shows beside the player what he has gathered, summed up over a moment.</summary>
public sealed class GatheredTexts : SceneComponent
{
    private const double Seconds = 0.5;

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
        {
            foreach (var (resource, amount) in _gathered) _floatingTexts.Show($"+{amount}", _assetsManager.GetIcon(resource), player + AboveHead);
        }

        _gathered.Clear();
    }

    private void OnCollect(PlayerStorageCollectSignal signal)
    {
        if (_gathered.Count == 0) _since = _time.Elapsed;
        foreach (var (resource, amount) in signal.Resources) CollectionUtils.AddValueToResources(_gathered, resource, amount);
    }
}
