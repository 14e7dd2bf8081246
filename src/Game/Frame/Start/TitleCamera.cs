namespace Quenvell.Main;

/// <summary>The camera behind the title. It moves to the start position of the game's camera and is used until another camera exists.</summary>
public sealed class TitleCamera : SceneComponent
{
    private const float SecondsToArrive = 4;
    private const float FartherAtFirst = 120;

    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly GameCameraSettings _settings = null!;

    private readonly Camera _camera = new() { Order = int.MaxValue };
    private CameraRig _rig = null!;
    private GameCameraStateTypeConfiguration _goal = null!;
    private float _seconds;

    public bool IsInUse => _camera.Enabled;

    protected override void Created()
    {
        _rig = new CameraRig(_camera);
        _goal = _settings.States.Find(state => state.ActiveStateType == _settings.StartState) ?? new GameCameraStateTypeConfiguration();
        _rig.Pitch = _goal.Pitch;
        _camera.FieldOfView = _goal.FieldOfView;
    }

    protected override void Enabled()
    {
        Place();
        _stage.Add(_camera);
    }

    protected override void LateUpdated()
    {
        _seconds += _time.Delta;
        Place();
        _camera.Enabled = _stage.Main is null || _stage.Main == _camera;
    }

    protected override void Disabled() => _stage.Remove(_camera);

    private void Place()
    {
        var left = 1 - Ease.CubicOut.At(Math.Min(1, _seconds / SecondsToArrive));
        _rig.Distance = _goal.ZoomBoundaries.DefaultZoomValue + FartherAtFirst * left;
        _rig.Tick(_time.Delta);
    }
}
