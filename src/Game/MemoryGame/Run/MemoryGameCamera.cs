namespace Quenvell.MemoryGame;

/// <summary>Shows the floor in place of the game's camera, which doesn't move. It starts at the distance of the game's camera and moves down.</summary>
public sealed class MemoryGameCamera : IInitializable, ITickable, IDisposable
{
    /// <summary>The layer of all objects on the floor.</summary>
    public const int Layer = 28;

    /// <summary>Width divided by height. In a narrower window the camera moves away, or the floor would fill the whole width.</summary>
    private const float Narrowest = 4f / 3;

    private readonly Camera _camera = new() { IsAlone = true, Enabled = false, LayerMask = 1u << Layer };
    private readonly CameraRig _rig;
    private readonly FloorFrame _frame;
    private readonly CameraManager _gameCamera;
    private readonly Stage _stage;
    private readonly Tweens _tweens;
    private readonly Lifetime _lifetime;
    private float _start;
    private float _distance;

    public MemoryGameCamera(FloorFrame frame, CameraManager gameCamera, Stage stage, Tweens tweens, Lifetime lifetime)
    {
        (_frame, _gameCamera, _stage, _tweens, _lifetime) = (frame, gameCamera, stage, tweens, lifetime);
        _rig = new CameraRig(_camera) { HalfLife = 0 };
    }

    public CameraView View => _camera.View;

    public Vector3 Centre => _rig.Centre;

    /// <summary>0 above the world, 1 at the floor.</summary>
    public float Depth { get; private set; }

    public void Initialize() => _stage.Add(_camera);

    /// <summary>Runs in each tick, since the size of the window may change.</summary>
    public void Tick()
    {
        var screen = _camera.View.Screen;
        _rig.Distance = float.Lerp(_start, _distance * Math.Max(1, Narrowest * screen.Y / Math.Max(1, screen.X)), Depth);
        _rig.Tick(0);
    }

    public void Dive(float seconds, Action arrived)
    {
        _start = _gameCamera.PresentDistance;
        _distance = _frame.Distance;
        _rig.Target = _frame.FindMiddle();
        Depth = 0;
        Tick();
        _camera.Jump();
        _camera.Enabled = true;
        _tweens.Value(0, 1, seconds, depth => Depth = depth, _lifetime).Eased(Ease.CubicInOut).WhenDone(arrived);
    }

    /// <summary>Moves to where the camera sees the floor that begins at the pilot's cell.</summary>
    /// <param name="lift">Steps by which the floor is moved up in the picture.</param>
    public void Move(float seconds, float lift = 0, Action? arrived = null)
    {
        var from = (_rig.Target, Distance: _distance);
        var to = (Target: _frame.FindMiddle(lift), _frame.Distance);
        var way = _tweens.Value(0, 1, seconds, Place, _lifetime).Eased(Ease.QuadInOut);
        if (arrived is not null) way.WhenDone(arrived);

        void Place(float part)
        {
            _rig.Target = Vector3.Lerp(from.Target, to.Target, part);
            _distance = float.Lerp(from.Distance, to.Distance, part);
            Tick();
        }
    }

    public void Leave() => _camera.Enabled = false;

    public void Dispose() => _stage.Remove(_camera);
}
