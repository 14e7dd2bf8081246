/*
 * A WormholeSignal starts Travel, which sends an existing layer through Pass and reports the end
 * of the journey in either case. Pass keeps a strict order: fade to white, switch the layer, wait
 * until the world is idle, fade back. Both fades call Shine, which derives light, glare and field
 * of view from a single share. Init must run before Created, which already needs the signal bus.
 */
namespace Quenvell.UI;

/// <summary>
/// Changes the layer behind a bloom of white light, while the view dives into the smaller world or rises from it.
/// What is asked for meanwhile, or does not exist, is not begun.
/// </summary>
public sealed class LayerTravel : SceneComponent
{
    private const double SecondsToWhite = 0.5;
    private const double SecondsToSee = 0.6;
    private const float Glare = 7;

    // Shares of the usual field of view.
    private const float Near = 0.55f;
    private const float Far = 1.22f;

    [Content] private readonly Widget _light = null!;

    private LayersModel _layers = null!;
    private GameECSViewsManager _views = null!;
    private ECSManagerSystem _world = null!;
    private Stage _stage = null!;
    private Tweens _tweens = null!;
    private Waits _waits = null!;
    private SignalBus _signalBus = null!;
    private bool _isTravelling;
    private float _zoom = 1;

    public void Init(LayersModel layers, GameECSViewsManager views, ECSManagerSystem world, Stage stage, Tweens tweens, Waits waits, SignalBus signalBus)
    {
        (_layers, _views, _world, _stage) = (layers, views, world, stage);
        (_tweens, _waits, _signalBus) = (tweens, waits, signalBus);
    }

    protected override void Created()
    {
        _light.Active = false;
        _signalBus.Subscribe<WormholeSignal>(OnWormhole, Object.Lifetime);
    }

    /// <summary>
    /// A share of 0 sets the camera's glare and widening back to 1, in case the journey is cut off
    /// halfway.
    /// </summary>
    protected override void Destroyed() => Shine(0);

    private void OnWormhole(WormholeSignal signal)
    {
        if (!_isTravelling) _waits.Start(() => Travel(signal.LayerToSwitch, signal.IsNextLayer));
    }

    private async Task Travel(LayerTypeEnum layer, bool isLarger)
    {
        _isTravelling = true;
        if (_layers.Contains(layer)) await Pass(layer, isLarger);
        else await _waits.NextTick(Object.Lifetime); // Everybody hears of the journey before its end.
        // Cleared before the signal, so a listener can ask for the next journey at once.
        _isTravelling = false;
        _signalBus.Fire(new WormholeAnimationEndSignal { CurrentLayer = _views.CurrentLayerType });
    }

    private async Task Pass(LayerTypeEnum layer, bool isLarger)
    {
        _light.Active = true;
        _signalBus.Fire(new AudioPlayerSignal { AudioClipType = isLarger ? AudioClipTypeEnum.BoosterUp : AudioClipTypeEnum.BoosterDown });
        // Towards a larger layer, the view widens from 1 to 1.22 and later from 0.55 to 1, so the
        // motion seems to continue in one direction. The jump between them happens behind the
        // white light.
        _zoom = isLarger ? Far : Near;
        _tweens.Value(0, 1, SecondsToWhite, Shine, Object.Lifetime).Eased(Ease.CubicIn);
        await _waits.Seconds(SecondsToWhite, Object.Lifetime);
        _signalBus.Fire<WormholeAnimationFirstZoomSignal>();
        Show(layer);
        // Keeps the picture white until the new layer is ready, however long that takes.
        await _waits.Until(() => _world.IsIdle, Object.Lifetime);
        _zoom = isLarger ? Near : Far;
        _tweens.Value(1, 0, SecondsToSee, Shine, Object.Lifetime).Eased(Ease.CubicOut);
        await _waits.Seconds(SecondsToSee, Object.Lifetime);
        _light.Active = false;
    }

    private void Show(LayerTypeEnum layer) => _signalBus.Fire(GameECSViewSignal.For(layer));

    private void Shine(float share)
    {
        // Squaring holds the white back at first: a share of 0.5 gives an alpha of 0.25, while the
        // glare is already at 4.
        _light.Alpha = share * share;
        if (_stage.Main is { } camera) (camera.Glare, camera.Widening) = (float.Lerp(1, Glare, share), float.Lerp(1, _zoom, share));
    }
}
