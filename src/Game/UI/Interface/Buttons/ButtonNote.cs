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
        else if (IsOnHud(_button.ScreenBox) && _room.IsTaken(_note.ScreenBox, SignRank.Number)) PlaceBeside(_button.ScreenBox, isInWorld: false);
    }

    /// <summary>Once all is written in it.</summary>
    protected void ShowBeside(Widget button)
    {
        (_button, _end, _windowsBelow) = (button, _gameTime.Elapsed + SecondsToRead, _windows.CountOpen());
        _note.Active = true;
        _note.RebuildNow();
        PlaceBeside(button.ScreenBox, button.Get<Pin>() is not null);
    }

    protected void Hide() => _end = 0;

    /// <summary>Below it, since prices mostly stand above, or there where it has no room below. In the world and on the HUD it hides nothing.</summary>
    private void PlaceBeside(Box button, bool isInWorld)
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        var (screen, above, below) = (_stage.Screen / scale, button.Y / scale - _note.Area.Height - Gap, button.Bottom / scale + Gap);
        var left = Math.Clamp(button.Centre.X / scale - _note.Area.Width / 2, Gap, Math.Max(Gap, screen.X - _note.Area.Width - Gap));
        var isAbove = (StandsAbove && above >= Gap) || below + _note.Area.Height + Gap > screen.Y;
        _note.Offset = new Vector2(left, isAbove ? above : below);
        if (isInWorld || IsOnHud(button)) _note.Offset += _room.FindWay(new Box(_note.Offset * scale, _note.Area.Size * scale), SignRank.Number) / scale;
    }

    /// <summary>The note must not hide what else stands there.</summary>
    private bool IsOnHud(in Box button)
    {
        if (_windows.CoversWorld) return false;
        foreach (var part in _hud.Boxes) if (part.Contains(button.Centre)) return true;
        return false;
    }
}
