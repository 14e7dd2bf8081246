namespace Quenvell.Main;

/// <summary>Shows the particles, the singularity and the pilot behind the title. Each disappears when the real one exists in the game.</summary>
public sealed class TitleScenery : DrawnComponent
{
    /// <summary>Time to wait for the first particles after the pilot exists. After that the particles of the title disappear anyway.</summary>
    private const double SecondsToWait = 1.5;

    [Service] private readonly World _world = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly GroundPainter _ground = null!;
    [Service] private readonly MotePainter _motes = null!;
    [Service] private readonly SingularityPainter _singularity = null!;
    [Service] private readonly RenderAssets _assets = null!;
    [Service] private readonly ParticleLooks _looks = null!;

    private readonly PilotMotion _motion = new();
    private readonly GroundLamp[] _lamps = new GroundLamp[2];
    private Query _particles = null!;
    private PilotPainter _pilot = null!;
    private TitleSwarm _swarm = null!;
    private TitleCamera _camera = null!;
    private double _playerAt = double.PositiveInfinity;
    private double _particlesAt = double.PositiveInfinity;

    /// <summary>Whether everything that belongs to the title has disappeared.</summary>
    public bool IsOver => _time.Elapsed > _particlesAt + TitleSwarm.SecondsToGo;

    private bool HasPlayer => _world.Singleton<PlayerCharacterComponentData>().Exists;

    public override void Draw(Frame frame)
    {
        if (_camera.IsInUse)
        {
            _lamps[0] = SingularityPainter.Lamp(Vector3.Zero);
            _lamps[1] = PilotPainter.Lamp(_motion.Now.Place);
            _ground.Draw(frame, _lamps);
            _motes.Draw(frame);
        }

        if (!_world.Singleton<InitialSingularityComponentData>().Exists) _singularity.Draw(frame, Vector3.Zero);
        if (!HasPlayer) _pilot.Draw(frame, _motion.Before, _motion.Now);
        _swarm.Draw(frame, frame.Time - _particlesAt);
    }

    protected override void Created()
    {
        _particles = _world.Query<ParticleLookComponentData>();
        _pilot = new PilotPainter(_assets);
        _swarm = new TitleSwarm(new ParticlePainter(_assets, _looks));
        _camera = Object.Get<TitleCamera>()!;
    }

    protected override void Enabled()
    {
        _motion.Jump(PilotView.Hover(PlayerCharacterMovementSystem.FromCameraCenter, _time.Elapsed));
        base.Enabled();
    }

    protected override void Updated()
    {
        _motion.Tick(PilotView.Hover(PlayerCharacterMovementSystem.FromCameraCenter, _time.Elapsed), Vector3.Zero);
        if (HasPlayer) _playerAt = Math.Min(_playerAt, _time.Elapsed);
        if (_particles.Count > 0 || _time.Elapsed > _playerAt + SecondsToWait) _particlesAt = Math.Min(_particlesAt, _time.Elapsed);
    }
}
