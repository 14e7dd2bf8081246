/*
 * Maps the name of each sign to a function that takes a point and answers with a distance, below
 * zero inside the sign. The functions are closures over the helpers from Shapes, so nothing is
 * drawn here: a caller looks up a name in All and asks for point after point. Coordinates stay
 * roughly within -1 to 1, and y grows downwards, as the tip of "down" at y 0.3 shows.
 */
using System.Numerics;
using static Corvamere.Tools.Shapes;

namespace Corvamere.Tools;

/// <summary>The signs of the interface: one weight, round ends, no more than three parts.</summary>
internal static partial class Signs
{
    private const float Bold = 0.15f;

    /// <summary>
    /// Built once, when the class is first used. ToDictionary throws on a name that both lists
    /// contain, which would make the whole class unusable, so names must differ across them. A name
    /// repeated inside Commands replaces the earlier one silently.
    /// </summary>
    public static readonly Dictionary<string, Func<Vector2, float>> All = Commands().Concat(Things()).ToDictionary();

    /// <summary>
    /// Folds the point, not the shape, so the shape has to describe one side only.
    /// </summary>
    private static Func<Vector2, float> Mirrored(Func<Vector2, float> shape) => p => shape(Mirror(p));

    /// <summary>
    /// Turns the point before the shape sees it, so the sign itself appears turned the opposite
    /// way.
    /// </summary>
    private static Func<Vector2, float> Turned(float angle, Func<Vector2, float> shape) => p => shape(Turn(p, angle));

    /// <summary>
    /// MathF.Max keeps what two shapes share and MathF.Min what either covers. In "refresh" the
    /// ring survives where x + y &lt; 0.1 or y &gt; 0, which opens a gap at the upper right for the
    /// arrow head. In "question" it survives where y &lt; -0.34 or x &gt; 0, so the lower left
    /// quarter goes.
    /// </summary>
    private static Dictionary<string, Func<Vector2, float>> Commands() => new()
    {
        ["x"] = p => Join(Line(p, -0.55f, -0.55f, 0.55f, 0.55f, Bold), Line(p, -0.55f, 0.55f, 0.55f, -0.55f, Bold)),
        ["plus"] = p => Join(Line(p, -0.6f, 0, 0.6f, 0, Bold), Line(p, 0, -0.6f, 0, 0.6f, Bold)),
        ["minus"] = p => Line(p, -0.6f, 0, 0.6f, 0, Bold),
        ["check"] = p => Path(p, Bold, -0.62f, 0.05f, -0.18f, 0.5f, 0.64f, -0.45f),
        ["arrow"] = p => Join(Line(p, -0.7f, 0, 0.6f, 0, 0.12f), Path(p, 0.12f, 0.2f, -0.42f, 0.62f, 0, 0.2f, 0.42f)),
        ["up"] = p => Join(Path(p, Bold, -0.55f, 0, 0, -0.55f, 0.55f, 0), Path(p, Bold, -0.55f, 0.6f, 0, 0.05f, 0.55f, 0.6f)),
        ["left"] = p => Path(p, Bold, 0.3f, -0.6f, -0.3f, 0, 0.3f, 0.6f),
        ["right"] = p => Path(p, Bold, -0.3f, -0.6f, 0.3f, 0, -0.3f, 0.6f),
        ["down"] = p => Path(p, Bold, -0.6f, -0.3f, 0, 0.3f, 0.6f, -0.3f),
        ["triangle"] = p => Polygon(p, 0.1f, -0.72f, -0.36f, 0.72f, -0.36f, 0, 0.46f),
        ["play"] = p => Polygon(p, 0.12f, -0.4f, -0.6f, 0.62f, 0, -0.4f, 0.6f),
        ["forward"] = p => Join(Polygon(p, 0.1f, -0.7f, -0.48f, 0, 0, -0.7f, 0.48f), Polygon(p, 0.1f, 0.06f, -0.48f, 0.74f, 0, 0.06f, 0.48f)),
        ["pause"] = p => Rectangle(Mirror(p), 0.34f, 0, 0.17f, 0.62f, 0.08f),
        ["refresh"] = p => Join(
            MathF.Max(Ring(p, 0, 0, 0.58f, 0.1f), MathF.Min(p.X + p.Y - 0.1f, -p.Y)),
            Polygon(p, 0.06f, 0.3f, 0.02f, 0.86f, 0.02f, 0.58f, 0.42f)),
        ["target"] = p => Join(Ring(p, 0, 0, 0.62f), Ball(p, 0, 0, 0.2f), Line(Fold(p, 4), 0.56f, 0, 0.86f, 0, 0.08f)),
        ["info"] = p => Join(Ring(p, 0, 0, 0.72f), Ball(p, 0, -0.32f, 0.12f), Line(p, 0, 0, 0, 0.34f)),
        ["question"] = p => Join(
            MathF.Max(Ring(p, 0, -0.34f, 0.36f, 0.12f), MathF.Min(p.Y + 0.34f, -p.X)),
            Path(p, 0.12f, 0, 0.02f, 0, 0.26f), Ball(p, -0.36f, -0.34f, 0.12f), Ball(p, 0, 0.66f, 0.14f)),
        ["warning"] = p => Cut(Polygon(p, 0.14f, 0, -0.62f, 0.7f, 0.56f, -0.7f, 0.56f), Join(Line(p, 0, -0.2f, 0, 0.16f, 0.09f), Ball(p, 0, 0.42f, 0.1f))),
        ["search"] = p => Join(Ring(p, -0.14f, -0.14f, 0.48f, 0.11f), Line(p, 0.26f, 0.26f, 0.66f, 0.66f, 0.13f)),
        ["copy"] = p => Join(Frame(p, 0.16f, 0.16f, 0.54f, 0.58f, 0.14f), Path(p, Stroke, -0.62f, 0.3f, -0.62f, -0.62f, 0.22f, -0.62f)),
        ["pencil"] = Turned(MathF.PI / 4, q => Join(Rectangle(q, 0, -0.12f, 0.19f, 0.5f, 0.05f), Polygon(q, 0.04f, -0.15f, 0.48f, 0.15f, 0.48f, 0, 0.76f), Rectangle(q, 0, -0.78f, 0.19f, 0.09f, 0.05f))),
        ["exit"] = p => Join(Path(p, Stroke, -0.02f, -0.66f, -0.62f, -0.66f, -0.62f, 0.66f, -0.02f, 0.66f), Line(p, -0.16f, 0, 0.66f, 0), Path(p, Stroke, 0.36f, -0.32f, 0.68f, 0, 0.36f, 0.32f)),
        ["nav"] = p => Polygon(p, 0.08f, 0, -0.74f, 0.58f, 0.62f, 0, 0.32f, -0.58f, 0.62f),
    };
}
