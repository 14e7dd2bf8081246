namespace Quenvell.UI;

/// <summary>Fades labels in the world when they would be hidden by the HUD or reach beyond the screen.</summary>
public sealed class HudShade(Stage stage, HudParts hud)
{
    private const float Fading = 12;

    /// <summary>Size of the part of a thing that must be visible, so that a label can describe it.</summary>
    private const float Core = 40;

    /// <summary>Half the size of an average label.</summary>
    private static readonly Vector2 HalfLabel = new(80, 20);

    /// <summary>Returns the opacity of a label at this place, from 0 to 1.</summary>
    public float AlphaAt(Vector3 place) => AlphaAt(place, HalfLabel);

    /// <summary>Returns the opacity of an object with this middle and half size, from 0 to 1.</summary>
    public float AlphaAt(Vector3 place, Vector2 half)
    {
        if (stage.Main is not { } camera) return 1;
        var scale = Canvas.ScaleFor(camera.View.Screen);
        var point = camera.View.ToScreen(place) / scale;
        var screen = camera.View.Screen / scale;
        var inside = Vector2.Min(point, screen - point) - half;
        var alpha = MathF.Min(Share(MathF.Min(inside.X, inside.Y)), Beside(HudParts.StickOn(camera.View.Screen)));
        foreach (var part in hud.Boxes) alpha = MathF.Min(alpha, Beside(part));
        return alpha;

        float Beside(in Box part)
        {
            var away = Vector2.Abs(point - part.Centre / scale) - part.Size / (2 * scale) - half;
            return Share(MathF.Max(away.X, away.Y));
        }
    }

    /// <summary>Returns whether a thing is on the screen and not hidden by the HUD.</summary>
    public bool Shows(Vector3 thing)
    {
        if (stage.Main is not { View: var view }) return true;
        if (!view.Sees(thing, 0)) return false;
        var core = Core * Canvas.ScaleFor(view.Screen);
        var seen = Box.Around(view.ToScreen(thing), core, core);
        return !hud.IsAnyOver(seen);
    }

    /// <summary>Returns whether any part of the label is hidden by the HUD or beyond the screen. Such a label should disappear completely.</summary>
    public bool Covers(in Box label)
    {
        var screen = stage.Screen;
        if (label.Meets(HudParts.StickOn(screen)) || hud.IsAnyOver(label)) return true;
        return screen.Y > 0 && !new Box(Vector2.Zero, screen).Contains(label);
    }

    private static float Share(float away) => Math.Clamp(away / Fading, 0, 1);
}
