namespace Quenvell.Main;

/// <summary>What the player will find when he begins, in the same places: plasma, singularity and pilot. Each gives way to the real one.</summary>
public sealed class TitleScenery : DrawnComponent
{
    private readonly PilotMotion _motion = new();
    private readonly GroundLamp[] _lamps = new GroundLamp[2];
    private World _world = null!;
    private GameTime _time = null!;
    private GroundPainter _ground = null!;
    private MotePainter _motes = null!;
    private SingularityPainter _singularity = null!;
    private PilotPainter _pilot = null!;
    private TitleSwarm _swarm = null!;
    private TitleCamera _camera = null!;

    public void Init(
        World world, GameTime time, RenderAssets assets, Configurations configurations, GroundPainter ground, MotePainter motes, SingularityPainter singularity)
    {
        (_world, _time) = (world, time);
        (_ground, _motes, _singularity) = (ground, motes, singularity);
        (_pilot, _swarm) = (new PilotPainter(assets), new TitleSwarm(new ParticlePainter(assets, configurations)));
    }

    public override void Draw(Frame frame)
    {
        var hasPilot = !_world.Singleton<PlayerCharacterComponentData>().Exists;
        if (_camera.IsInUse)
        {
            _lamps[0] = SingularityPainter.Lamp(Vector3.Zero);
            _lamps[1] = PilotPainter.Lamp(_motion.Now.Place);
            _ground.Draw(frame, _lamps);
            _motes.Draw(frame);
        }

        if (!_world.Singleton<InitialSingularityComponentData>().Exists) _singularity.Draw(frame, Vector3.Zero);
        if (hasPilot) _pilot.Draw(frame, _motion.Before, _motion.Now);
        _swarm.Draw(frame, hasPilot);
    }

    protected override void Created() => _camera = Object.Get<TitleCamera>()!;

    protected override void Enabled()
    {
        _motion.Jump(PilotView.Hover(PlayerCharacterMovementSystem.FromCameraCenter, _time.Elapsed));
        base.Enabled();
    }

    protected override void Updated() => _motion.Tick(PilotView.Hover(PlayerCharacterMovementSystem.FromCameraCenter, _time.Elapsed), Vector3.Zero);
}
