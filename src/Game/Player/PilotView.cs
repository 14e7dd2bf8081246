namespace Quenvell.Game;

/// <summary>Shows the player as an astronaut who hovers, leans into his turns and stirs the ground as he passes.</summary>
public sealed class PilotView : DrawnComponent
{
    private const float HoverHeight = 2;
    private const float HoverPace = 1.5f;
    private const float FullSpeed = 60;

    /// <summary>How much his bearing follows the stick and not his way: he leans into a turn before it comes, and against what stops him.</summary>
    private const float Will = 0.5f;

    private const float TrailGrowingPerSecond = 2;

    /// <summary>Farther than this in one tick is no flight but a jump.</summary>
    private const float LongestStep = 50;

    private readonly PilotMotion _motion = new();
    private PlayerCharacterMonoController _character = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private PilotPainter _painter = null!;
    private GroundPainter _ground = null!;
    private GroundLights _lights = null!;
    private WindowsModel _windows = null!;
    private CameraModel _camera = null!;
    private Stage _stage = null!;
    private Vector3? _place;
    private Vector3 _wish;
    private bool _hasSomethingNew;

    /// <summary>How much wider the trail is above the galaxy, where nothing else shows where he is.</summary>
    public float SpaceTrailSizeMultiplier { get; set; } = 10;

    public void Init(
        SignalBus signalBus,
        GameTime time,
        PilotPainter painter,
        GroundPainter ground,
        GroundLights lights,
        WindowsModel windows,
        CameraModel camera,
        Stage stage)
    {
        (_signalBus, _time, _painter, _ground) = (signalBus, time, painter, ground);
        (_lights, _windows, _camera, _stage) = (lights, windows, camera, stage);
    }

    /// <summary>Where he floats at a time, in game seconds.</summary>
    public static Vector3 Hover(Vector3 place, double time) => place + new Vector3(0, HoverHeight * (float)Math.Sin(HoverPace * time), 0);

    public override void Draw(Frame frame)
    {
        if (_place is null) return;
        _painter.Draw(frame, _motion.Before, _motion.Now);
        _lights.Add(PilotPainter.Lamp(Vector3.Lerp(_motion.Before.Place, _motion.Now.Place, frame.Part)));
    }

    protected override void Created()
    {
        _character = Object.GetInParents<PlayerCharacterMonoController>()!;
        _camera.JoystickMovePerformed += OnSteer;
        _signalBus.Subscribe<PlayerStorageUnloadSignal>(_motion.Cheer, Object.Lifetime);
        _signalBus.Subscribe<UpgradeElementItemSignal>(() => _hasSomethingNew = true, Object.Lifetime);
    }

    protected override void Destroyed() => _camera.JoystickMovePerformed -= OnSteer;

    protected override void Updated()
    {
        // What he bought shows when the window no longer hides him.
        if (!_hasSomethingNew || _windows.CoversWorld) return;
        _hasSomethingNew = false;
        _motion.Cheer();
        _signalBus.Fire(new PlayerVFXSignal { Type = PlayerVFXTypeEnum.RewardBurst });
    }

    protected override void LateUpdated()
    {
        var (before, now) = (_place ?? new Vector3(float.PositiveInfinity), Object.WorldPosition);
        _place = now;
        if (Vector3.Distance(before, now) > LongestStep) Jump(now);
        else if (_time.Delta > 0) Fly(now, (now - before) with { Y = 0 } / _time.Delta);
    }

    private void OnSteer(Vector2 direction)
    {
        if (_stage.Main?.View is not { } view) return;
        var way = (view.Right with { Y = 0 }).Direction() * direction.X + (view.Forward with { Y = 0 }).Direction() * direction.Y;
        _wish = way * (FullSpeed / CameraModel.FullStick);
    }

    private void Jump(Vector3 place)
    {
        _motion.Jump(place);
        _painter.Trail.Clear();
        _ground.Wake.Clear(place with { Y = 0 });
    }

    private void Fly(Vector3 place, Vector3 velocity)
    {
        var isHovering = _character.CharacterState == PlayerCharacterStateTypeEnum.FollowPlayerEntity;
        var bearing = _wish == Vector3.Zero ? velocity : Vector3.Lerp(velocity.AtMost(FullSpeed), _wish, Will);
        _wish = default;
        _motion.Tick(isHovering ? Hover(place, _time.Elapsed) : place, bearing);
        _ground.Wake.Tick(place with { Y = 0 }, _time.Delta);
        var width = PilotPainter.TrailHalfWidth * (_character.IsInGalaxy ? SpaceTrailSizeMultiplier : 1);
        _painter.Trail.HalfWidth = float.Lerp(_painter.Trail.HalfWidth, width, Math.Min(1, TrailGrowingPerSecond * _time.Delta));
        _painter.Trail.Tick(PilotPainter.TrailStart(_motion.Now));
        _painter.Trail.Strength = 0.5f * Math.Min(1, velocity.Length() / FullSpeed);
    }
}
