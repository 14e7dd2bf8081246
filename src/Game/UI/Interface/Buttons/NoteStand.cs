namespace Quenvell.UI;

/// <summary>Places a note next to a button, where it covers as little as possible. All areas are in pixels.</summary>
internal sealed class NoteStand(Widget note, WindowsModel windows, HudParts hud, SignRoom room, Stage stage)
{
    /// <summary>Distance from the button and from the edge of the screen, in units of the canvas.</summary>
    private const float Gap = 10;

    /// <summary>Distance from other texts.</summary>
    private const float Spare = 4;

    /// <summary>How far a note may move to avoid buttons and texts, in units of the canvas.</summary>
    private static readonly Vector2 Farthest = new(180, 60);

    private readonly List<Box> _taken = [];

    private float Scale => Canvas.ScaleFor(stage.Screen);

    private Box Screen => new(Vector2.Zero, stage.Screen);

    /// <summary>Moves the note to its button. Returns false if it has to cover another button there.</summary>
    public bool MoveTo(Widget button, NoteSideEnum side)
    {
        var (place, isFree) = Find(button, side);
        var aside = IsOverWorld(button) ? room.FindWay(place, SignRank.Number) : default;
        note.Offset = (place.Position + aside) / Scale;
        return isFree;
    }

    /// <summary>Whether the note covers something that has come there since, such as a gift or the signpost.</summary>
    public bool IsInWay(Widget button) => IsOverWorld(button) && room.IsTaken(note.ScreenBox, SignRank.Number);

    /// <summary>
    /// Tries the best places first: the usual side, a little aside from there if necessary, the button itself if it can't be used anyway, then the opposite
    /// side and the right. If the note would cover something everywhere, it may cover texts, but no other button.
    /// </summary>
    private (Box Place, bool IsFree) Find(Widget button, NoteSideEnum side)
    {
        var (box, screen, gap) = (button.ScreenBox, Screen, Gap * Scale);
        var size = note.Area.Size * Scale;
        var middle = Box.Around(box.Centre, size.X, size.Y);
        if (side == NoteSideEnum.Right) return (middle with { X = Math.Min(box.Right, screen.Right - size.X - 2 * gap) + gap }, true);

        var inScreen = middle with { X = Math.Clamp(middle.X, gap, Math.Max(gap, screen.Right - size.X - gap)) };
        var (above, below) = (inScreen with { Y = box.Y - size.Y - gap }, inScreen with { Y = box.Bottom + gap });
        var isAbove = (side == NoteSideEnum.Above && above.Y >= gap) || below.Bottom + gap > screen.Bottom;
        var (usual, opposite) = isAbove ? (above, below) : (below, above);
        if (FindBelowDrawer(box, usual) is { } outside) return (outside, true);

        var surroundings = button.GetInParents<Window>()?.Object ?? button.Canvas;
        if (FindBesideTexts(surroundings, usual) is { } near) return (near, true);
        if (!button.Interactable && size.X <= box.Width) return (middle, true);
        var (right, left) = (middle with { X = box.Right + gap }, middle with { X = box.X - size.X - gap });
        if ((FindBesideTexts(surroundings, opposite) ?? FindBesideTexts(surroundings, right)) is { } free) return (free, true);
        var area = screen.Inset((Gap - 1) * Scale);
        foreach (var place in (ReadOnlySpan<Box>)[usual, right, left, opposite])
            if (area.Contains(place) && !HidesButton(surroundings, place, besides: button)) return (place, true);

        return (usual, false);
    }

    /// <summary>In the open drawer there is no room between the buttons, so the note is below it. Null for other buttons, or if there is no room.</summary>
    private Box? FindBelowDrawer(in Box button, in Box usual)
    {
        if (hud.Drawer is not { ScreenBox: var drawer } || !drawer.Contains(button.Centre)) return null;
        var x = Math.Clamp(usual.X, drawer.X, Math.Max(drawer.X, drawer.Right - usual.Width));
        var place = usual with { X = x, Y = drawer.Bottom + Gap * Scale };
        return place.Bottom + Gap * Scale <= stage.Screen.Y ? place : null;
    }

    /// <summary>Returns the nearest place where the note covers neither a button nor a text. Null if there is none.</summary>
    private Box? FindBesideTexts(SceneObject? surroundings, in Box place)
    {
        if (surroundings is null || !WayAround.IsInside(Screen, place)) return null;
        var most = Farthest * Scale;
        _taken.Clear();
        AddContent(surroundings, Box.Around(place.Centre, place.Width + 2 * most.X, place.Height + 2 * most.Y));
        return WayAround.Find(_taken, Screen, place, last: default, most) is { } way ? place.Moved(way.X, way.Y) : null;
    }

    private void AddContent(SceneObject part, in Box near)
    {
        if (!part.Active) return;
        var box = part switch
        {
            Button button => button.ScreenBox,
            Label { Text.Length: > 0 } label => label.TextOnScreen,
            _ => default,
        };
        if (box.Width > 0 && box.Meets(near)) _taken.Add(box.Inset(-Spare));
        if (part is Button) return;
        foreach (var child in part.Children) AddContent(child, near);
    }

    /// <summary>Returns whether the note would cover a button in this part of the interface.</summary>
    private static bool HidesButton(SceneObject? part, in Box note, Widget besides)
    {
        if (part is null or { Active: false } || part == besides) return false;
        if (part is Button button) return button.ScreenBox.Meets(note);
        foreach (var child in part.Children) if (HidesButton(child, note, besides)) return true;
        return false;
    }

    /// <summary>Whether the note is about a place in the world or a part of the HUD.</summary>
    private bool IsOverWorld(Widget button) => button.Get<Pin>() is not null || IsOnHud(button);

    /// <summary>
    /// Returns whether the button is part of the HUD, where the note must not cover other things. Below the open drawer it may, or it would be too far away.
    /// </summary>
    private bool IsOnHud(Widget button)
    {
        var middle = button.ScreenBox.Centre;
        if (windows.CoversWorld || hud.Drawer?.ScreenBox.Contains(middle) is true) return false;
        foreach (var part in hud.Boxes) if (part.Contains(middle)) return true;
        return false;
    }
}
