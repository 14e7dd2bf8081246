namespace Quenvell.UI;

/// <summary>
/// Takes the player to another layer. A flight through a wormhole covers the screen while the layer is built. Requests are ignored during a journey and for
/// layers that don't exist.
/// </summary>
public sealed class WormholeController : WidgetComponent<Canvas>
{
    private const double SecondsToWhite = 0.5;
    private const double SecondsOfFlash = 0.2;
    private const double SecondsToSee = 0.6;
    private const float Glare = 7;

    /// <summary>Kept below 1, so that the tunnel stays visible even if a slow frame shows only the flash.</summary>
    private const float Brightest = 0.85f;

    /// <summary>
    /// How far the camera moves away on the way to a larger layer, and comes closer on the way back. After space it begins closer by as much.
    /// </summary>
    private const float ZoomValue = 50;

    private const PlayerHoldEnum Held = PlayerHoldEnum.Input | PlayerHoldEnum.Pointer | PlayerHoldEnum.Joystick | PlayerHoldEnum.Billboards;

    private const PlayerHoldEnum Menus = PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu;

    [Content] private readonly SceneObject _tunnel = null!;
    [Content] private readonly Widget _light = null!;

    [Service] private readonly LayersModel _layers = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly CameraManager _cameraManager = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly ECSManagerSystem _world = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private Camera? _camera;
    private bool _isTravelling;

    protected override void Created() => _signalBus.Subscribe<WormholeSignal>(OnWormhole, Object.Lifetime);

    private void OnWormhole(WormholeSignal signal)
    {
        if (!_isTravelling) _waits.Start(() => Travel(signal.LayerToSwitch, signal.IsNextLayer));
    }

    private async Task Travel(LayerTypeEnum layer, bool isLarger)
    {
        _isTravelling = true;
        try
        {
            if (_layers.Contains(layer) && _player.IsPlayerAlive) await Pass(layer, isLarger);
            else await _waits.NextTick(Object.Lifetime); // Subscribers must receive the request before the signal for the end.
        }
        finally
        {
            _isTravelling = false;
        }

        _signalBus.Fire(new WormholeAnimationEndSignal { CurrentLayer = _views.CurrentLayerType });
    }

    private async Task Pass(LayerTypeEnum layer, bool isLarger)
    {
        // A lesson decides by itself what is visible.
        var hold = _holds.Take(this, _tutorials.IsTutorialStarted ? Held : Held | Menus, Object.Lifetime);
        _camera = _stage.Main;
        _light.Active = true;
        try
        {
            _signalBus.Fire<CloseAllWindowsSignal>();
            var farther = isLarger ? ZoomValue : -ZoomValue;
            Zoom(farther, SecondsToWhite);
            await Shine(0, 1, SecondsToWhite, Ease.CubicIn);
            _signalBus.Fire<WormholeAnimationFirstZoomSignal>();
            _signalBus.Fire(GameECSViewSignal.For(layer));
            await Fall(layer, isLarger);
            if (layer != LayerTypeEnum.Space) Zoom(-farther, SecondsToSee);
            await Shine(1, 0, SecondsToSee, Ease.CubicOut);
        }
        finally
        {
            _tunnel.Active = _light.Active = false;
            Widget.Cover = 0;
            SetGlare(0);
            hold.End();
        }
    }

    private async Task Fall(LayerTypeEnum layer, bool isLarger)
    {
        var tunnel = _tunnel.Get<WormholeTunnel>()!;
        (tunnel.Goal, tunnel.IsRising) = (layer, isLarger);
        _tunnel.Active = true;
        Widget.Cover = 1;
        _tweens.Value(1, 0, SecondsOfFlash, SetLight, Object.Lifetime);
        await _waits.Seconds(WormholeTunnel.Seconds - SecondsOfFlash, Object.Lifetime);
        await _waits.Until(() => _world.IsIdle, Object.Lifetime);
        _tweens.Value(0, 1, SecondsOfFlash, SetLight, Object.Lifetime);
        await _waits.Seconds(SecondsOfFlash, Object.Lifetime);
        _tunnel.Active = false;
        Widget.Cover = 0;
    }

    private void Zoom(float farther, double seconds)
    {
        var distance = _cameraManager.CameraDistance;
        _signalBus.Fire(new ZoomSignal { StartValue = distance, EndValue = distance + farther, Duration = (float)seconds });
    }

    private Wait Shine(float from, float to, double seconds, Ease ease)
    {
        _tweens.Value(from, to, seconds, SetGlare, Object.Lifetime).Eased(ease);
        return _waits.Seconds(seconds, Object.Lifetime);
    }

    private void SetLight(float share) => _light.Alpha = Brightest * share * share;

    private void SetGlare(float share)
    {
        SetLight(share);
        _camera?.Glare = float.Lerp(1, Glare, share);
    }
}
