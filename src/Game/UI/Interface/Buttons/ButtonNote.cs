namespace Quenvell.UI;

/// <summary>A note that appears for a while next to a button that couldn't be used.</summary>
public abstract class ButtonNote : SceneComponent
{
    private const float Gap = 10;

    /// <summary>How far a note may move to avoid buttons and texts.</summary>
    private static readonly Vector2 Farthest = new(180, 60);

    /// <summary>Distance from other texts, in pixels.</summary>
    private const float Spare = 4;

    private readonly List<Box> _taken = [];

    [Content] private readonly Widget _note = null!;

    private WindowsModel _windows = null!;
    private HudParts _hud = null!;
    private SignRoom _room = null!;
    private Stage _stage = null!;
    private GameTime _gameTime = null!;
    private Widget? _button;
    private double _end;
    private int _windowsBelow;

    protected bool IsShown => _button is not null;

    protected abstract double SecondsToRead { get; }

    /// <summary>Whether the note stands above the button if there is room.</summary>
    protected bool StandsAbove { get; set; }

    /// <summary>Whether the note stands on the right, even if it must cover something there.</summary>
    protected bool StandsBeside { get; set; }

    /// <summary>Whether the note is left out where it would cover a button.</summary>
    protected virtual bool IsOptional => false;

    public void Init(WindowsModel windows, HudParts hud, SignRoom room, Stage stage, GameTime time)
    {
        (_windows, _hud, _room, _stage) = (windows, hud, room, stage);
        _gameTime = time;
    }

    /// <summary>Names of things in the world fade while the note covers them.</summary>
    protected override void Created() => _room.Add(_note, SignRank.Number);

    /// <summary>
    /// The note disappears if its button is gone or covered by a window. If something new appears on the HUD, such as a gift, the note moves aside.
    /// </summary>
    protected override void Updated()
    {
        if (_button is null) return;
        if (_gameTime.Elapsed >= _end || !_button.ActiveInTree || _windows.CountOpen() > _windowsBelow)
        {
            _button = null;
            _note.Active = false;
        }
        else if (IsOnHud(_button.ScreenBox) && _room.IsTaken(_note.ScreenBox, SignRank.Number))
        {
            PlaceBeside(_button, isInWorld: false);
        }
    }

    /// <summary>Shows the note. Its text must already be set.</summary>
    protected void ShowBeside(Widget button)
    {
        _button = button;
        _end = _gameTime.Elapsed + SecondsToRead;
        _windowsBelow = _windows.CountOpen();
        _note.Active = true;
        _note.RebuildNow();
        PlaceBeside(button, button.Get<Pin>() is not null);
    }

    protected void Hide() => _end = 0;

    /// <summary>In the world and on the HUD, the note must not cover anything.</summary>
    private void PlaceBeside(Widget button, bool isInWorld)
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        var (place, isFree) = FindPlace(button, scale);
        if (IsOptional && !isFree) _note.Active = false;
        _note.Offset = place;
        if (isInWorld || IsOnHud(button.ScreenBox))
            _note.Offset += _room.FindWay(new Box(_note.Offset * scale, _note.Area.Size * scale), SignRank.Number) / scale;
    }

    /// <summary>
    /// Returns the place for the note. Prices are usually above buttons, so the note is below, or above if there is no room. If it would cover something
    /// there, it moves aside a little, lies on the button itself if that can't be used anyway, or goes to the opposite side. If it would still cover another
    /// button, it is placed wherever it only covers texts. In the drawer there is no room between the buttons, so the note is below the drawer.
    /// </summary>
    private (Vector2 Place, bool IsFree) FindPlace(Widget button, float scale)
    {
        var box = button.ScreenBox;
        var screen = _stage.Screen / scale;
        var size = _note.Area.Size;
        var above = box.Y / scale - size.Y - Gap;
        var below = box.Bottom / scale + Gap;
        var middle = box.Centre / scale - size / 2;
        if (StandsBeside) return (new Vector2(Math.Min(box.Right / scale, screen.X - size.X - 2 * Gap) + Gap, middle.Y), true);
        var isAbove = (StandsAbove && above >= Gap) || below + size.Y + Gap > screen.Y;
        var usual = new Vector2(Math.Clamp(middle.X, Gap, Math.Max(Gap, screen.X - size.X - Gap)), isAbove ? above : below);
        if (_hud.Drawer is { ScreenBox: var drawer } && drawer.Contains(box.Centre) && drawer.Bottom / scale + size.Y + 2 * Gap <= screen.Y)
        {
            var (left, right) = (drawer.X / scale, drawer.Right / scale - size.X);
            return (new Vector2(Math.Clamp(usual.X, left, Math.Max(left, right)), drawer.Bottom / scale + Gap), true);
        }

        var surroundings = button.GetInParents<Window>()?.Object ?? button.Canvas;
        var opposite = usual with { Y = isAbove ? below : above };
        if (FindBesideTexts(surroundings, new Box(usual * scale, size * scale), scale) is { } way) return (usual + way / scale, true);
        if (!button.Interactable && size.X <= box.Width / scale) return (middle, true);
        if (FindBesideTexts(surroundings, new Box(opposite * scale, size * scale), scale) is { } back) return (opposite + back / scale, true);
        foreach (var place in (ReadOnlySpan<Vector2>)[usual, new(box.Right / scale + Gap, middle.Y), new(box.X / scale - size.X - Gap, middle.Y), opposite])
        {
            var isInside = new Box(Vector2.Zero, screen).Inset(Gap - 1).Contains(new Box(place, size));
            if (isInside && !HidesButton(surroundings, new Box(place * scale, size * scale), besides: button)) return (place, true);
        }

        return (usual, false);
    }

    /// <summary>Returns the way from this place to the nearest one where the note covers neither a button nor a text. Null if there is none.</summary>
    private Vector2? FindBesideTexts(SceneObject? surroundings, in Box note, float scale)
    {
        var screen = new Box(Vector2.Zero, _stage.Screen);
        if (surroundings is null || !WayAround.IsInside(screen, note)) return null;
        _taken.Clear();
        AddContent(surroundings, Box.Around(note.Centre, note.Width + 2 * Farthest.X * scale, note.Height + 2 * Farthest.Y * scale));
        return WayAround.Find(_taken, screen, note, last: default, Farthest * scale);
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

    /// <summary>
    /// Returns whether the button is part of the HUD, where the note must not cover other things. Below the open drawer it may, or it would be too far away.
    /// </summary>
    private bool IsOnHud(in Box button)
    {
        if (_windows.CoversWorld || _hud.Drawer?.ScreenBox.Contains(button.Centre) is true) return false;
        foreach (var part in _hud.Boxes) if (part.Contains(button.Centre)) return true;
        return false;
    }
}
