namespace Quenvell.MemoryGame;

/// <summary>
/// Looks at the floor in the place of the game's camera, which stays where it is. It begins as far away as that one and dives.
/// </summary>
public sealed class MemoryGameCamera : IInitializable, IDisposable
{
    /// <summary>Everything on the floor has it.</summary>
    public const int Layer = 28;

    private readonly Camera _camera = new() { IsAlone = true, Enabled = false, LayerMask = 1u << Layer };
    private readonly CameraRig _rig;
    private readonly CameraManager _gameCamera;
    private readonly Stage _stage;
    private readonly Tweens _tweens;
    private readonly Lifetime _lifetime;

    public MemoryGameCamera(CameraManager gameCamera, Stage stage, Tweens tweens, Lifetime lifetime)
    {
        (_gameCamera, _stage, _tweens, _lifetime) = (gameCamera, stage, tweens, lifetime);
        _rig = new CameraRig(_camera) { HalfLife = 0 };
    }

    public CameraView View => _camera.View;

    public Vector3 Centre => _rig.Centre;

    /// <summary>0 above the world, 1 above the floor.</summary>
    public float Depth { get; private set; }

    public void Initialize() => _stage.Add(_camera);

    public void Dive(Vector3 target, float distance, float seconds, Action arrived)
    {
        var start = _gameCamera.CameraDistance;
        _rig.Target = target;
        Place(0);
        _rig.Jump();
        _camera.Enabled = true;
        _tweens.Value(0, 1, seconds, Place, _lifetime).Eased(Ease.CubicInOut).WhenDone(arrived);

        void Place(float depth)
        {
            (Depth, _rig.Distance) = (depth, float.Lerp(start, distance, depth));
            _rig.Tick(0);
        }
    }

    public void Move(Vector3 target, float seconds, Action? arrived = null)
    {
        var way = _tweens.Value(_rig.Target, target, seconds, Place, _lifetime).Eased(Ease.QuadInOut);
        if (arrived is not null) way.WhenDone(arrived);

        void Place(Vector3 place)
        {
            _rig.Target = place;
            _rig.Tick(0);
        }
    }

    /// <summary>The game is seen again.</summary>
    public void Leave() => _camera.Enabled = false;

    public void Dispose() => _stage.Remove(_camera);
}
