namespace Quenvell.UI;

/// <summary>Lets Enter, Space and the gamepad press its button too, and Escape where it leads back or out of the way.</summary>
public sealed class PressedByKeys : SceneComponent
{
    private IHost _host = null!;
    private CanvasPointer _pointer = null!;
    private WindowsModel _windows = null!;
    private bool _wasCovered;

    public bool IsBack { get; set; }

    /// <summary>Escape means the same as Enter.</summary>
    public bool TakesEscape { get; set; }

    public void Init(IHost host, CanvasPointer pointer, WindowsModel windows) => (_host, _pointer, _windows) = (host, pointer, windows);

    protected override void Updated()
    {
        // The key that closes a window does no more than that.
        if (!(IsBack && _wasCovered)) PressIfAsked((Button)Object);
        _wasCovered = _windows.CoversWorld;
    }

    private void PressIfAsked(Button button)
    {
        if (_pointer.TakesKeys || !button.IsInteractable) return;
        foreach (ref readonly var input in _host.Events)
        {
            if (input is not { Kind: InputEventKind.KeyDown, Again: false } || !Means(input.Key)) continue;
            button.Click();
            return;
        }
    }

    private bool Means(Key key) => key is Key.Escape or Key.PadEast ? IsBack || TakesEscape : !IsBack && key is Key.Enter or Key.Space or Key.PadSouth;
}
