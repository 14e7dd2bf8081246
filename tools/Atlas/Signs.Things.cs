/*
 * Describes signs as distance functions, negative inside, on a square from -1 to 1 with y down.
 * Things gives a table from names to functions; simple signs are written in place, while those
 * with repeated parts or several steps use the helpers below it. Shapes are combined by arithmetic
 * on distances: the smaller value joins two, the larger keeps what they share, and an absolute
 * value less a half width leaves a band along an outline. Letters.DrawSign takes functions of this
 * form and stores their values, so they should stay close to real distances near an outline.
 */
using System.Numerics;
using static Corvamere.Tools.Shapes;

namespace Corvamere.Tools;

internal static partial class Signs
{
    /// <summary>
    /// A maximum with a coordinate cuts along a straight line: in "bag", p.Y + 0.4f keeps only the
    /// part of the ring above y = -0.4, which becomes the handle. The radius of Polygon is added
    /// outside its points, so a corner at 0.74 with a radius of 0.07 reaches further than 0.74. In
    /// Cut the order matters: what is joined after it fills the hole again, so parts that share a
    /// hole are joined first, as in "gift". Shapes must stay within the square, as the tile has
    /// only a narrow margin beyond it.
    /// </summary>
    private static Dictionary<string, Func<Vector2, float>> Things() => new()
    {
        ["heart"] = Mirrored(q => Join(Ball(q, 0.38f, -0.28f, 0.42f), Polygon(q, 0.05f, 0, -0.36f, 0.72f, -0.06f, 0, 0.72f, -0.3f, 0.2f))),
        ["crate"] = p => Join(Frame(p, 0, 0, 0.8f, 0.76f, 0.22f), Line(p, -0.7f, -0.22f, 0.7f, -0.22f, 0.08f), Rectangle(p, 0, -0.04f, 0.19f, 0.17f, 0.07f)),
        ["flag"] = p => Join(
            Line(p, -0.55f, -0.72f, -0.55f, 0.78f, 0.1f),
            Polygon(p, 0.08f, -0.5f, -0.66f, 0.1f, -0.52f, 0.66f, -0.62f, 0.42f, -0.2f, 0.62f, 0.2f, 0.08f, 0.1f, -0.5f, 0.22f)),
        ["gear"] = p => Cut(Join(Ball(p, 0, 0, 0.62f), Rectangle(Fold(p, 8), 0.66f, 0, 0.2f, 0.15f, 0.06f)), Ball(p, 0, 0, 0.27f)),
        ["bag"] = p => Join(
            Frame(p, 0, 0.16f, 0.72f, 0.64f, 0.24f), MathF.Max(Ring(p, 0, -0.46f, 0.3f), p.Y + 0.4f), Line(p, -0.62f, 0.12f, 0.62f, 0.12f, 0.07f),
            Rectangle(p, 0, 0.2f, 0.12f, 0.16f, 0.05f)),
        ["atom"] = p => Join(Ball(p, 0, 0, 0.2f), Orbit(p, 0), Orbit(p, 1), Orbit(p, 2)),
        ["flask"] = Flask,
        ["cart"] = p => Join(
            Path(p, 0.09f, -0.85f, -0.6f, -0.6f, -0.6f, -0.32f, 0.25f),
            Polygon(p, 0.08f, -0.44f, -0.32f, 0.72f, -0.32f, 0.52f, 0.18f, -0.28f, 0.18f), Ball(p, -0.18f, 0.6f, 0.15f),
            Ball(p, 0.42f, 0.6f, 0.15f)),
        ["planet"] = Planet,
        ["magnet"] = Mirrored(q => Join(
            MathF.Max(Ring(q, 0, 0.02f, 0.5f, 0.19f), 0.02f - q.Y), Rectangle(q, 0.5f, -0.16f, 0.19f, 0.18f, 0.02f),
            Rectangle(q, 0.5f, -0.6f, 0.19f, 0.14f, 0.05f))),
        ["bolt"] = p => Polygon(p, 0.06f, 0.18f, -0.8f, -0.5f, 0.12f, -0.06f, 0.12f, -0.18f, 0.8f, 0.5f, -0.16f, 0.06f, -0.16f),
        ["star"] = p => Polygon(p, 0.09f, [.. Enumerable.Range(0, 10).SelectMany(StarCorner)]),
        ["clock"] = p => Join(Ring(p, 0, 0, 0.7f), Path(p, 0.09f, 0, -0.38f, 0, 0, 0.26f, 0.16f)),
        ["hourglass"] = p => Join(
            Line(p, -0.5f, -0.72f, 0.5f, -0.72f), Line(p, -0.5f, 0.72f, 0.5f, 0.72f),
            Polygon(p, 0.06f, -0.36f, -0.6f, 0.36f, -0.6f, 0.04f, 0, 0.36f, 0.6f, -0.36f, 0.6f, -0.04f, 0)),
        ["lock"] = p => Join(
            Cut(Rectangle(p, 0, 0.24f, 0.6f, 0.48f, 0.16f), Ball(p, 0, 0.22f, 0.13f)),
            MathF.Max(Ring(p, 0, -0.3f, 0.34f, 0.1f), p.Y + 0.3f), Rectangle(Mirror(p), 0.34f, -0.14f, 0.1f, 0.18f, 0.02f)),
        ["layers"] = p => Join(
            Polygon(p, 0.07f, 0, -0.74f, 0.74f, -0.36f, 0, 0.02f, -0.74f, -0.36f), Path(p, 0.085f, -0.74f, 0.02f, 0, 0.4f, 0.74f, 0.02f),
            Path(p, 0.085f, -0.74f, 0.36f, 0, 0.74f, 0.74f, 0.36f)),
        ["hammer"] = Turned(0.78f, q => Join(Rectangle(q, 0, -0.48f, 0.56f, 0.24f, 0.08f), Line(q, 0, -0.3f, 0, 0.8f, 0.13f))),
        ["book"] = Mirrored(q => Join(
            MathF.Abs(Polygon(q, 0.06f, 0.06f, -0.48f, 0.78f, -0.6f, 0.78f, 0.46f, 0.06f, 0.6f)) - 0.08f,
            Line(q, 0.3f, -0.22f, 0.56f, -0.27f, 0.06f), Line(q, 0.3f, 0.06f, 0.56f, 0.01f, 0.06f))),
        ["letter"] = p => Join(
            Path(p, 0.08f, -0.74f, -0.14f, -0.74f, 0.74f, 0.74f, 0.74f, 0.74f, -0.14f, 0, -0.76f, -0.74f, -0.14f, 0, 0.3f, 0.74f, -0.14f)),
        ["mail"] = p => Join(Frame(p, 0, 0, 0.82f, 0.6f, 0.16f), Path(p, 0.08f, -0.64f, -0.36f, 0, 0.14f, 0.64f, -0.36f)),
        ["bin"] = p => Join(
            Line(p, -0.62f, -0.46f, 0.62f, -0.46f, 0.1f), Path(p, 0.08f, -0.22f, -0.5f, -0.18f, -0.74f, 0.18f, -0.74f, 0.22f, -0.5f),
            Cut(
                Polygon(p, 0.08f, -0.48f, -0.24f, 0.48f, -0.24f, 0.4f, 0.72f, -0.4f, 0.72f),
                Join(Line(p, -0.16f, 0, -0.14f, 0.5f, 0.06f), Line(p, 0.16f, 0, 0.14f, 0.5f, 0.06f)))),
        ["trophy"] = p => Join(
            Polygon(p, 0.08f, -0.42f, -0.7f, 0.42f, -0.7f, 0.34f, -0.06f, 0, 0.16f, -0.34f, -0.06f),
            MathF.Max(Ring(Mirror(p), 0.5f, -0.4f, 0.24f, 0.07f), 0.4f - MathF.Abs(p.X)), Line(p, 0, 0.1f, 0, 0.52f, 0.1f),
            Line(p, -0.34f, 0.66f, 0.34f, 0.66f, 0.12f)),
        ["string"] = p => Join(Strand(p), Strand(new Vector2(p.X, -p.Y))),
        ["wave"] = p => Path(p, 0.1f, [.. Enumerable.Range(0, 13).SelectMany(i => new[] { -0.78f + i * 0.13f, MathF.Sin((-0.78f + i * 0.13f) * 7) * 0.36f })]),
        ["chat"] = p => Cut(
            Join(Rectangle(p, 0, -0.12f, 0.8f, 0.54f, 0.26f), Polygon(p, 0.05f, -0.4f, 0.3f, 0.02f, 0.3f, -0.42f, 0.74f)),
            Join(Ball(p, 0, -0.12f, 0.11f), Ball(Mirror(p), 0.36f, -0.12f, 0.11f))),
        ["gift"] = p => Cut(
            Join(
                Rectangle(p, 0, 0.3f, 0.6f, 0.44f, 0.1f), Rectangle(p, 0, -0.26f, 0.74f, 0.17f, 0.07f),
                Ring(Turn(Mirror(p), -0.5f), 0.38f, -0.42f, 0.16f, 0.08f)),
            Rectangle(p, 0, 0.2f, 0.07f, 0.7f, 0)),
        ["rocket"] = Rocket,
        ["dice"] = p => Cut(Rectangle(p, 0, 0, 0.7f, 0.7f, 0.22f), Join(Ball(p, 0, 0, 0.13f), Ball(Vector2.Abs(p), 0.36f, 0.36f, 0.13f))),
        ["sound"] = p => Join(Speaker(p), Bow(p, 0.34f), Bow(p, 0.66f)),
        ["softSound"] = p => Join(Speaker(p), Bow(p, 0.34f)),
        ["faintSound"] = Speaker,
        ["silence"] = p => Join(Speaker(p), Line(p, 0.28f, -0.24f, 0.74f, 0.24f), Line(p, 0.28f, 0.24f, 0.74f, -0.24f)),
        ["people"] = Mirrored(q => Join(
            Ball(q, 0, -0.3f, 0.27f), MathF.Max(Ball(q, 0, 0.6f, 0.46f), q.Y - 0.62f),
            Cut(
                Join(Ball(q, 0.58f, -0.16f, 0.2f), MathF.Max(Ball(q, 0.6f, 0.54f, 0.34f), q.Y - 0.56f)),
                Join(Ball(q, 0, -0.3f, 0.36f), Ball(q, 0, 0.6f, 0.56f))))),
        ["screen"] = p => Join(Frame(p, 0, -0.12f, 0.8f, 0.52f, 0.16f), Line(p, 0, 0.4f, 0, 0.66f, 0.08f), Line(p, -0.36f, 0.7f, 0.36f, 0.7f, 0.08f)),
        ["chart"] = p => Join(
            Rectangle(p, -0.5f, 0.38f, 0.16f, 0.34f, 0.06f), Rectangle(p, 0, 0.14f, 0.16f, 0.58f, 0.06f),
            Rectangle(p, 0.5f, -0.12f, 0.16f, 0.84f, 0.06f)),
        ["galaxy"] = Galaxy,
        ["calendar"] = p => Join(
            Frame(p, 0, 0.08f, 0.72f, 0.66f, 0.18f), Rectangle(p, 0, -0.32f, 0.66f, 0.16f, 0.04f),
            Line(Mirror(p), 0.34f, -0.74f, 0.34f, -0.5f, 0.09f), Ball(Mirror(p), 0.28f, 0.24f, 0.12f)),
        ["ticket"] = Turned(0.4f, q => Cut(
            Rectangle(q, 0, 0, 0.82f, 0.46f, 0.1f), Join(Ball(Mirror(q), 0.82f, 0, 0.17f), Rectangle(q, 0.3f, 0, 0.045f, 0.28f, 0.03f)))),
        ["crown"] = p => Join(
            Polygon(p, 0.08f, -0.7f, -0.4f, -0.3f, -0.02f, 0, -0.6f, 0.3f, -0.02f, 0.7f, -0.4f, 0.52f, 0.34f, -0.52f, 0.34f),
            Line(p, -0.5f, 0.64f, 0.5f, 0.64f)),
        ["box"] = p => Join(
            MathF.Abs(Polygon(p, 0.04f, 0, -0.74f, 0.66f, -0.38f, 0.66f, 0.38f, 0, 0.74f, -0.66f, 0.38f, -0.66f, -0.38f)) - 0.08f,
            Path(p, 0.08f, -0.62f, -0.36f, 0, 0, 0.62f, -0.36f), Line(p, 0, 0, 0, 0.68f, 0.08f)),
        ["factory"] = p => Join(
            Polygon(p, 0.07f, -0.74f, 0.62f, -0.74f, -0.02f, -0.3f, -0.3f, -0.3f, -0.02f, 0.14f, -0.3f, 0.14f, -0.02f, 0.74f, -0.02f, 0.74f, 0.62f),
            Polygon(p, 0.05f, 0.4f, -0.72f, 0.62f, -0.72f, 0.68f, 0, 0.34f, 0)),
        ["ring"] = p => Ring(p, 0, 0, 0.6f, 0.12f),
        ["dot"] = p => Ball(p, 0, 0, 0.6f),
    };

