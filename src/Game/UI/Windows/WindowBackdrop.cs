namespace Quenvell.UI;

/// <summary>
/// Lets everything behind open windows step back: the world turns hazy and dark and takes no presses, the rest of the interface
/// lies under a veil.
/// </summary>
public sealed class WindowBackdrop : SceneComponent
{
    private const float Seconds = 0.18f;
    private const float Haze = 0.75f;
    private const float Brightness = 0.62f;

    [Content] private readonly Widget _veil = null!;
    [Content] private readonly Widget _worldCover = null!;

    private WindowsModel _windows = null!;
    private Stage _stage = null!;
    private Canvases _canvases = null!;
    private PlayerHolds _holds = null!;
    private float _share;

    public void Init(WindowsModel windows, Stage stage, Canvases canvases, PlayerHolds holds) =>
        (_windows, _stage, _canvases, _holds) = (windows, stage, canvases, holds);

    protected override void Updated()
    {
        var isHidden = _windows.HidesWorld;
        _worldCover.Active = _windows.CoversWorld;
        (_canvases.ShowsWorld, _canvases.ShowsLabels) = (!isHidden, !_holds.IsHeld(PlayerHoldEnum.Labels));
        _share = Math.Clamp(_share + (isHidden ? 1 : -1) * GameTime.TickSeconds / Seconds, 0, 1);
        Shade(_share);
    }

    protected override void Disabled()
    {
        _share = 0;
        _canvases.ShowsWorld = _canvases.ShowsLabels = true;
        Shade(0);
    }

    private void Shade(float share)
    {
        _veil.Alpha = share;
        var (blur, brightness) = (Haze * share, 1 - (1 - Brightness) * share);
        if (_stage.Look.Blur != blur || _stage.Look.Brightness != brightness) _stage.Look = _stage.Look with { Blur = blur, Brightness = brightness };
    }
}
