/*
 * Draws a row of bars coloured from 0 to 1 by TableColours.OfLife.
 */
namespace Quenvell.Game;

/// <summary>Legend for the colours of isotopes, from short-lived to stable.</summary>
public sealed class LifeScale : Widget
{
    private const int Steps = 10;
    private const float Gap = 3;

    protected override void Draw(Painter paint)
    {
        // The last bar has no gap after it: a width of 297 gives steps of 30 and bars of 27,
        // ending at 297.
        var width = (Area.Width + Gap) / Steps;
        for (var i = 0; i < Steps; i++)
        {
            var step = new Box(new Vector2(i * width, 0), new Vector2(width - Gap, Area.Height));
            paint.Surface(step, new Surface { Radius = 4, Fill = TableColours.OfLife(i / (Steps - 1f)) });
        }
    }
}
