/*
 * Drives the glare of the main camera while the shown star explodes. OnStar reacts when that star
 * enters the Explosion state and stores the camera together with the start time. Updated then
 * follows the exposure curve until its end, and does nothing while _camera is null.
 */
namespace Quenvell.UI;

/// <summary>Makes the whole picture flash when the star of the current solar system explodes.</summary>
public sealed class ExplosionOverlayFxController : SceneComponent
{
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private Camera? _camera;
    private double _start;

    protected override void Created() => _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);

    protected override void Updated()
    {
        if (_camera is null) return;
        var seconds = (float)(_time.Elapsed - _start);
        _camera.Glare = seconds > StarExplosionPainter.End ? 1 : StarExplosionPainter.Exposure(seconds);
        // Released only after Glare has been set to 1 above, since later updates no longer touch
        // the camera.
        if (seconds > StarExplosionPainter.End) _camera = null;
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.Explosion && signal.GUID == _space.ShownStar?.StarUID) (_camera, _start) = (_stage.Main, _time.Elapsed);
    }
}
