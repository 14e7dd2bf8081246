namespace Quenvell.Game;

/// <summary>Films the player's universe for the ending, in place of the game's own view: a planet, its star, the whole sector, and finally the pilot.</summary>
public sealed class EndingFlight : DrawnComponent
{
    /// <summary>Length of the first shot.</summary>
    private const float SecondsAtHome = 14.4f;

    private const float SecondsToDim = 0.6f;

    /// <summary>Seconds from the start of the film until the pilot appears.</summary>
    private const float PilotComes = 23.8f;

    private const float PilotCheers = 27.8f;

    private const float SecondsToCome = 2.6f;

    /// <summary>The camera direction from which <see cref="PilotMotion"/> shows the pilot's face.</summary>
    private const float Yaw = 45;

    /// <summary>Distance from the camera at which the pilot appears, as a mere spark.</summary>
    private const float PilotStart = 3000;

    private const float PilotDepth = 72;

    /// <summary>Turns the pilot's head over the shoulder, towards the galaxy.</summary>
    private const float PilotGaze = -2.8f;

    /// <summary>Start of the pilot's way on the screen, from the middle, in halves of the picture's height.</summary>
    private static readonly Vector2 PilotFrom = new(0.13f, 0.5f);
    private static readonly Vector2 PilotTo = new(-1.15f, 0.6f);

    /// <summary>The galaxy's light on the pilot's suit.</summary>
    private static readonly Vector3 Shine = new(1.5f, 1.1f, 0.7f);

    [Service] private readonly PilotPainter _player = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly HomeShot _home = null!;
    [Service] private readonly SectorShot _sector = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private readonly Camera _camera = new() { IsAlone = true };
    private readonly PilotMotion _motion = new() { Gaze = PilotGaze };
    private CameraRig _rig = null!;
    private EndingShot? _shot;
    private PilotPainter _pilot = null!;
    private double _start;

    private float Age => (float)(_time.Elapsed - _start);

    public override void Draw(Frame frame)
    {
        _shot?.Draw(frame, (float)(frame.Time - _start) - BeginningOf(_shot));
        if (Age <= PilotComes) return;
        frame.LightSolids(frame.View.Position + frame.View.Forward * (1.2f * PilotDepth), PilotDepth, Shine);
        _pilot.Draw(frame, _motion.Before, _motion.Now);
    }

    protected override void Created()
    {
        _pilot = new PilotPainter(_assets) { HasShadow = false };
        _rig = new CameraRig(_camera) { Yaw = Yaw, HalfLife = 0 };
    }

    protected override void Enabled()
    {
        base.Enabled();
        _start = _time.Elapsed;
        _pilot.Jetpack = _player.Jetpack;
        MoveCamera();
        _stage.Add(_camera);
        _motion.Jump(PilotPlace(0));
    }

    protected override void Updated()
    {
        MoveCamera();
        if (Age is var age && age >= PilotCheers && age - GameTime.TickSeconds < PilotCheers) _motion.Cheer();
        var (before, now) = (PilotPlace(age - GameTime.TickSeconds), PilotPlace(age));
        _motion.Tick(PilotView.Hover(now, _time.Elapsed), (now - before) / GameTime.TickSeconds);
    }

    protected override void Disabled()
    {
        base.Disabled();
        _stage.Remove(_camera);
        Show(null);
    }

    private float BeginningOf(EndingShot shot) => shot == _home ? 0 : SecondsAtHome;

    private void MoveCamera()
    {
        EndingShot shot = Age < SecondsAtHome ? _home : _sector;
        var isNew = shot != _shot;
        if (isNew) Show(shot);
        shot.Aim(_camera, _rig, Age - BeginningOf(shot));
        _rig.Tick(GameTime.TickSeconds);
        if (isNew) _rig.Jump();
        _camera.Glare = Math.Clamp(MathF.Abs(Age - SecondsAtHome) / SecondsToDim, 0, 1);
    }

    private void Show(EndingShot? shot)
    {
        _shot?.End();
        _shot = shot;
        if (shot is null) return;
        shot.Begin();
        _camera.Look = shot.Look;
        _camera.LayerMask = 1u << Object.Layer | shot.Layers;
    }

    private Vector3 PilotPlace(float age)
    {
        var view = _camera.View;
        var way = Ease.CubicOut.At((age - PilotComes) / SecondsToCome);
        var depth = PilotStart * MathF.Pow(PilotDepth / PilotStart, way); // Exponential, so that the approach looks equally fast all the way.
        var place = Vector2.Lerp(PilotFrom, PilotTo, way) * (depth * MathF.Tan(_camera.FieldOfView * MathF.PI / 360));
        return view.Position + view.Forward * depth + view.Right * place.X + view.Up * place.Y;
    }
}
