namespace Quenvell.UI;

/// <summary>Lets labels of the world fade where they would slip behind the corners of the HUD or over the edge of the screen.</summary>
public sealed class HudShade(Stage stage)
{
    private const float Fading = 50;

    /// <summary>About half a label.</summary>
    private static readonly Vector2 Label = new(80, 20);

    /// <summary>What lies in a corner: 0 is left or top, 1 right or bottom.</summary>
    private static readonly (Vector2 Corner, Vector2 Size)[] Parts =
    [
        (new Vector2(0, 0), new Vector2(440, 240)), // The player's state and his goal.
        (new Vector2(1, 0), new Vector2(100, 410)), // The menu.
        (new Vector2(0, 1), new Vector2(200, 190)), // The stick.
        (new Vector2(1, 1), new Vector2(290, 110)), // The way between the layers.
    ];

    /// <summary>How much of a label at this place is to be seen, from 0 to 1.</summary>
    public float AlphaAt(Vector3 place)
    {
        if (stage.Main is not { } camera) return 1;
        var scale = Canvas.ScaleFor(camera.View.Screen);
        var (point, screen) = (camera.View.ToScreen(place) / scale, camera.View.Screen / scale);
        var alpha = Share(Vector2.Min(point, screen - point) - Label, isInBoth: true);
        foreach (var (corner, size) in Parts)
        {
            alpha = MathF.Min(alpha, Share(Vector2.Abs(point - corner * screen) - size - Label, isInBoth: false));
        }

        return alpha;
    }

    /// <param name="away">How far the label is from what would cut it.</param>
    /// <param name="isInBoth">It must be clear of that in both directions, else in one of them.</param>
    private static float Share(Vector2 away, bool isInBoth) => Math.Clamp((isInBoth ? MathF.Min(away.X, away.Y) : MathF.Max(away.X, away.Y)) / Fading, 0, 1);
}
