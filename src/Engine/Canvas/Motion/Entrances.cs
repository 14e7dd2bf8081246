/*
 * Turns the seconds since a widget was shown into a scale, offset and opacity, which
 * RenderEntering applies; once the time is up, no guard matches and the default case gives the
 * resting state.
 */
namespace Corvamere.Engine;

/// <summary>Calculates what a widget looks like during its <see cref="Entrance"/>.</summary>
internal static class Entrances
{
    private const float WindowSeconds = 0.22f;
    private const float ItemSeconds = 0.18f;
    private const float BetweenItems = 0.03f;
    private const float BadgeSeconds = 0.3f;

    /// <summary>Returns the scale, the distance below the final place, and the opacity.</summary>
    public static (float Scale, float Below, float Alpha) At(Entrance entrance, float seconds, int place)
    {
        switch (entrance)
        {
            case Entrance.Window when seconds < WindowSeconds:
                var grown = Ease.BackOut.At(seconds / WindowSeconds);
                return (0.88f + 0.12f * grown, 12 * (1 - grown), Ease.QuadOut.At(seconds / WindowSeconds));
            // Each place waits 0.03 s longer, so place 2 moves from 0.06 to 0.24 s. Before its
            // start, the curve gets a negative input.
            case Entrance.Item when seconds < ItemSeconds + place * BetweenItems:
                var shown = Ease.CubicOut.At((seconds - place * BetweenItems) / ItemSeconds);
                return (1, 10 * (1 - shown), shown);
            case Entrance.Badge when seconds < BadgeSeconds:
                return (Ease.ElasticOut.At(seconds / BadgeSeconds), 0, 1);
            default:
                return (1, 0, 1);
        }
    }
}