    /// <summary>
    /// Nineteen points from x = -0.81 to 0.81 make one and a half cosine waves, since twelve steps
    /// are a full one. "string" joins this with its upside-down copy; the two cross where the
    /// cosine is 0, at x = -0.54, 0 and 0.54.
    /// </summary>
    private static float Strand(Vector2 p) =>
        Path(p, 0.09f, [.. Enumerable.Range(0, 19).SelectMany(i => new[] { -0.81f + i * 0.09f, MathF.Cos(i * MathF.PI / 6) * 0.34f })]);

    /// <summary>
    /// Gives x and y of one of ten corners, 36 degrees apart, in the flat order that Polygon reads.
    /// Even corners are tips and odd ones are notches: 0 gives (0, -0.75), the top tip, and 5 gives
    /// (0, 0.43), the notch at the bottom. The shift of 0.05 centres the star, whose lower tips
    /// reach only 0.65 down while the top one reaches 0.8 up.
    /// </summary>
    private static float[] StarCorner(int i)
    {
        var angle = i * MathF.PI / 5 - MathF.PI / 2;
        var radius = i % 2 == 0 ? 0.8f : 0.38f;
        return [MathF.Cos(angle) * radius, MathF.Sin(angle) * radius + 0.05f];
    }

    /// <summary>
    /// Numbers 0, 1 and 2 give 30, 90 and 150 degrees. Steps of 60 are enough for three even
    /// orbits, as an ellipse looks the same after half a turn.
    /// </summary>
    private static float Orbit(Vector2 p, int number) =>
        MathF.Abs(Ellipse(Turn(p, number * MathF.PI / 3 + MathF.PI / 6), 0.9f, 0.34f)) - 0.07f;

