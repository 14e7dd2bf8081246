namespace Corvamere.Engine;

/// <summary>Gives what the player types to the field that he has chosen.</summary>
internal sealed class Typing(IHost? host)
{
    private bool _isControlDown;
    private bool _tookKey;

    /// <summary>The field that gets it.</summary>
    public TextField? Focus
    {
        get => field is { IsFocused: true } ? field : null;
        set
        {
            field?.IsFocused = false;
            field = value;
            value?.IsFocused = true;
        }
    }

    /// <summary>Somebody types, or has just ended it with a key of this tick.</summary>
    public bool TakesKeys => Focus is not null || _tookKey;

    public void BeginTick() => _tookKey = false;

    /// <summary>Also while nobody may type, for what is held down then.</summary>
    public void Note(in InputEvent input)
    {
        if (input.Key is Key.Control or Key.Command) _isControlDown = input.Kind == InputEventKind.KeyDown;
    }

    public void Take(in InputEvent input)
    {
        if (Focus is not { } field) return;
        if (input.Kind == InputEventKind.Text) field.Type(input.Character.ToString());
        else if (input.Kind == InputEventKind.KeyDown) Press(field, input.Key);
    }

    private void Press(TextField field, Key key)
    {
        // Where nothing was typed there is nothing to end, so Escape may close the window at once.
        var isLeaving = key is Key.Escape or Key.PadEast;
        _tookKey |= !isLeaving || field.Text.Length > 0;
        if (key is Key.V && _isControlDown) field.Type(host?.Clipboard ?? "");
        else if (key is Key.C && _isControlDown && host is not null) host.Clipboard = field.Text;
        else if (isLeaving) Focus = null;
        else field.Press(key);
    }
}
