/*
 * Builds a mesh for one letter out of three slabs that follow the same strokes. Letters lists the
 * centre lines, each Stroke answers how far a point in the plane is from its line, and Slab gives
 * the nearest stroke width, depth and round edges. A new letter needs only an entry in the table,
 * as long as its lines stay between about 0.11 and 0.89 in height, and up to 0.89 in width.
 */
using System.Numerics;
using Corvamere.Engine;
using static Corvamere.Bake.Paints;
using static Corvamere.Bake.Shapes;

namespace Corvamere.Bake;

/// <summary>The letters of the game's name, which look like the pilot's suit with a seam of light. Each stands on the ground, is 1 high and faces -z.</summary>
internal static class Lettering
{
    /// <summary>
    /// Half the width of a stroke. With lines at 0.11 and 0.89, letters reach from about 0 to 1.
    /// </summary>
    private const float Half = 0.118f;
    private const float Scale = 10;
    private const int Cells = 60;

    private static readonly Vector3 Lavender = Paint(0xC3A4FF);

    /// <summary>The centre line of each stroke.</summary>
    private static readonly Dictionary<char, Stroke[]> Letters = new()
    {
        ['O'] = [new Bow(0.5f, 0.5f, 0.39f, -180, 180)],
        ['S'] =
        [
            new Line(0.54f, 0.89f, 0.32f, 0.89f), new Bow(0.32f, 0.695f, 0.195f, 90, 270), new Line(0.32f, 0.5f, 0.37f, 0.5f),
            new Bow(0.37f, 0.305f, 0.195f, -90, 90), new Line(0.37f, 0.11f, 0.13f, 0.11f),
        ],
        ['T'] = [new Line(0.11f, 0.89f, 0.67f, 0.89f), new Line(0.39f, 0.89f, 0.39f, 0.11f)],
        ['R'] =
        [
            new Line(0.11f, 0.11f, 0.11f, 0.89f), new Line(0.11f, 0.89f, 0.36f, 0.89f), new Bow(0.36f, 0.67f, 0.22f, -90, 90),
            new Line(0.36f, 0.45f, 0.11f, 0.45f), new Line(0.34f, 0.45f, 0.56f, 0.11f),
        ],
        ['A'] = [new Line(0.11f, 0.11f, 0.46f, 0.89f), new Line(0.46f, 0.89f, 0.81f, 0.11f)],
        ['V'] = [new Line(0.11f, 0.89f, 0.46f, 0.11f), new Line(0.46f, 0.11f, 0.81f, 0.89f)],
        ['N'] = [new Line(0.11f, 0.11f, 0.11f, 0.89f), new Line(0.11f, 0.89f, 0.63f, 0.11f), new Line(0.63f, 0.11f, 0.63f, 0.89f)],
        ['E'] =
        [
            new Line(0.11f, 0.11f, 0.11f, 0.89f), new Line(0.11f, 0.89f, 0.52f, 0.89f), new Line(0.11f, 0.5f, 0.46f, 0.5f),
            new Line(0.11f, 0.11f, 0.52f, 0.11f),
        ],
    };

    public static IEnumerable<char> All => Letters.Keys;

    /// <summary>
    /// Only the capitals in Letters work; others throw.
    /// </summary>
    public static Mesh Make(char letter)
    {
        var strokes = Letters[letter];
        // From front to back, each slab is wider than the last and starts 0.02 before that one
        // ends. So no gap opens, and the cyan one shows as a thin rim of light between the other
        // two.
        return Meshes.Join(
            Slab(-0.13f, 0.02f, 0, 0.075f, p => Vector3.Lerp(Lavender, White, Math.Clamp(p.Y * 1.5f, 0, 1)), 0.34f, 0.6f),
            Slab(0, 0.05f, 0.022f, 0.02f, static _ => Cyan, 0.75f, 0.3f),
            Slab(0.03f, 0.24f, 0.045f, 0.05f, static _ => Violet, 0, 0.6f));

        Mesh Slab(float front, float back, float wider, float edge, Func<Vector3, Vector3> paint, float glow, float gloss)
        {
            // The bounds grow with the slab, or the wider ones would be cut off.
            var reach = wider + 0.03f;
            return SolidMesher.Make(
                Solid, new Vector3(-reach, -reach, front - 0.03f), new Vector3(0.94f + Half + reach, 1 + reach, back + 0.03f), Cells, Scale);

            Surface Solid(Vector3 p)
            {
                // Joins the strokes by taking the nearest, then measures to an outline that is
                // smaller by the edge.
                var flat = strokes.Min(stroke => stroke.Distance(new Vector2(p.X, p.Y))) - Half - wider + edge;
                var deep = MathF.Abs(p.Z - (front + back) / 2) - (back - front) / 2 + edge;
                // The distance to the shrunken slab, less the edge, which rounds the corners. On
                // the side wall flat equals edge and deep is negative, so the result is edge -
                // edge = 0 and the wall keeps its place.
                var distance = new Vector2(MathF.Max(flat, 0), MathF.Max(deep, 0)).Length() + MathF.Min(MathF.Max(flat, deep), 0) - edge;
                return new Surface(distance, paint(p), glow, gloss);
            }
        }
    }

    private abstract record Stroke
    {
        public abstract float Distance(Vector2 p);
    }

    private sealed record Line(float FromX, float FromY, float ToX, float ToY) : Stroke
    {
        /// <summary>
        /// With both radii 0, the capsule is the bare segment.
        /// </summary>
        public override float Distance(Vector2 p) => Capsule(new Vector3(p, 0), new Vector3(FromX, FromY, 0), new Vector3(ToX, ToY, 0), 0, 0);
    }

    /// <summary>A part of a circle between two angles, in degrees and counterclockwise.</summary>
    private sealed record Bow(float X, float Y, float Radius, float From, float To) : Stroke
    {
        public override float Distance(Vector2 p)
        {
            var way = p - new Vector2(X, Y);
            var turn = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
            // Atan2 ends at 180, but a bow may go further. For the bow from 90 to 270, a point at
            // -100 becomes 260 and counts as inside.
            if (turn < From) turn += 360;
            // Beside the arc the circle is nearest, elsewhere one of its two ends.
            return turn <= To ? MathF.Abs(way.Length() - Radius) : MathF.Min(ToEnd(From), ToEnd(To));

            float ToEnd(float angle)
            {
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                return (way - new Vector2(cos, sin) * Radius).Length();
            }
        }
    }
}
