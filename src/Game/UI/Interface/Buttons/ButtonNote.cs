namespace Quenvell.UI;

/// <summary>A note that appears for a while next to a button that couldn't be used.</summary>
public abstract class ButtonNote : SceneComponent
{
    [Content] private readonly Widget _note = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _gameTime = null!;

    private NoteStand _stand = null!;
    private Widget? _button;
    private NoteSideEnum _side;
    private double _end;
    private int _windowsBelow;

    protected bool IsShown => _button is not null;

    protected abstract double SecondsToRead { get; }

    /// <summary>Whether the note is left out where it would cover a button.</summary>
    protected virtual bool IsOptional => false;

    /// <summary>Names of things in the world fade while the note covers them.</summary>
    protected override void Created()
    {
        _room.Add(_note, SignRank.Number);
        _stand = new NoteStand(_note, _windows, _hud, _room, _stage);
    }

    /// <summary>The note disappears if its button is gone or covered by a window.</summary>
    protected override void Updated()
    {
        if (_button is null) return;
        if (_gameTime.Elapsed >= _end || !_button.ActiveInTree || _windows.CountOpen() > _windowsBelow)
        {
            _button = null;
            _note.Active = false;
        }
        else if (_stand.IsInWay(_button))
        {
            Place(_button);
        }
    }

    /// <summary>Shows the note. Its text must already be set.</summary>
    protected void ShowBeside(Widget button, NoteSideEnum side = NoteSideEnum.Below)
    {
        (_button, _side) = (button, side);
        _end = _gameTime.Elapsed + SecondsToRead;
        _windowsBelow = _windows.CountOpen();
        _note.Active = true;
        _note.RebuildNow();
        Place(button);
    }

    protected void Hide() => _end = 0;

    private void Place(Widget button)
    {
        if (!_stand.MoveTo(button, _side) && IsOptional) _note.Active = false;
    }
}
