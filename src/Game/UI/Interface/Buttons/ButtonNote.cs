namespace Quenvell.UI;

/// <summary>A note that stands for a while beside a button that was pressed in vain.</summary>
public abstract class ButtonNote : SceneComponent
{
    private const float Gap = 10;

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

    /// <summary>Where it has room there.</summary>
    protected bool StandsAbove { get; set; }

    public void Init(WindowsModel windows, HudParts hud, SignRoom room, Stage stage, GameTime time) =>
        (_windows, _hud, _room, _stage, _gameTime) = (windows, hud, room, stage, time);

    /// <summary>Its button may be gone with a window, or below one. What comes onto the HUD meanwhile, such as a gift, pushes it aside.</summary>
    protected override void Updated()
    {
        if (_button is null) return;
        if (_gameTime.Elapsed >= _end || !_button.ActiveInTree || _windows.CountOpen() > _windowsBelow) (_button, _note.Active) = (null, false);
        else if (IsOnHud(_button.ScreenBox) && _room.IsTaken(_note.ScreenBox, SignRank.Number)) PlaceBeside(_button, isInWorld: false);
    }

    /// <summary>Once all is written in it.</summary>
    protected void ShowBeside(Widget button)
    {
        (_button, _end, _windowsBelow) = (button, _gameTime.Elapsed + SecondsToRead, _windows.CountOpen());
        _note.Active = true;
        _note.RebuildNow();
        PlaceBeside(button, button.Get<Pin>() is not null);
    }

    protected void Hide() => _end = 0;

    /// <summary>In the world and on the HUD it hides nothing.</summary>
    private void PlaceBeside(Widget button, bool isInWorld)
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        _note.Offset = FindPlace(button, scale);
        if (isInWorld || IsOnHud(button.ScreenBox))
            _note.Offset += _room.FindWay(new Box(_note.Offset * scale, _note.Area.Size * scale), SignRank.Number) / scale;
    }

    /// <summary>Below it, since prices mostly stand above, or above if there is no room. Next to it if it would hide another button of the list.</summary>
    private Vector2 FindPlace(Widget button, float scale)
    {
        var (box, screen, size) = (button.ScreenBox, _stage.Screen / scale, _note.Area.Size);
        var (above, below, middle) = (box.Y / scale - size.Y - Gap, box.Bottom / scale + Gap, box.Centre / scale - size / 2);
        var isAbove = (StandsAbove && above >= Gap) || below + size.Y + Gap > screen.Y;
        var usual = new Vector2(Math.Clamp(middle.X, Gap, Math.Max(Gap, screen.X - size.X - Gap)), isAbove ? above : below);
        foreach (var place in (ReadOnlySpan<Vector2>)[usual, new(box.Right / scale + Gap, middle.Y), new(box.X / scale - size.X - Gap, middle.Y)])
            if (place.X >= Gap && place.X + size.X + Gap <= screen.X && !HidesNeighbour(button, new Box(place * scale, size * scale))) return place;

        return usual;
    }

    private static bool HidesNeighbour(Widget button, in Box note)
    {
        foreach (var other in button.Parent?.Children ?? [])
            if (other != button && other is Button { ActiveInTree: true } neighbour && neighbour.ScreenBox.Meets(note)) return true;

        return false;
    }

    /// <summary>The note must not hide what else stands there.</summary>
    private bool IsOnHud(in Box button)
    {
        if (_windows.CoversWorld) return false;
        foreach (var part in _hud.Boxes) if (part.Contains(button.Centre)) return true;
        return false;
    }
}