    /// <summary>
    /// The shape ends near x = 0, which leaves the right half free for the bows or the cross.
    /// </summary>
    private static float Speaker(Vector2 p) => Polygon(p, 0.07f, -0.72f, -0.2f, -0.46f, -0.2f, -0.08f, -0.54f, -0.08f, 0.54f, -0.46f, 0.2f, -0.72f, 0.2f);

    /// <summary>
    /// The second term keeps a wedge of about 42 degrees to either side of the positive x axis. For
    /// a radius of 0.34, the point (0.34, 0) gives -0.085 and is inside, while (-0.34, 0) gives
    /// 0.306 and is outside.
    /// </summary>
    private static float Bow(Vector2 p, float radius) => MathF.Max(Ring(p, 0, 0, radius, 0.085f), MathF.Abs(p.Y) - p.X * 0.9f);

    private static float Flask(Vector2 p)
    {
        var body = Polygon(p, 0.1f, -0.18f, -0.62f, 0.18f, -0.62f, 0.18f, -0.12f, 0.62f, 0.62f, -0.62f, 0.62f, -0.18f, -0.12f);
        // One outline serves twice. Its band is the glass, and adding 0.18 shrinks it to the
        // filling, which is kept only below y = 0.18. The glass reaches 0.085 inward, so a gap of
        // 0.095 stays between them.
        return Join(MathF.Abs(body) - 0.085f, MathF.Max(body + 0.18f, 0.18f - p.Y), Line(p, -0.32f, -0.74f, 0.32f, -0.74f, 0.1f));
    }

