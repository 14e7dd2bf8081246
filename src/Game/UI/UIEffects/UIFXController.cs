namespace Quenvell.UI;

/// <summary>Plays effects over the interface, from widgets or places in the world. The target grows for a moment when particles arrive.</summary>
public sealed class UIFXController : SceneComponent
{
    private const float Swelling = 0.12f;
    private const float SwellSeconds = 0.2f;
    private const float Trembling = 0.45f;
    private const float TremblesPerSecond = 9;

    /// <summary>Number of particles after which the pattern of their directions repeats.</summary>
    private const int LongestPattern = 1000;

    [Content] private readonly Widget _foreground = null!;
    [Content] private readonly Widget _background = null!;

    [Service] private readonly UIFXModel _model = null!;
    [Service] private readonly UIManager _uiManager = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly Templates _templates = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ILogger<UIFXController> _logger = null!;

    private readonly Dictionary<UIFXTypeEnum, UIFXPool> _pools = [];
    private int _pictures;

    /// <summary>Plays an effect from a widget, or from the middle of the screen.</summary>
    public void PlayFX(UIFXTypeEnum type, Widget? origin, Widget? target = null) =>
        Play(type, burst => burst.Play(_tweens, origin ?? _foreground, GoalIn(target)), target);

    /// <summary>Plays an effect from a place in the world.</summary>
    public void PlayFX(UIFXTypeEnum type, Vector3 origin, Widget? target = null) =>
        Play(type, burst => burst.Play(_tweens, origin, GoalIn(target)), target);

    protected override void Created()
    {
        foreach (var (type, configuration) in _model.RegisteredUIFXSO) _pools[type] = new UIFXPool(configuration, () => Make(configuration));
        _signalBus.Subscribe<UIFXPlayParticleSignal>(OnPlayParticle, Object.Lifetime);
    }

    /// <summary>Particles fly to the icon of the target, so that its text stays readable.</summary>
    private static Widget? GoalIn(Widget? target) => target?.Find("Icon") as Widget ?? target;

    private void OnPlayParticle(UIFXPlayParticleSignal signal)
    {
        var target = signal.TargetRect ?? _uiManager.GetUIReference(signal.Target) as Widget;
        if ((signal.OriginWorld?.WorldPosition ?? signal.Place) is { } origin) PlayFX(signal.Type, origin, target);
        else PlayFX(signal.Type, signal.EmitterRect as Widget, target);
    }

    private Burst Make(UIFXSO configuration)
    {
        var layer = configuration.DisplayLayer == UIFXDisplayLayerTypeEnum.Background ? _background : _foreground;
        var burst = _templates.Create<Burst>(configuration.Template, layer);
        if (configuration.Resource != ResourceTypeEnum.None) burst.Sprite = _assets.GetIcon(configuration.Resource);
        return burst;
    }

    private void Play(UIFXTypeEnum type, Action<Burst> start, Widget? target)
    {
        if (type == UIFXTypeEnum.None) return;
        if (!_pools.TryGetValue(type, out var pool))
        {
            _logger.LogError("Type enum {Type} has no pool!", type);
            return;
        }

        var burst = pool.Take();
        burst.First = _pictures;
        _pictures = (_pictures + burst.Amount) % LongestPattern;
        start(burst);
        if (target is not null) Swell(target, burst);
        _signalBus.Fire(new UIFXPlaySignal { Type = type, Particles = () => burst.Emitted });
    }

    /// <summary>The target grows when the first particle arrives, trembles with each one, and returns to its size after the last.</summary>
    private void Swell(Widget target, Burst burst)
    {
        var seconds = burst.Gap * (burst.Amount - 1) + SwellSeconds;
        _tweens.Value(0, seconds, seconds, Grow, target.Lifetime).Eased(Ease.Linear).After(burst.Seconds).WhenDone(() => target.Scale = Vector3.One);

        void Grow(float now)
        {
            var size = Math.Min(1, Math.Min(now, seconds - now) * 2 / SwellSeconds);
            target.Scale =
                new Vector3(1 + Swelling * Ease.QuadOut.At(size) * (1 - Trembling * MathF.Pow(MathF.Sin(MathF.Tau * TremblesPerSecond / 2 * now), 2)));
        }
    }
}
