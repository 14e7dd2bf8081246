/*
 * Follows WindowsModel.HidesWorld and moves _share between 0 for a clear world and 1 for a covered
 * one. Shade derives the veil, blur and brightness from that one value, so they stay in step.
 */
namespace Quenvell.UI;

/// <summary>Makes everything behind open windows less prominent. The world becomes blurred and dark, and the rest of the interface is darkened.</summary>
public sealed class WindowBackdrop : SceneComponent
{
    private const float Seconds = 0.18f;
    private const float Haze = 0.75f;
    private const float Brightness = 0.62f;

    [Content] private readonly Widget _veil = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly Canvases _canvases = null!;
    [Service] private readonly PlayerHolds _holds = null!;

    private float _share;

    protected override void Updated()
    {
        var isHidden = _windows.HidesWorld;
        _canvases.ShowsWorld = !isHidden;
        _canvases.ShowsLabels = !_holds.IsHeld(PlayerHoldEnum.Labels);
        // A full change takes 0.18 seconds. If the windows close midway, the share turns back from
        // where it is.
        _share = _share.Toward(isHidden ? 1 : 0, GameTime.TickSeconds / Seconds);
        Shade(_share);
    }

    protected override void Disabled()
    {
        // Nothing fades while the component is disabled, so the clear state is set at once.
        _share = 0;
        _canvases.ShowsWorld = _canvases.ShowsLabels = true;
        Shade(0);
    }

    private void Shade(float share)
    {
        _veil.Alpha = share;
        var blur = Haze * share;
        // A share of 0.5 gives 1 - 0.38 * 0.5 = 0.81.
        var brightness = 1 - (1 - Brightness) * share;
        // The look is replaced only if a value differs, not on every update.
        if (_stage.Look.Blur != blur || _stage.Look.Brightness != brightness) _stage.Look = _stage.Look with { Blur = blur, Brightness = brightness };
    }
}
