/*
 * Draws a joystick from Direction alone and handles no input itself. The ring and its dashes stay
 * in place, while the knob moves with Direction and an arc marks the side it leans to.
 */
namespace Quenvell.UI;

/// <summary>A ring with a knob in it.</summary>
public sealed class JoystickView : Widget
{
    /// <summary>
    /// Share of the radius that the knob's middle travels: with a radius of 100 and a Direction of
    /// length 1 it ends 56 from the middle.
    /// </summary>
    private const float KnobWay = 0.56f;

    private static readonly Surface Ring = new()
    {
        Radius = 200, Border = 2, Edge = Palette.Edge.WithAlpha(0.55f),
        Fill = new Gradient(Colour.Rgb(0x1A1448), Colour.Rgb(0x2C2370)).WithAlpha(0.34f),
    };

    private static readonly Surface Knob = new()
    {
        Radius = 200, Border = 2.2f, Edge = Colour.White.WithAlpha(0.7f), Sheen = new Vector2(0.35f, 42), Shadow = new Vector3(6, 14, 0.55f),
        Fill = new Gradient(Colour.Rgb(0xA99BFF), Colour.Rgb(0x5136DC)).WithAlpha(0.96f),
    };

    private static readonly Surface Dent = new()
    {
        Radius = 200, Border = 1.2f, Edge = Colour.White.WithAlpha(0.25f), Fill = new Gradient(Colour.Rgb(0x5A3FE4), Colour.Rgb(0x8E78FF)),
    };

    /// <summary>Where the knob is, from the middle to 1 at the ring, with y up.</summary>
    public Vector2 Direction { get; set; }

    protected override void Draw(Painter paint)
    {
        var radius = Area.Width / 2;
        // Half the width serves for both axes, so the widget has to be square.
        var middle = new Vector2(radius);
        // Direction has y up, but drawing has y down.
        var way = Direction with { Y = -Direction.Y };
        paint.Surface(Area, Ring);
        paint.Dashes(middle, radius - 12, 3, 4, 0.1f, 0.125f, Palette.Muted.WithAlpha(0.6f));
        if (way != Vector2.Zero)
        {
            // The arc's length as a share of a full turn: 0.18 at full lean, 0.09 at half.
            var share = 0.18f * way.Length();
            // Atan2 with these arguments measures clockwise from the top. Leaning fully right
            // gives 0.25 of a turn, and taking off half the share centres the arc there, from 0.16
            // to 0.34.
            paint.Arc(middle, radius, 5, MathF.Atan2(way.X, -way.Y) / MathF.Tau - share / 2, share, Palette.Cyan, Palette.Cyan);
        }

        var knob = middle + way * radius * KnobWay;
        paint.Surface(Box.Around(knob, radius * 0.91f, radius * 0.91f), Knob);
        paint.Surface(Box.Around(knob, radius * 0.54f, radius * 0.54f), Dent);
    }
}
