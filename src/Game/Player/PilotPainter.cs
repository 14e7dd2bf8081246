namespace Quenvell.Game;

/// <summary>Draws the astronaut with his shadow, his thrusters' flames and the trail behind him.</summary>
public sealed class PilotPainter(RenderAssets assets)
{
    public const float TrailHalfWidth = 2.6f;

    private const float ModelScale = 8.54f;

    /// <summary>From his place, which is the middle of his body, to what he stands on.</summary>
    private static readonly Vector3 Feet = new(0, -7, 0);

    private static readonly Vector3 Waist = new(0, 0.55f * ModelScale, 0);
    private static readonly Vector3 Nozzle = new Vector3(0.30f, 0.37f, -0.30f) * ModelScale;
    private static readonly Vector3 FlameColour = new(0.20f, 0.75f, 2.4f);

    private readonly Material _solid = assets.Material("Rendering/Solid");
    private readonly Material _shadow = assets.Material("Particles/Shadow");
    private readonly Material _flame = assets.Material("Player/Flame");
    private readonly Mesh _body = assets.Mesh("Player/Pilot");

    /// <summary>Tick it with <see cref="TrailStart"/>.</summary>
    public Trail Trail { get; } = new(assets.Material("Player/Trail")) { HalfWidth = TrailHalfWidth };

    public static GroundLamp Lamp(Vector3 place) => new(place with { Y = 0 }, 10.5f, new Vector3(0.15f, 0.7f, 0.9f));

    /// <summary>Where the trail leaves the body.</summary>
    public static Vector3 TrailStart(in PilotPose pose) => pose.Place + Feet + Waist + Vector3.Transform(Nozzle with { X = 0 } - Waist, pose.Rotation);

    public void Draw(Frame frame, in PilotPose before, in PilotPose now)
    {
        var pose = PilotPose.Mix(before, now, frame.Part);
        var body = Matrix4x4.CreateTranslation(-Waist) * Matrix4x4.CreateFromQuaternion(pose.Rotation) * Matrix4x4.CreateTranslation(pose.Place + Feet + Waist);
        frame.Add(_shadow, Mesh.Quad, Instance.Mark(pose.Place with { Y = 0.12f }, 5, default, 0.7f));
        frame.Add(_solid, _body, Instance.Model(body));
        Trail.Draw(frame);
        for (var side = -1; side <= 1; side += 2)
        {
            var nozzle = Vector3.Transform(Nozzle with { X = Nozzle.X * side }, body);
            var away = Vector3.TransformNormal(Vector3.Normalize(new Vector3(0.05f * side, -1, -0.12f)), body);
            frame.Add(_flame, Mesh.Quad, new Instance(new Vector4(nozzle, 3 + 6 * pose.Thrust), new Vector4(FlameColour, 1.6f + pose.Thrust), new Vector4(side, 0, 0, 0), new Vector4(away, 0)));
        }
    }
}
