/*
 * Answers a WormholeSignal by changing the layer behind white light: the light rises, the view
 * signal is fired, the world becomes idle and the light fades. Init has to supply the services
 * before Created runs, because that already subscribes to the bus. The flag _isTravelling admits
 * one journey at a time, and Shine drives the light and the stage's exposure together.
 */
using System.Text.Json;

namespace Quenvell.UI;

/// <summary>Changes the layer behind a bloom of white light. What is asked for meanwhile, or does not exist, is not begun.</summary>
public sealed class LayerTravel : SceneComponent
{
    private const double SecondsToWhite = 0.5;
    private const double SecondsToSee = 0.6;
    private const float Exposure = 7;

    [Content] private readonly Widget _light = null!;

    private LayersModel _layers = null!;
    private GameECSViewsManager _views = null!;
    private ECSManagerSystem _world = null!;
    private Stage _stage = null!;
    private Tweens _tweens = null!;
    private Waits _waits = null!;
    private SignalBus _signalBus = null!;
    private bool _isTravelling;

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
    /// The exposure belongs to the stage and not to this component, so a journey cut short would
    /// leave the picture too bright. A share of 0 sets it back to 1.
    /// </summary>
    protected override void Destroyed() => Shine(0);

    private void OnWormhole(WormholeSignal signal)
    {
        if (!_isTravelling) _waits.Start(() => Travel(signal.LayerToSwitch));
    }

    private async Task Travel(LayerTypeEnum layer)
    {
        _isTravelling = true;
        // A layer that doesn't exist skips the light and the change, but the end signal below is
        // still fired, with the current layer.
        if (_layers.Contains(layer))
        {
            _light.Active = true;
            _tweens.Value(0, 1, SecondsToWhite, Shine, Object.Lifetime).Eased(Ease.CubicIn);
            // The tween runs by itself, so this wait of the same length is what holds back the
            // change until the screen is white.
            await _waits.Seconds(SecondsToWhite, Object.Lifetime);
            _signalBus.Fire(new WormholeAnimationFirstZoomSignal());
            Show(layer);
            // The light stays at its full strength for as long as the world is busy, so the player
            // doesn't see a half-built layer.
            await _waits.Until(() => _world.IsIdle, Object.Lifetime);
            _tweens.Value(1, 0, SecondsToSee, Shine, Object.Lifetime).Eased(Ease.CubicOut);
            await _waits.Seconds(SecondsToSee, Object.Lifetime);
            _light.Active = false;
        }

        // Cleared before the end signal is fired, so that a subscriber can ask for the next
        // journey right away.
        _isTravelling = false;
        _signalBus.Fire(new WormholeAnimationEndSignal { CurrentLayer = _views.CurrentLayerType });
    }

    private void Show(LayerTypeEnum layer) => _signalBus.Fire(new GameECSViewSignal
    {
        GameEcsViewType = GameECSViewTypeEnum.LayerView,
        Parameters = JsonSerializer.Serialize(new LayerViewJSONDataContainer(layer)),
    });

    private void Shine(float share)
    {
        // The alpha follows the square and the exposure is linear: a share of 0.5 gives an alpha
        // of 0.25 and an exposure of 4.
        _light.Alpha = share * share;
        _stage.Look = _stage.Look with { Exposure = 1 + (Exposure - 1) * share };
    }
}
