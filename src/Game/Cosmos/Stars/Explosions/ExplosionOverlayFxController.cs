namespace Quenvell.UI;

/// <summary>Makes the whole picture flash when the star of the current solar system explodes or becomes a black hole.</summary>
public sealed class ExplosionOverlayFxController : SceneComponent
{
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private Camera? _camera;
    private Func<float, float> _exposure = null!;
    private double _start;
    private double _end;

    protected override void Created()
    {
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
        _signalBus.Subscribe<BlackHoleCreationSignal>(OnBlackHole, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_camera is null) return;
        var isOver = _time.Elapsed > _end;
        _camera.Glare = isOver ? 1 : _exposure((float)(_time.Elapsed - _start));
        if (isOver) _camera = null;
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.Explosion && signal.GUID == _space.ShownStar?.StarUID)
            Begin(StarExplosionPainter.Exposure, StarExplosionPainter.End);
    }

    private void OnBlackHole(BlackHoleCreationSignal signal)
    {
        if (signal.UID == _space.ShownStar?.StarUID) Begin(RemnantBirth.Exposure, RemnantBirth.SecondsOfBlackHole);
    }

    private void Begin(Func<float, float> exposure, float seconds)
    {
        (_camera, _exposure) = (_stage.Main, exposure);
        _start = _time.Elapsed;
        _end = _start + seconds;
    }
}
