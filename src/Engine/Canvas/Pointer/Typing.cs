namespace Corvamere.Engine;

/// <summary>Passes typed text and keys to the chosen text field.</summary>
internal sealed class Typing(IHost? host)
{
    private bool _isControlDown;
    private bool _tookKey;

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

    /// <summary>Whether the player is typing, or has just finished with a key pressed in this tick.</summary>
    public bool TakesKeys => Focus is not null || _tookKey;

    public void BeginTick() => _tookKey = false;

    /// <summary>Called even while typing is disabled, so that the state of the Control key stays correct.</summary>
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
        // The field keeps its text, so the same Escape may also close the window.
        _tookKey |= key != Key.Escape;
        if (key is Key.V && _isControlDown) field.Type(host?.Clipboard ?? "");
        else if (key is Key.C && _isControlDown && host is not null) host.Clipboard = field.Text;
        else if (key == Key.Escape) Focus = null;
        else field.Press(key);
    }
}
