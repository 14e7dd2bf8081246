/*
 * Describes ten small homes as functions from a point to a Surface, which holds the distance to
 * the outline together with colour and shine. Kinds picks the function for a civilization and Make
 * turns it into a mesh. Inside a home, Both keeps what two shapes share, And adds another piece,
 * and Lit recolours a region without changing the outline. Most pieces are placed by moving or
 * turning the point before it is measured.
 */
using System.Numerics;
using Corvamere.Engine;
using Quenvell.Game;
using static Corvamere.Bake.Paints;
using static Corvamere.Bake.Shapes;

namespace Corvamere.Bake;

/// <summary>
/// The first home of each kind of civilization. Each has its own outline, since it appears very small. Homes are about 1 high, and their doors face -z.
/// </summary>
internal static class Camps
{
    private static readonly Vector3 Lamp = Paint(0xFFE39A);

    /// <summary>
    /// Holds functions, not meshes, so nothing is computed until one of them is passed to Make.
    /// </summary>
    public static Dictionary<CivilizationTypeEnum, Func<Vector3, Surface>> Kinds { get; } = new()
    {
        [CivilizationTypeEnum.SulfuricThermobionts] = Vent,
        [CivilizationTypeEnum.SodiumHalobionts] = Crystals,
        [CivilizationTypeEnum.MethanogenicArchaea] = Bubble,
        [CivilizationTypeEnum.NitrateMicrophages] = Pitcher,
        [CivilizationTypeEnum.Ferrumcrafters] = Plates,
        [CivilizationTypeEnum.PhosphoBacteria] = Sprouts,
        [CivilizationTypeEnum.CalciumBuilders] = Snail,
        [CivilizationTypeEnum.AmmoniaSwarmers] = Nest,
        [CivilizationTypeEnum.SiliconBiofilms] = Sail,
        [CivilizationTypeEnum.SelenoSymbionts] = Couple,
    };

    /// <summary>
    /// All homes share these bounds, so a new one has to fit within 0.62 to each side and a height
    /// of 1.25. The balloon comes closest to the top, at 0.84 + 0.38 = 1.22.
    /// </summary>
    public static Mesh Make(Func<Vector3, Surface> home) =>
        SolidMesher.Make(home, new Vector3(-0.62f, -0.16f, -0.62f), new Vector3(0.62f, 1.25f, 0.62f), 34, 1);

    /// <summary>A cone of crust with glowing cracks.</summary>
    private static Surface Vent(Vector3 p)
    {
        // The plane at 0.74 slices off the round upper end of the capsule, which leaves a flat
        // mouth for the glowing ball.
        var wall = Both(Capsule(p, default, new Vector3(0, 0.78f, 0), 0.46f, 0.14f), p.Y - 0.74f, 0.04f);
        // The angle jumps by a full turn at the front. Times 2.5 that is five half waves, which
        // only flips the sign of the sine, and Abs hides it. So the five cracks meet without a
        // seam, and the height term makes them wind. Other factors need to be multiples of 0.5
        // too.
        var crack = MathF.Abs(MathF.Sin(MathF.Atan2(p.X, p.Z) * 2.5f + p.Y * 5)) < 0.20f;
        return new Surface(wall, p.Y > 0.5f ? Paint(0xFFD83A) : Paint(0x9A5638), 0.1f, 0.2f).Lit(crack, Paint(0xFF8A1E))
            .And(new Surface(Sphere(p - new Vector3(0, 0.74f, 0), 0.13f), Paint(0xFFB02E), 1));
    }

    /// <summary>Three slabs of salt that lean on each other.</summary>
    private static Surface Crystals(Vector3 p)
    {
        // The turns lie 2.1 radians apart, about a third of a circle.
        return Slab(0.3f, 1.04f).And(Slab(2.4f, 0.80f)).And(Slab(4.5f, 0.62f));

        Surface Slab(float turn, float length)
        {
            // Turns around the upright axis first and moves outwards after that, so each slab
            // stands 0.24 from the middle in its own direction. The second turn then tilts it
            // inwards.
            var lean = Vector3.Transform(p, Matrix4x4.CreateRotationY(turn)) - new Vector3(0.24f, 0, 0);
            var q = Vector3.Transform(lean, Matrix4x4.CreateRotationZ(-0.20f));
            // A slanted plane through the axis at the slab's full length. It cuts one side of the
            // flat top into a point.
            var tip = Vector3.Dot(q - new Vector3(0, length, 0), Vector3.Normalize(new Vector3(0.7f, 1, 0.2f)));
            var core = q.Y > length - 0.24f;
            return new Surface(Both(Box(q, new Vector3(0.15f, length, 0.19f), 0.02f), tip, 0.02f), Paint(0xFF6FB4), 0.3f, 0.8f)
                .Lit(core, Paint(0xFFE4F2), 0.8f);
        }
    }

