namespace Quenvell.UI;

/// <summary>Shows next to the player what they have gathered. Amounts are added up over a moment.</summary>
public sealed class GatheredTexts : SceneComponent
{
    /// <summary>Seconds between two rows, so that they don't overlap.</summary>
    private const double Seconds = 0.7;

    private readonly Dictionary<ResourceTypeEnum, int> _gathered = [];
    private PlayerOnScreen _player = null!;
    private AssetsManager _assets = null!;
    private FloatingTexts _floatingTexts = null!;
    private FeatureScenes _scenes = null!;
    private PlayerHolds _holds = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private double _since;

    public void Init(
        PlayerOnScreen player, AssetsManager assets, FloatingTexts floatingTexts, FeatureScenes scenes, PlayerHolds holds, SignalBus signalBus,
        GameTime time)
    {
        (_player, _assets, _floatingTexts, _scenes) = (player, assets, floatingTexts, scenes);
        (_holds, _signalBus, _time) = (holds, signalBus, time);
    }

    protected override void Created()
    {
        _signalBus.Subscribe<PlayerStorageCollectSignal>(signal => Add(signal.Resources), Object.Lifetime);
        _signalBus.Subscribe<StarExplosionParticleAutoCollectUIFXSignal>(signal => Add(signal.Resources), Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_gathered.Count == 0 || _time.Elapsed - _since < Seconds) return;
        var isSeen = !_scenes.AreShown && !_holds.IsHeld(PlayerHoldEnum.Hud); // While another scene is shown, the pilot drifts on unseen.
        if (isSeen && _player.Body is { Height: > 0 } body)
        {
            _floatingTexts.ShowRow(
                [.. _gathered.Select(gathered => ($"+{gathered.Value}", _assets.GetIcon(gathered.Key)))], new Vector2(body.Centre.X, body.Y));
        }

        _gathered.Clear();
    }

    private void Add(Dictionary<ResourceTypeEnum, int> resources)
    {
        if (_gathered.Count == 0) _since = _time.Elapsed;
        foreach (var (resource, amount) in resources) CollectionUtils.AddValueToResources(_gathered, resource, amount);
    }
}
