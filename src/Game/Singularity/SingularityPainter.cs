namespace Quenvell.Game;

/// <summary>Draws the portal: a swirl of light in its frame, with sparks that it draws in.</summary>
public sealed class SingularityPainter(RenderAssets assets)
{
    private const float SwirlRadius = 17.85f;
    private const int Sparks = 40;

    private static readonly Vector3 Cyan = Light.FromColour(0x46E6FF) * 1.4f;
    private static readonly Vector3 Pink = Light.FromColour(0xFF4FB0) * 1.5f;

    private readonly Material _swirl = assets.Material("Singularity/Portal");
    private readonly Material _solid = assets.Material("Rendering/Solid");
    private readonly Material _glow = assets.Material("Particles/Glow");
    private readonly Mesh _frame = assets.Mesh("Singularity/Gate");

    /// <summary>How it lights the ground.</summary>
    public static GroundLamp Lamp(Vector3 place, float flare = 0) => new(place, 25 + 20 * flare, new Vector3(0.35f, 0.75f, 2.6f) * (1 + 1.6f * flare));

    /// <summary>What is left of the size of something that drifts over it: it swallows everything near its middle.</summary>
    public static float Swallow(Vector3 place, Vector3 middle, float scale) =>
        Math.Clamp((new Vector2(place.X - middle.X, place.Z - middle.Z).Length() / scale - 12) / 7, 0, 1);

    /// <param name="frame">The picture.</param>
    /// <param name="place">Its middle on the ground.</param>
    /// <param name="scale">1 is the size of the first one.</param>
    /// <param name="flare">How much brighter than ever it shines.</param>
    public void Draw(Frame frame, Vector3 place, float scale = 1, float flare = 0)
    {
        var time = (float)(frame.Time % 3600);
        frame.Add(_swirl, Mesh.Quad, Instance.Mark(place + new Vector3(0, 0.15f, 0), SwirlRadius * scale, Vector3.One, 1 + 0.30f * flare));
        frame.Add(_solid, _frame, Instance.Model(Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationY(time * 0.03f) * Matrix4x4.CreateTranslation(place)));
        var above = place + new Vector3(0, 2.4f * scale, 0);
        frame.Add(_glow, Mesh.Quad, Instance.Sprite(above, (3.8f + 3 * flare) * scale, new Vector3(0.35f, 0.8f, 1.7f), 0.55f + 0.5f * flare));
        for (var i = 0; i < Sparks; i++) frame.Add(_glow, Mesh.Quad, Spark(i, time, place, scale));
    }

    private static Instance Spark(int i, float time, Vector3 place, float scale)
    {
        var way = (i * 0.377f + time * 0.13f + MathF.Sin(i * 12.9f) + 1) % 1;
        var (turn, radius) = (i * 1.93f + way * 5, 17.5f * (1 - way) + 1);
        var offset = new Vector3(MathF.Cos(turn) * radius, 1.75f + way * 8.4f * (1 - way) + way * 2, MathF.Sin(turn) * radius);
        return Instance.Sprite(place + offset * scale, (0.35f + 0.21f * (1 - way)) * scale, i % 3 == 0 ? Pink : Cyan, 1.6f);
    }
}