    /// <summary>A balloon on a rope, with a basket below.</summary>
    private static Surface Bubble(Vector3 p)
    {
        var q = p - new Vector3(0, 0.84f, 0);
        // Three whole waves around the balloon give six stripes and close without a seam.
        var stripe = MathF.Sin(MathF.Atan2(q.X, q.Z) * 3) > 0;
        // The rope runs from the ground through the basket to 0.6, inside the balloon, whose lower
        // end is at 0.46. Thus no gap can show.
        return new Surface(Ellipsoid(q, new Vector3(0.34f, 0.38f, 0.34f)), stripe ? Paint(0x14CFA8) : Paint(0xA4FFEC), 0.35f, 0.9f)
            .And(new Surface(Disc(p - new Vector3(0, 0.34f, 0), 0.16f, 0.07f, 0.03f), Lamp, 1))
            .And(new Surface(Capsule(p, default, new Vector3(0, 0.6f, 0), 0.035f, 0.035f), White, 0.1f));
    }

    /// <summary>A cup with glowing soup and a lid.</summary>
    private static Surface Pitcher(Vector3 p)
    {
        // The cup is solid. It only looks filled because the disc of soup rises past the cut at
        // 0.62.
        var cup = Both(Capsule(p, new Vector3(0, 0.14f, 0), new Vector3(0, 0.62f, 0), 0.20f, 0.36f), p.Y - 0.62f, 0.05f);
        var soup = new Surface(Disc(p - new Vector3(0, 0.60f, 0), 0.27f, 0.05f, 0.03f), Paint(0xFF3FC8), 1);
        // Moves the hinge to the back, away from the side of the door, and tilts the lid there.
        var lid = Vector3.Transform(p - new Vector3(0, 0.80f, 0.28f), Matrix4x4.CreateRotationX(-0.95f));
        return new Surface(cup, MathF.Abs(p.Y - 0.58f) < 0.06f ? Paint(0xE83BFF) : Paint(0x5A62FF), 0.25f, 0.6f)
            .And(soup)
            .And(new Surface(Ellipsoid(lid, new Vector3(0.30f, 0.06f, 0.34f)), Paint(0xE83BFF), 0.4f, 0.6f), 0.04f);
    }

    /// <summary>Two plates of scrap metal that are still hot at the seam.</summary>
    private static Surface Plates(Vector3 p)
    {
        // Mirror folds x, so one plate describes both. Tilted by 0.62, their middles meet at a
        // height of about 0.80, and the hot part begins just below at 0.72. The chimney uses the
        // unfolded point and therefore appears once.
        var q = Mirror(p) - new Vector3(0.30f, 0.38f, 0);
        var plate = Box(Vector3.Transform(q, Matrix4x4.CreateRotationZ(-0.62f)), new Vector3(0.055f, 0.54f, 0.40f), 0.02f);
        var hot = p.Y > 0.72f;
        return new Surface(plate, Steel, 0.05f, 0.6f).Lit(hot, Paint(0xFF5A22))
            .And(new Surface(Box(p - new Vector3(0, 0.20f, 0.04f), new Vector3(0.30f, 0.20f, 0.28f), 0.04f), Paint(0xFFB648), 1))
            .And(new Surface(Capsule(p, new Vector3(0.20f, 0.5f, 0.20f), new Vector3(0.20f, 1.10f, 0.20f), 0.07f, 0.07f), Paint(0xE0482A), 0.4f));
    }

    /// <summary>Some lights on stalks.</summary>
    private static Surface Sprouts(Vector3 p)
    {
        return Sprout(new Vector3(0, 0.86f, 0.05f), 0.26f).And(Sprout(new Vector3(0.36f, 0.52f, -0.12f), 0.19f))
            .And(Sprout(new Vector3(-0.34f, 0.62f, -0.08f), 0.20f)).And(Sprout(new Vector3(0.04f, 0.34f, -0.36f), 0.15f));

        // The plane cuts the ball just below its centre, which leaves a dome. The stalk starts at
        // half the distance from the middle, so it leans outwards: the light at x 0.36 grows from
        // x 0.18.
        Surface Sprout(Vector3 at, float radius) =>
            new Surface(Both(Sphere(p - at, radius), at.Y - 0.04f - p.Y, 0.04f), Paint(0x6BFF7E), 0.95f)
                .And(new Surface(Capsule(p, new Vector3(at.X * 0.5f, 0, at.Z * 0.5f), at, 0.05f, 0.04f), White, 0.3f));
    }

