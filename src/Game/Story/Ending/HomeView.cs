namespace Quenvell.Game;

/// <summary>
/// Shows the player what he has made, in the place of everything else: the night side of a planet where somebody lives, then all that
/// circles its star, and himself before it.
/// </summary>
public sealed class HomeView : DrawnComponent
{
    /// <summary>The planet alone fills the picture for so long.</summary>
    private const float SecondsNear = 5;

    private const float SecondsToLeave = 11;

    /// <summary>He comes into the picture, as seen from its beginning.</summary>
    private const float PilotComes = 15;

    private const float PilotCheers = 19;

    private const float SecondsToCome = 2.6f;

    /// <summary>The one from which <see cref="PilotMotion"/> shows his face.</summary>
    private const float Yaw = 45;

    private const float NearPitch = 28;
    private const float FarPitch = 30;

    /// <summary>In radii of the planet, then of the outermost way.</summary>
    private const float Near = 9;
    private const float Far = 2.55f;

    /// <summary>So many of its radii the planet is above the middle, where it has room for what stands on it and for words below.</summary>
    private const float Raised = 0.3f;

    /// <summary>So far beside the line of sight the star stands behind the planet, in radians.</summary>
    private const float Aside = 0.55f;

    private const float LightReach = 900;

    /// <summary>The dust reaches beyond the outermost way by so much.</summary>
    private const float WholeDisc = 1.5f;

    private const float PilotDepth = 72;

    /// <summary>Spreads the other planets without a pattern.</summary>
    private const float GoldenTurn = 2.4f;

    /// <summary>Shares of the picture's half height from its middle.</summary>
    private static readonly Vector2 PilotFrom = new(-2.6f, -1.5f);
    private static readonly Vector2 PilotTo = new(-1.15f, 0.02f);

    private readonly Camera _camera = new() { FieldOfView = 30, IsAlone = true, Look = Look.SolarSystem };
    private readonly PilotMotion _motion = new();
    private CameraRig _rig = null!;
    private HomeSystem _home = null!;
    private SkyPainter _sky = null!;
    private SupernovaRemnantPainter _stars = null!;
    private SettledPlanetPainter _painter = null!;
    private StarPainter _light = null!;
    private DustDiscPainter _disc = null!;
    private PilotPainter _player = null!;
    private PilotPainter _pilot = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private (StarData Star, IReadOnlyList<PlanetComponentData> Planets)? _system;
    private double _start;

    private float Age => (float)(_time.Elapsed - _start);

    public void Init(
        HomeSystem home, SkyPainter sky, SupernovaRemnantPainter stars, SettledPlanetPainter painter, StarPainter light, DustDiscPainter disc,
        PilotPainter player, RenderAssets assets, Stage stage, GameTime time)
    {
        (_home, _sky, _stars, _painter, _light, _disc, _player) = (home, sky, stars, painter, light, disc, player);
        (_pilot, _stage, _time, _rig) =
            (new PilotPainter(assets) { HasShadow = false }, stage, time, new CameraRig(_camera) { Pitch = FarPitch, Yaw = Yaw, HalfLife = 0 });
    }

    public override void Draw(Frame frame)
    {
        _sky.Draw(frame, SpaceView.NearBrightness);
        if (_system is var (star, planets))
        {
            frame.LightSolids(star.StarPosition, LightReach, _light.LightOf(star.SupernovaRemnantType) * 1.6f);
            _disc.Draw(
                frame, star.StarPosition, planets.Max(static planet => planet.OrbitRadius) * WholeDisc,
                _light.CoronaOf(star.SupernovaRemnantType), 1, planets.Min(static planet => planet.OrbitRadius));
            _stars.Draw(frame, star);
            var age = (float)(frame.Time - _start);
            for (var i = planets.Count - 1; i >= 0; i--) _painter.Draw(frame, planets[i], PlaceOf(planets[i], i, age));
        }

        if (Age > PilotComes) _pilot.Draw(frame, _motion.Before, _motion.Now);
    }

    protected override void Enabled()
    {
        base.Enabled();
        (_system, _start) = (_home.Find(), _time.Elapsed);
        _pilot.Jetpack = _player.Jetpack;
        _camera.LayerMask = 1u << Object.Layer;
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
    }

    private void MoveCamera()
    {
        if (_system is var (star, planets)) Follow(star, planets);
        _rig.Tick(GameTime.TickSeconds);
    }

    private void Follow(StarData star, IReadOnlyList<PlanetComponentData> planets)
    {
        var left = Ease.Smooth.At((Age - SecondsNear) / SecondsToLeave);
        var (near, far) = (planets[0].PlanetRadius * Near, planets.Max(static planet => planet.OrbitRadius) * Far);
        // Equal steps look equally fast, and the planet leaves the middle only as fast as it shrinks.
        _rig.Distance = near * MathF.Pow(far / near, left);
        var whole = star.StarPosition - CameraGround.Ahead * (far * 0.05f);
        var planet = PlaceOf(planets[0], 0, Age) - new Vector3(0, planets[0].PlanetRadius * Raised, 0);
        _rig.Target = Vector3.Lerp(planet, whole, (_rig.Distance - near) / (far - near));
        _rig.Pitch = float.Lerp(NearPitch, FarPitch, left);
    }

    /// <summary>The first planet begins between the camera and its star.</summary>
    private static Vector3 PlaceOf(in PlanetComponentData planet, int number, float seconds)
    {
        var angle = MathF.PI * 1.25f + Aside + number * GoldenTurn + planet.Speed / planet.OrbitRadius * seconds;
        return planet.Centre + new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * planet.OrbitRadius;
    }

    private Vector3 PilotPlace(float age)
    {
        var view = _camera.View;
        var place = Vector2.Lerp(PilotFrom, PilotTo, Ease.CubicOut.At((age - PilotComes) / SecondsToCome))
            * (PilotDepth * MathF.Tan(_camera.FieldOfView * MathF.PI / 360));
        return view.Position + view.Forward * PilotDepth + view.Right * place.X + view.Up * place.Y;
    }
}
