/*
 * Maps names to functions that return the premultiplied colour of an icon at a point. A picture is
 * built from back to front: a glow first, then bodies laid on it with Over, so nested calls read
 * from the inside out. Highlights are added last with an opacity of 0, which brightens without
 * covering; Picture.Draw clamps what rises above one. It also calls these functions from parallel
 * tasks, so they must depend on nothing but the point and constants.
 */
using System.Numerics;
using static Corvamere.Tools.Paint;

namespace Corvamere.Tools;

/// <summary>The particles and other things of the game's world as icons.</summary>
internal static class Orbs
{
    private static readonly Vector3 Red = Rgb(0xFF4058);
    private static readonly Vector3 Green = Rgb(0x35F08A);
    private static readonly Vector3 Blue = Rgb(0x3F86FF);

    public static readonly Dictionary<string, Func<Vector2, Vector4>> All = new()
    {
        ["quark"] = p => Three(p, 0.47f, Glow(p, new Vector3(0.8f, 0.6f, 1), 0.8f)),
        ["nucleon"] = Nucleon,
        ["proton"] = p => Over(Plus(p, 0.44f), Particle(p, Rgb(0xFF6B4A))),
        ["neutron"] = p => Particle(p, Rgb(0x9FB0E8)),
        ["electron"] = Electron,
        ["photon"] = Photon,
        ["darkEnergy"] = DarkEnergy,
        ["tachyon"] = Tachyon,
        ["starCore"] = StarCore,
        ["gem"] = Gem,
        ["gluon"] = Gluon,
        ["capsule"] = Capsule,

        // Balls of any colour: the first is multiplied by it, the second lies on top.
        ["ball"] = p => Solid(Vector3.Min(Body(p, Vector3.One), Vector3.One) * (1 - Shine(p)), Edge(p.Length() - 1)),
        ["shine"] = p => new Vector4(new Vector3(Shine(p) * Edge(p.Length() - 1)), 0),
    };

    /// <summary>
    /// The ball ends at 0.78 so that the glow, which fades to nothing at 1, still shows around it.
    /// </summary>
    private static Vector4 Particle(Vector2 p, Vector3 colour) => Over(Ball(p, 0, 0, 0.78f, colour), Glow(p, colour, 0.8f));

    /// <summary>
    /// The bars are joined before Edge turns the distance into opacity, so their crossing is not
    /// covered twice.
    /// </summary>
    private static Vector4 Plus(Vector2 p, float size) =>
        Solid(Vector3.One, 0.95f * Edge(Shapes.Join(Shapes.Line(p, -size, 0, size, 0, 0.1f), Shapes.Line(p, 0, -size, 0, size, 0.1f))));

    /// <summary>
    /// Later balls overlap earlier ones: red at the top, then green, then blue. With a radius of
    /// 0.47 the lower balls reach 0.93 from the middle, just inside the square.
    /// </summary>
    private static Vector4 Three(Vector2 p, float radius, Vector4 below)
    {
        var way = radius * 0.8f;
        below = Over(Ball(p, 0, -way * 0.95f, radius, Red), below);
        below = Over(Ball(p, -way, way * 0.72f, radius, Green), below);
        return Over(Ball(p, way, way * 0.72f, radius, Blue), below);
    }

    private static Vector4 Nucleon(Vector2 p)
    {
        var gold = Rgb(0xFFC45A);
        var d = p.Length() / 0.86f;
        // The third power keeps the middle dark and the rim bright. The last factor scales colour
        // and opacity together, so the result stays premultiplied and lets some glow through.
        var shell = Solid(Vector3.Lerp(gold * 0.32f, gold, MathF.Pow(MathF.Min(1, d), 3)), Edge(d - 1)) * 0.92f;
        var c = Three(p, 0.31f, Over(shell, Glow(p, gold, 0.9f)));
        return c + new Vector4(new Vector3(0.7f * Spot(p, -0.34f, -0.52f, 40) * Edge(d - 1)), 0);
    }

    private static Vector4 Electron(Vector2 p)
    {
        var cyan = Rgb(0x46D8FF);
        var c = Glow(p, cyan, 0.8f);
        foreach (var angle in new[] { 0.55f, -0.55f })
        {
            // Ellipse is signed, so the absolute value less 0.05 makes a band 0.1 wide around the
            // outline.
            var orbit = MathF.Abs(Shapes.Ellipse(Shapes.Turn(p, angle), 0.92f, 0.36f)) - 0.05f;
            c = Over(Solid(Vector3.Lerp(cyan, Vector3.One, 0.25f), 0.9f * Edge(orbit)), c);
        }

        return Over(Ball(p, 0, 0, 0.4f, cyan), c);
    }

    private static Vector4 Photon(Vector2 p)
    {
        var gold = Rgb(0xFFD24F);
        var q = Vector2.Abs(Shapes.Turn(p, 0.26f));
        // An exponent below 1 bends the sides inward: the value 1 lies at 1 on an axis but only
        // 0.4 away on a diagonal. It is no distance, so Smooth makes the border instead of Edge.
        var star = MathF.Pow(q.X, 0.55f) + MathF.Pow(q.Y, 0.55f);
        var c = Over(Solid(Vector3.Lerp(Vector3.One, gold, Clamp(star * 1.15f - 0.25f)), 1 - Smooth(0.94f, 1, star)), Glow(p, gold, 1.4f));
        return Over(Solid(Vector3.One, 1 - Smooth(0.2f, 0.34f, p.Length())), c);
    }