    private static float Planet(Vector2 p)
    {
        // Only the orbit needs the turned point, as the ball is round. The sign of q.Y then tells
        // the front half of the ring from the back half.
        var q = Turn(p, -0.42f);
        var ball = Ball(p, 0, 0, 0.5f);
        var orbit = Ellipse(q, 0.98f, 0.3f);
        var ring = MathF.Abs(orbit) - 0.065f;
        // In front, where q.Y is positive, the ball loses a band wider than the ring, so a gap of
        // 0.085 shows on both sides of it. Behind, the ring stops 0.08 before the ball. The change
        // at q.Y = 0 leaves no seam, because the ring is there at x = 0.98, far from the ball.
        return Join(Cut(ball, MathF.Max(MathF.Abs(orbit) - 0.15f, -q.Y)), q.Y > 0 ? ring : MathF.Max(ring, 0.08f - ball));
    }

    private static float Rocket(Vector2 p)
    {
        // Turns the upright rocket by 45 degrees, so that its nose points to the upper right.
        var q = Turn(p, MathF.PI / 4);
        // The overlap of two circles is a lens with pointed ends: 0.36 to either side at its
        // widest, with tips at y = -0.76 and 0.56. The line for the flame starts at 0.58 with its
        // round end, just clear of the lower tip.
        var body = MathF.Max(Ball(q, 0.42f, -0.1f, 0.78f), Ball(q, -0.42f, -0.1f, 0.78f));
        var fins = Polygon(Mirror(q), 0.05f, 0.24f, 0.06f, 0.56f, 0.4f, 0.5f, 0.62f, 0.14f, 0.4f);
        return Join(Cut(body, Ball(q, 0, -0.22f, 0.14f)), fins, Line(q, 0, 0.66f, 0, 0.84f, 0.08f));
    }

    /// <summary>
    /// Sets ten dots along a spiral, from a radius of 0.24 to 0.8, and a ball over the middle where
    /// the arms begin.
    /// </summary>
    private static float Galaxy(Vector2 p)
    {
        var arm = float.MaxValue;
        for (var i = 0; i < 10; i++)
        {
            var angle = i * 0.3f;
            var radius = 0.24f + i * 0.062f;
            var spot = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
            // Measuring to the spot and to its opposite gives the second arm. Dots shrink from
            // 0.13 to 0.076: near the middle they merge into an arm, while the last two are about
            // 0.24 apart and stand alone.
            arm = MathF.Min(arm, MathF.Min((p - spot).Length(), (p + spot).Length()) - 0.13f + i * 0.006f);
        }

        return MathF.Min(arm, Ball(p, 0, 0, 0.22f));
    }
}
