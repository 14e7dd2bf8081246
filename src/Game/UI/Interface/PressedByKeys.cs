namespace Quenvell.UI;

/// <summary>Lets Enter and Space press its button too.</summary>
public sealed class PressedByKeys : SceneComponent
{
    private IHost _host = null!;
    private CanvasPointer _pointer = null!;

    public void Init(IHost host, CanvasPointer pointer) => (_host, _pointer) = (host, pointer);

    protected override void Updated()
    {
        var button = (Button)Object;
        if (_pointer.TakesKeys || !button.IsInteractable) return;
        foreach (ref readonly var input in _host.Events)
        {
            if (input is not { Kind: InputEventKind.KeyDown, Again: false, Key: Key.Enter or Key.Space }) continue;
            button.Click();
            return;
        }
    }
}
