namespace Quenvell.UI;

/// <summary>
/// Makes everything behind open windows less prominent. The world becomes blurred and dark and can't be pressed, and the rest of the interface is darkened. The
/// balances become bright again while something flies to them from a window.
/// </summary>
public sealed class WindowBackdrop : SceneComponent
{
    private const float Seconds = 0.18f;
    private const float Haze = 0.75f;
    private const float Brightness = 0.62f;
    private const float Veil = 0.5f;

    /// <summary>Seconds from a press until the claimed resources are counted.</summary>
    private const double SecondsToArrive = 2;

    [Content] private readonly Widget _veil = null!;
    [Content] private readonly Panel _aboveWallet = null!;
    [Content] private readonly Widget _worldCover = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly Canvases _canvases = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private double _arrivesUntil;
    private float _share;
    private float _lift;

    protected override void Created() => _signalBus.Subscribe<UIFXPlayRewardSignal>(() => _arrivesUntil = _time.Elapsed + SecondsToArrive, Object.Lifetime);

    protected override void Updated()
    {
        var isHidden = _windows.HidesWorld;
        _worldCover.Active = _windows.CoversWorld;
        _canvases.ShowsWorld = !isHidden;
        _canvases.ShowsLabels = !_holds.IsHeld(PlayerHoldEnum.Labels);
        _share = _share.Toward(isHidden ? 1 : 0, GameTime.TickSeconds / Seconds);
        Shade(_share);
        Lift(_time.Elapsed < _arrivesUntil ? 1 : 0);
    }

    protected override void Disabled()
    {
        _share = 0;
        _canvases.ShowsWorld = _canvases.ShowsLabels = true;
        Shade(0);
    }

    private void Lift(float goal)
    {
        var lift = _lift.Toward(goal, GameTime.TickSeconds / Seconds);
        if (lift == _lift) return;
        _lift = lift;
        _aboveWallet.Fill = new Gradient(Palette.Ink.WithAlpha(Veil * (1 - lift)), Palette.Ink.WithAlpha(Veil));
    }

    private void Shade(float share)
    {
        _veil.Alpha = share;
        var blur = Haze * share;
        var brightness = 1 - (1 - Brightness) * share;
        if (_stage.Look.Blur != blur || _stage.Look.Brightness != brightness) _stage.Look = _stage.Look with { Blur = blur, Brightness = brightness };
    }
}
