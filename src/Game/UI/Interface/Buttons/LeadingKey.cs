namespace Quenvell.UI;

/// <summary>
/// Lets Q and the upper button of the gamepad press its button, as the mouse would. So the usual keys never take the player away from what is beside them.
/// </summary>
public sealed class LeadingKey : WidgetComponent<Button>
{
    [Content] private readonly Widget _keyCap = null!;

    private IHost _host = null!;
    private CanvasPointer _pointer = null!;
    private KeyPointer _keys = null!;
    private MainButton _main = null!;

    public void Init(IHost host, CanvasPointer pointer, KeyPointer keys, MainButton main) => (_host, _pointer, _keys, _main) = (host, pointer, keys, main);

    /// <summary>While the button has the sign of the space bar, there is no room for another one.</summary>
    protected override void Updated()
    {
        _keyCap.Active = _main.UsesKeyboard && _main.Pressed != Widget && Widget.IsInteractable;
        if (!_pointer.TakesKeys && _host.FindKey(static key => key is Key.Q or Key.PadNorth) is { } key) _keys.TryPress(Widget, key);
    }
}
