namespace Quenvell.UI;

/// <summary>
/// Lets Q and the upper button of the gamepad press its button, as the mouse would. So the usual keys never take the player away from what is beside them.
/// </summary>
public sealed class LeadingKey : WidgetComponent<Button>
{
    [Content] private readonly Widget _keyCap = null!;

    [Service] private readonly IHost _host = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly KeyPointer _keys = null!;
    [Service] private readonly MainButton _main = null!;
    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Whether the button only names another one, which the player presses themselves. The sign of the key would promise more.</summary>
    public bool OnlyTells { get; set; }

    /// <summary>While the button has the sign of the space bar, there is no room for another one.</summary>
    protected override void Updated()
    {
        _keyCap.Active = !OnlyTells && _main.UsesKeyboard && _main.Pressed != Widget && Widget.IsInteractable;
        if (_pointer.TakesKeys || _host.FindKey(static key => key is Key.Q or Key.PadNorth) is not { } key) return;
        if (_hud.Drawer is not null) LeaveMenu();
        _keys.TryPress(Widget, key);
    }

    /// <summary>While the menu is open, the keys only press its own buttons.</summary>
    private void LeaveMenu()
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _keys.Leave();
        _keys.Within = null;
    }
}
