namespace Quenvell.UI;

/// <summary>A ring of four quarters, which are filled one after another.</summary>
public sealed class QuarterRing : Widget
{
    private const int Quarters = 4;
    private const float Gap = 0.02f;

    private static readonly Colour Track = Colour.Rgb(0x120D33).WithAlpha(0.8f);

    /// <summary>Filled share of the whole ring, from 0 to 1.</summary>
    public float Ratio { get; set; }

    public float Thickness { get; set; } = 7;

    public Gradient Filling { get; set; } = new(Palette.Azure, Palette.Cyan);

    /// <summary>Returns the filled share of one quarter, from 0 to 1.</summary>
    public static float QuarterFill(float ratio, int quarter) => Math.Clamp(ratio * Quarters - quarter, 0, 1);

    protected override void Draw(Painter paint)
    {
        const float length = 1f / Quarters - Gap;
        var radius = Area.Width / 2;
        for (var quarter = 0; quarter < Quarters; quarter++)
        {
            var start = (float)quarter / Quarters + Gap / 2;
            paint.Arc(Area.Centre, radius, Thickness, start, length, Track, Track);
            paint.Arc(Area.Centre, radius, Thickness, start, length * QuarterFill(Ratio, quarter), Filling.Top, Filling.Bottom);
        }
    }
}
