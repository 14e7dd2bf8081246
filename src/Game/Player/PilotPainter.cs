namespace Quenvell.Game;

/// <summary>Draws the astronaut with his shadow, his thrusters' flames and the trail behind him.</summary>
public sealed class PilotPainter(RenderAssets assets)
{
    public const float TrailHalfWidth = 1.7f;

    private const float ModelScale = 8.54f;

    /// <summary>From his place, which is the middle of his body, to what he stands on.</summary>
    private static readonly Vector3 Feet = new(0, -7, 0);

    private static readonly Vector3 Waist = new(0, 0.55f * ModelScale, 0);
    private static readonly Vector3 Nozzle = new Vector3(0.30f, 0.37f, -0.30f) * ModelScale;
    private static readonly Vector3 Neck = new Vector3(0, 0.93f, 0) * ModelScale;
    private static readonly Vector3 Shoulder = new Vector3(0.245f, 0.775f, 0) * ModelScale;
    private static readonly Vector3 Hip = new Vector3(0.115f, 0.43f, 0) * ModelScale;
    private static readonly Vector3 FlameColour = new(0.20f, 0.75f, 2.4f);

    private readonly Material _solid = assets.Material("Rendering/Solid");
    private readonly Material _shadow = assets.Material("Particles/Shadow");
    private readonly Material _flame = assets.Material("Player/Flame");
    private readonly Mesh _body = assets.Mesh("Player/PilotBody");
    private readonly Mesh _head = assets.Mesh("Player/PilotHead");
    private readonly Mesh _arm = assets.Mesh("Player/PilotArm");
    private readonly Mesh _leg = assets.Mesh("Player/PilotLeg");

    /// <summary>Tick it with <see cref="TrailStart"/>.</summary>
    public Trail Trail { get; } = new(assets.Material("Player/Trail")) { HalfWidth = TrailHalfWidth };

    public static GroundLamp Lamp(Vector3 place) => new(place with { Y = 0 }, 14, new Vector3(0.15f, 0.7f, 0.9f));

    /// <summary>Where the trail leaves the body.</summary>
    public static Vector3 TrailStart(in PilotPose pose) => pose.Place + Feet + Waist + Vector3.Transform(Nozzle with { X = 0 } - Waist, pose.Rotation);

    public void Draw(Frame frame, in PilotPose before, in PilotPose now)
    {
        var pose = PilotPose.Mix(before, now, frame.Part);
        var body = Matrix4x4.CreateTranslation(-Waist) * Matrix4x4.CreateFromQuaternion(pose.Rotation) * Matrix4x4.CreateTranslation(pose.Place + Feet + Waist);
        frame.Add(_shadow, Mesh.Quad, Instance.Mark(pose.Place with { Y = 0.12f }, 7.5f, default, 0.95f));
        frame.Add(_solid, _body, Instance.Model(body));
        AddLimb(frame, _head, pose.Limbs.Head, Neck, body);
        AddLimb(frame, _arm, pose.Limbs.LeftArm, Shoulder, body);
        AddLimb(frame, _arm, pose.Limbs.RightArm, Shoulder with { X = -Shoulder.X }, body);
        AddLimb(frame, _leg, pose.Limbs.LeftLeg, Hip, body);
        AddLimb(frame, _leg, pose.Limbs.RightLeg, Hip with { X = -Hip.X }, body);
        Trail.Draw(frame);
        for (var side = -1; side <= 1; side += 2)
        {
            var nozzle = Vector3.Transform(Nozzle with { X = Nozzle.X * side }, body);
            var away = Vector3.TransformNormal(Vector3.Normalize(new Vector3(0.05f * side, -1, -0.12f)), body);
            var (shape, light) = (new Vector4(nozzle, 3.2f + 5 * pose.Thrust), new Vector4(FlameColour, 1.2f + 0.4f * pose.Thrust));
            frame.Add(_flame, Mesh.Quad, new Instance(shape, light, new Vector4(side, 0, 0, 0), new Vector4(away, 0)));
        }
    }

    private void AddLimb(Frame frame, Mesh mesh, Quaternion turn, Vector3 joint, in Matrix4x4 body) =>
        frame.Add(_solid, mesh, Instance.Model(Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(joint) * body));
}
