/*
 * Brightens and darkens the main camera over the course of a star's explosion. Init must supply
 * the services before Created subscribes to the timer signal. When the explosion timer of the
 * shown star reports, OnTimer stores the camera and the start time, and Updated then sets Glare
 * from the elapsed seconds. A null _camera means that no flash is running.
 */
namespace Quenvell.UI;

/// <summary>Makes the whole picture flash when the star of the current solar system explodes.</summary>
public sealed class ExplosionOverlayFxController : SceneComponent
{
    private SolarSystemController _systems = null!;
    private SignalBus _signalBus = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private Camera? _camera;
    private double _start;

    public void Init(SolarSystemController systems, SignalBus signalBus, Stage stage, GameTime time) =>
        (_systems, _signalBus, _stage, _time) = (systems, signalBus, stage, time);

    protected override void Created() => _signalBus.Subscribe<UpdateTimeSignal>(OnTimer, Object.Lifetime);

    protected override void Updated()
    {
        if (_camera is null) return;
        var seconds = (float)(_time.Elapsed - _start);
        var isOver = seconds > StarExplosionPainter.End;
        // The last update sets Glare back to 1 before the camera is released, or the picture would
        // keep its last exposure.
        _camera.Glare = isOver ? 1 : StarExplosionPainter.Exposure(seconds);
        if (isOver) _camera = null;
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.StarExplosion && signal.GUID == _systems.ShownStar?.StarUID)
        {
            _camera = _stage.Main;
            _start = _time.Elapsed;
        }
    }
}
