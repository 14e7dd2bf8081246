/*
 * Draws a pilot tumbling through a tunnel, seen by a camera that is on the stage only while this
 * component is enabled. WormholeController sets Goal and IsRising and then activates the object,
 * which makes Enabled restart the clock. Draw derives the whole picture from the time since then
 * and keeps nothing between frames.
 */
namespace Quenvell.UI;

/// <summary>Shows the pilot in a wormhole. Nothing else is visible then.</summary>
public sealed class WormholeTunnel : DrawnComponent
{
    public const float Seconds = 1.3f;

    private const float Speed = 1.5f;
    private const float Near = -22;
    private const float Far = 190;

    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly PilotPainter _player = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private readonly Camera _camera = new() { FieldOfView = 40, IsAlone = true, Look = Looks.SolarSystem };
    /// <summary>
    /// Separate from the injected _player, of which only the jetpack is read, so the shadow is
    /// turned off for this painter alone.
    /// </summary>
    private PilotPainter _painter = null!;
    private Dictionary<LayerTypeEnum, Material> _walls = null!;
    private double _start;

    /// <summary>Whether the pilot flies head first to a larger layer, instead of diving to a smaller one.</summary>
    public bool IsRising { get; set; }

    /// <summary>The layer at the end of the tunnel, which determines the colours.</summary>
    public LayerTypeEnum Goal { get; set; } = LayerTypeEnum.QGP;

    public override void Draw(Frame frame)
    {
        // The age goes on growing while way stops at 1. If the new layer takes longer than Seconds
        // to build, the walls still stream and the pilot still turns, but stays at the far end.
        var age = (float)(frame.Time - _start);
        var way = Math.Clamp(age / Seconds, 0, 1);
        frame.Add(_walls[Goal], Instance.Backdrop(new Vector2((IsRising ? -Speed : Speed) * age, way * way)));
        // Squaring way makes the flight speed up: halfway through the time the depth is -22 + 212
        // * 0.25 = 31, and it ends at 190. The sideways sway shrinks with 1 - way, so the pilot
        // ends in the middle.
        var place = new Vector3(5 * MathF.Sin(age * 2.3f) * (1 - way), 4 * MathF.Cos(age * 1.9f) * (1 - way), float.Lerp(Near, Far, way * way));
        var body = Quaternion.CreateFromYawPitchRoll(MathF.PI + 0.5f * MathF.Sin(age * 1.4f), IsRising ? -0.75f : 0.9f, 0.35f + 1.6f * age);
        var flutter = 0.2f * MathF.Sin(age * 13);
        var limbs = new PilotLimbs(
            Quaternion.CreateFromYawPitchRoll(0, -0.25f, 0),
            PilotLimbs.Towards(new Vector3(0.9f, 0.5f + flutter, 0.3f)),
            PilotLimbs.Towards(new Vector3(-0.9f, 0.5f - flutter, 0.3f)),
            PilotLimbs.Towards(new Vector3(0.35f, -0.9f, 0.2f + flutter)),
            PilotLimbs.Towards(new Vector3(-0.35f, -0.9f, 0.2f - flutter)));
        var pose = new PilotPose(place, body, limbs, 0.6f);
        _painter.Draw(frame, pose, pose);
    }

    protected override void Created()
    {
        _painter = new PilotPainter(_assets) { HasShadow = false };
        // Draw looks up Goal here and throws for a missing key, so a new layer needs an entry as
        // well as a material named after it.
        _walls = ((LayerTypeEnum[])[LayerTypeEnum.QGP, LayerTypeEnum.Atom, LayerTypeEnum.Space])
            .ToDictionary(static goal => goal, goal => _assets.Material($"Wormhole/To{goal}"));
    }

    protected override void Enabled()
    {
        base.Enabled();
        _start = _time.Elapsed;
        _painter.Jetpack = _player.Jetpack;
        // One bit for the object's own layer, for example 32 for layer 5, so the camera's mask
        // leaves out the other layers.
        _camera.LayerMask = 1u << Object.Layer;
        new CameraRig(_camera) { Pitch = 0, Yaw = 0, Distance = 70, HalfLife = 0 }.Jump();
        _stage.Add(_camera);
    }

    protected override void Disabled()
    {
        base.Disabled();
        _stage.Remove(_camera);
    }
}
