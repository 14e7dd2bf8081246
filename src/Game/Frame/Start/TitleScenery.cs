namespace Quenvell.Main;

/// <summary>Shows the particles, the singularity and the pilot behind the title. Each disappears when the real one exists in the game.</summary>
public sealed class TitleScenery : DrawnComponent
{
    /// <summary>Time to wait for the first particles after the pilot exists. After that the particles of the title disappear anyway.</summary>
    private const double SecondsToWait = 1.5;

    private readonly PilotMotion _motion = new();
    private readonly GroundLamp[] _lamps = new GroundLamp[2];
    private World _world = null!;
    private Query _particles = null!;
    private GameTime _time = null!;
    private GroundPainter _ground = null!;
    private MotePainter _motes = null!;
    private SingularityPainter _singularity = null!;
    private PilotPainter _pilot = null!;
    private TitleSwarm _swarm = null!;
    private TitleCamera _camera = null!;
    private double _playerAt = double.PositiveInfinity;
    private double _particlesAt = double.PositiveInfinity;

    /// <summary>Whether everything that belongs to the title has disappeared.</summary>
    public bool IsOver => _time.Elapsed > _particlesAt + TitleSwarm.SecondsToGo;

    private bool HasPlayer => _world.Singleton<PlayerCharacterComponentData>().Exists;

    public void Init(
        World world, GameTime time, RenderAssets assets, ParticleLooks looks, GroundPainter ground, MotePainter motes, SingularityPainter singularity)
    {
        (_world, _time) = (world, time);
        _particles = world.Query<ParticleLookComponentData>();
        (_ground, _motes, _singularity) = (ground, motes, singularity);
        _pilot = new PilotPainter(assets);
        _swarm = new TitleSwarm(new ParticlePainter(assets, looks));
    }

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

    protected override void Created() => _camera = Object.Get<TitleCamera>()!;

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