    private static Vector4 DarkEnergy(Vector2 p)
    {
        var violet = Rgb(0x9B5CFF);
        var d = p.Length() / 0.8f;
        // The logarithm winds three arms into spirals, and its lower limit keeps it finite in the
        // middle. The factor 3 must stay whole, or a seam shows where Atan2 jumps.
        var whirl = 0.5f + 0.5f * MathF.Sin(MathF.Atan2(p.Y, p.X) * 3 + MathF.Log(MathF.Max(d, 0.05f)) * 5);
        var inner = Vector3.Lerp(new Vector3(0.05f, 0.02f, 0.12f), violet, Clamp(MathF.Pow(d, 3.5f) + whirl * whirl * 0.55f * Smooth(0.1f, 0.6f, d)));
        var c = Over(Solid(inner, Edge(d - 1)), Glow(p, violet, 1));
        return c + new Vector4(new Vector3(0.9f * Spot(p, -0.36f, -0.44f, 60) * Edge(d - 1)), 0);
    }

    private static Vector4 Tachyon(Vector2 p)
    {
        var (tail, head) = (Rgb(0x4B5BFF), Rgb(0x7DF3FF));
        var c = Glow(p, tail, 0.6f);
        for (var i = -1; i <= 1; i++)
        {
            var length = i == 0 ? 1 : 0.72f;
            // Runs from 0 at the tail's end to 1 at x = 0, and drives colour, thickness and
            // opacity together.
            var share = Clamp((p.X + length) / length);
            if (p.X < 0.25f) c = Over(Solid(Vector3.Lerp(tail, head, share), Edge(MathF.Abs(p.Y - i * 0.3f) - 0.1f * share) * share), c);
        }

        return Over(Ball(p, 0.34f, 0, 0.5f, head), c);
    }

    private static Vector4 StarCore(Vector2 p)
    {
        var orange = Rgb(0xFF9A2E);
        // The radius swings between 0.49 and 0.83 in eight points. A whole number of them closes
        // the outline.
        var outline = p.Length() - (0.66f + 0.17f * MathF.Cos(MathF.Atan2(p.Y, p.X) * 8));
        return Over(Solid(Vector3.Lerp(new Vector3(1, 0.98f, 0.85f), orange, Smooth(0.15f, 0.75f, p.Length())), Edge(outline)), Glow(p, orange, 1));
    }

    private static Vector4 Gem(Vector2 p)
    {
        var pink = Rgb(0xFF5AC8);
        var q = Vector2.Abs(p) / 0.86f;
        // Distance from the middle of a hexagon with corners at top and bottom; 0.5 and 0.866 are
        // the cosine and sine of 60 degrees.
        var reach = MathF.Max(q.Y * 0.866f + q.X * 0.5f, q.X);
        // The twelfth of a turn puts facet borders on the corners. At -60 degrees the sum is
        // -0.083, which wraps to 0.917 and gives facet 5.
        var turns = MathF.Atan2(p.Y, p.X) / MathF.Tau + 1 / 12f;
        var facet = MathF.Floor((turns - MathF.Floor(turns)) * 6);
        var colour = Vector3.Lerp(pink * (0.55f + 0.6f * (0.55f + 0.45f * MathF.Cos(facet * 1.0472f + 2.2f))), Vector3.Lerp(pink, Vector3.One, 0.35f), Edge(reach - 0.48f));
        if (p.Y < 0) colour = Vector3.Lerp(colour, Vector3.One, 0.42f * (1 - Smooth(0, 0.06f, MathF.Abs(reach - 0.85f))));
        return Over(Solid(colour, Edge(reach - 0.9f)), Glow(p, pink, 0.7f));
    }

    private static Vector4 Gluon(Vector2 p)
    {
        var q = Shapes.Turn(p, -0.6f);
        var c = Glow(p, Rgb(0xB79BFF), 0.7f);
        foreach (var (phase, colour) in new[] { (0f, Red), (MathF.PI, Green) })
        {
            // The height difference overstates the distance on steep parts of the wave, so it is
            // scaled down.
            var strand = MathF.Abs(q.Y - 0.3f * MathF.Sin(q.X * 7 + phase)) * 0.6f - 0.07f;
            c = Over(Solid(Vector3.Lerp(colour, Vector3.One, 0.25f), Edge(MathF.Max(strand, MathF.Abs(q.X) - 0.62f))), c);
        }

        return Over(Ball(q, 0.7f, 0, 0.26f, Red), Over(Ball(q, -0.7f, 0, 0.26f, Green), c));
    }

    private static Vector4 Capsule(Vector2 p)
    {
        var (violet, cyan) = (Rgb(0x8A6BFF), Rgb(0x4AE3FF));
        var q = Shapes.Turn(p, 0.5f);
        var body = Shapes.Rectangle(q, 0, 0, 0.46f, 0.8f, 0.44f);
        var side = Vector3.Lerp(Vector3.One, violet, Clamp(0.45f + q.X * 0.9f + MathF.Abs(q.Y) * 0.2f));
        var c = Over(Solid(side, Edge(body)), Glow(p, cyan, 0.9f));
        c = Over(Solid(Vector3.Lerp(cyan, Vector3.One, Clamp(0.5f - q.X * 1.4f)), Edge(Shapes.Rectangle(q, 0, 0, 0.47f, 0.2f, 0.05f))), c);
        return c + new Vector4(new Vector3(0.7f * Spot(q, -0.2f, -0.5f, 30) * Edge(body)), 0);
    }
}
