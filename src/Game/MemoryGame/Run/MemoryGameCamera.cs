namespace Quenvell.MemoryGame;

/// <summary>
/// Shows the floor in place of the game's camera, which doesn't move. It starts at the distance of the game's camera, moves down, and back after the run.
/// </summary>
public sealed class MemoryGameCamera : IInitializable, IDisposable
{
    /// <summary>The layer of all objects on the floor.</summary>
    public const int Layer = 28;

    private readonly Camera _camera = new() { IsAlone = true, Enabled = false, LayerMask = 1u << Layer };
    private readonly CameraRig _rig;
    private readonly MemoryGameSo _settings;
    private readonly MemoryGameStateModel _model;
    private readonly CameraManager _gameCamera;
    private readonly Stage _stage;
    private readonly Tweens _tweens;
    private readonly Lifetime _lifetime;

    public MemoryGameCamera(MemoryGameSo settings, MemoryGameStateModel model, CameraManager gameCamera, Stage stage, Tweens tweens, Lifetime lifetime)
    {
        (_settings, _model, _gameCamera, _stage, _tweens, _lifetime) = (settings, model, gameCamera, stage, tweens, lifetime);
        _rig = new CameraRig(_camera) { HalfLife = 0 };
    }

    public CameraView View => _camera.View;

    public Vector3 Centre => _rig.Centre;

    /// <summary>0 above the world, 1 at the floor.</summary>
    public float Depth { get; private set; }

    /// <summary>The place that the camera looks at while the pilot stands on the first cell of the floor.</summary>
    private Vector3 Middle => _model.ToWorldPosition(_settings.CameraTileOffset);

    public void Initialize() => _stage.Add(_camera);

    public void Dive(Action arrived)
    {
        _rig.Target = Middle;
        MoveTo(0);
        _camera.Jump();
        _camera.Enabled = true;
        Zoom(1, arrived);
    }

    /// <summary>Moves to the floor that begins at the pilot's cell.</summary>
    public void Move(Action arrived)
    {
        _tweens.Value(_rig.Target, Middle, _settings.CameraMovementDuration, Place, _lifetime).Eased(Ease.QuadInOut).WhenDone(arrived);

        void Place(Vector3 place)
        {
            _rig.Target = place;
            _rig.Tick(0);
        }
    }

    /// <summary>Moves up to where the dive began. Then the game's camera takes over again.</summary>
    public void Leave() => Zoom(0, () => _camera.Enabled = false);

    public void Dispose() => _stage.Remove(_camera);

    private void Zoom(float depth, Action arrived)
    {
        _tweens.Stop(this); // The next run may begin before the camera is back.
        _tweens.Value(Depth, depth, _settings.ZoomSeconds, MoveTo, _lifetime).On(this).Eased(Ease.CubicInOut).WhenDone(arrived);
    }

    private void MoveTo(float depth)
    {
        Depth = depth;
        _rig.Distance = float.Lerp(_gameCamera.PresentDistance, _settings.CameraDistance, depth);
        _rig.Tick(0);
    }
}
