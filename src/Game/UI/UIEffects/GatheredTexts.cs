namespace Quenvell.UI;

/// <summary>
/// Shows next to the player what they have gathered. Amounts are added up over a moment. When the player unloads while a booster runs, its icon and what it
/// makes of the load appear there. What drifts to a player who rests at home is added up until it is worth a look.
/// </summary>
public sealed class GatheredTexts : SceneComponent
{
    /// <summary>Seconds between two rows, so that they don't overlap.</summary>
    private const double Seconds = 0.7;

    private const float BoostedScale = 1.7f;

    /// <summary>Smallest part of the storage that is shown at once when it comes home with a booster.</summary>
    private const float LeastLoad = 0.15f;

    /// <summary>Seconds after which a further load no longer belongs to the ones before.</summary>
    private const double SecondsOfRest = 8;

    [Service] private readonly PlayerOnScreen _player = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly FloatingTexts _floatingTexts = null!;
    [Service] private readonly FeatureScenes _scenes = null!;
    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly PlayerStorageManager _storage = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly Dictionary<ResourceTypeEnum, int> _gathered = [];
    private double _since;
    private (int Load, double Gain, double At) _boosted;

    protected override void Created()
    {
        _signalBus.Subscribe<PlayerStorageCollectSignal>(signal => Add(signal.Resources), Object.Lifetime);
        _signalBus.Subscribe<PlayerStorageUnloadSignal>(OnUnload, Object.Lifetime);
        _signalBus.Subscribe<StarExplosionParticleAutoCollectUIFXSignal>(signal => Add(signal.Resources), Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_gathered.Count == 0 || _time.Elapsed - _since < Seconds) return;
        Show([.. _gathered.Select(gathered => ($"+{gathered.Value}", _assets.GetIcon(gathered.Key)))]);
        _gathered.Clear();
    }

    private void Add(Dictionary<ResourceTypeEnum, int> resources)
    {
        if (_gathered.Count == 0) _since = _time.Elapsed;
        foreach (var (resource, amount) in resources) CollectionUtils.AddValueToResources(_gathered, resource, amount);
    }

    private void OnUnload(PlayerStorageUnloadSignal signal)
    {
        if (_boosters.Running is not { } running) return;
        _gathered.Clear(); // Part of the load.
        if (_time.Elapsed - _boosted.At > SecondsOfRest) _boosted = default;
        var load = _boosted.Load + CollectionUtils.Sum(signal.Resources);
        var gain = _boosted.Gain + _boosters.Boost(signal.Resources).Values.Sum();
        _boosted = (load, gain, _time.Elapsed);
        if (load < _storage.PlayerStorageCapacity * LeastLoad) return;
        _boosted = default;
        Show([("+" + NumberUtils.ToShortScale(gain), _assets.GetIcon(Enum.Parse<ResourceTypeEnum>(running)))], BoostedScale);
    }

    private void Show(IReadOnlyCollection<(string Text, Sprite Icon)> texts, float scale = 1)
    {
        var isSeen = !_scenes.AreShown && !_holds.IsHeld(PlayerHoldEnum.Hud); // While another scene is shown, the pilot drifts on unseen.
        if (isSeen && _player.Body is { Height: > 0 } body) _floatingTexts.ShowRow(texts, new Vector2(body.Centre.X, body.Y), scale);
    }
}
