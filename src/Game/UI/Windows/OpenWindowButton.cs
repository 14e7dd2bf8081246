namespace Quenvell.UI;

/// <summary>Makes its button open a window.</summary>
public sealed class OpenWindowButton : SceneComponent
{
    private SignalBus _signalBus = null!;

    public WindowTypeEnum WindowType { get; set; }

    /// <summary>Answers a press in place of the window, if it can.</summary>
    public Func<bool>? Shortcut { get; set; }

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created() => ((Button)Object).Clicked += () =>
    {
        if (Shortcut?.Invoke() is not true) _signalBus.Fire(new WindowSignal { WindowType = WindowType, State = true });
    };
}