    /// <summary>
    /// A shell with a spiral stripe and a glowing body that peeks out at one side.
    /// </summary>
    private static Surface Snail(Vector3 p)
    {
        var at = new Vector2(p.X, p.Y - 0.44f);
        // Angle plus logarithm of the radius gives a spiral whose stripes widen outwards, each
        // about four times as far from the centre as the one before. The lower limit of 0.02 keeps
        // the logarithm finite at the centre.
        var rib = MathF.Cos(MathF.Atan2(at.Y, at.X) + MathF.Log(MathF.Max(at.Length(), 0.02f)) * 4.5f) > 0.35f;
        return new Surface(Ellipsoid(new Vector3(at, p.Z), new Vector3(0.46f, 0.46f, 0.27f)), rib ? Paint(0xF08A58) : Paint(0xFFE9C8), 0.12f, 0.7f)
            .And(new Surface(Ellipsoid(p - new Vector3(0.36f, 0.14f, -0.06f), new Vector3(0.22f, 0.22f, 0.24f)), Lamp, 1), 0.03f);
    }

    /// <summary>A nest of wax that hangs from a branch.</summary>
    private static Surface Nest(Vector3 p)
    {
        // The cosine moves the outline in and out by 0.02 and repeats every 0.185 of height, which
        // makes about four rings.
        var comb = Ellipsoid(p - new Vector3(-0.12f, 0.52f, 0), new Vector3(0.27f, 0.36f, 0.27f)) + 0.02f * MathF.Cos(p.Y * 34);
        // Only colours the front of the comb and cuts no hole.
        var door = Sphere(p - new Vector3(-0.12f, 0.44f, -0.27f), 0.11f);
        return new Surface(comb, Paint(0x5AA8FF), 0.25f, 0.5f).Lit(door < 0.03f, Lamp)
            .And(new Surface(Capsule(p, new Vector3(0.36f, 0, 0), new Vector3(0.30f, 0.90f, 0), 0.06f, 0.05f), Paint(0xE8F2FF), 0.1f))
            .And(new Surface(Capsule(p, new Vector3(0.30f, 0.90f, 0), new Vector3(-0.12f, 1.06f, 0), 0.05f, 0.04f), Paint(0xE8F2FF), 0.1f), 0.04f)
            .And(new Surface(Capsule(p, new Vector3(-0.12f, 0.8f, 0), new Vector3(-0.12f, 1.06f, 0), 0.03f, 0.03f), Paint(0xE8F2FF), 0.1f));
    }

    /// <summary>A glowing skin between two bent poles.</summary>
    private static Surface Sail(Vector3 p)
    {
        // Swaps y and z, so that the ring, which would lie flat, stands upright with its centre at
        // a height of 0.40.
        var at = new Vector3(p.X, p.Z, p.Y - 0.40f);
        var arch = Both(Torus(at, 0.46f, 0.06f), -p.Y - 0.1f, 0.02f);
        // The shift is 0.10 in the middle and about 0.05 at the rim, so the skin bulges to the
        // back like a sail in the wind.
        var skin = Both(Disc(at - new Vector3(0, 0.10f * MathF.Cos(2.4f * at.Length()), 0), 0.45f, 0.035f, 0.02f), -p.Y - 0.1f, 0.02f);
        return new Surface(arch, Paint(0x9A5CFF), 0.35f, 0.8f)
            .And(new Surface(skin, p.Y > 0.55f ? Paint(0x62F0FF) : Paint(0xB08CFF), 0.8f, 0.8f));
    }

    /// <summary>Two halves of a house, one for each species.</summary>
    private static Surface Couple(Vector3 p)
    {
        // The halves overlap between x -0.04 and 0.14, which makes them one house.
        return Half(new Vector3(-0.20f, 0, 0.04f), 0.34f, 0.78f, White).And(Half(new Vector3(0.24f, 0, -0.06f), 0.28f, 0.54f, Paint(0xFF6FA8)));

        Surface Half(Vector3 at, float wide, float high, Vector3 colour)
        {
            // Sits on the front of the wall and scales with the half. It is paint only, not an
            // opening.
            var door = Sphere(p - at - new Vector3(0, high * 0.3f, -wide), wide * 0.42f) < 0;
            return new Surface(Ellipsoid(p - at, new Vector3(wide, high, wide)), colour, 0.2f, 0.7f).Lit(door, Lamp);
        }
    }
}
