namespace Quenvell.UI;

/// <summary>Shows or hides the whole HUD, and lets its buttons be pressed or not. Each button keeps its own state meanwhile.</summary>
public sealed class InGameUIController : SceneComponent
{
    private PlayerHolds _holds = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlayerHolds holds, SignalBus signalBus) => (_holds, _signalBus) = (holds, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<InGameUIInteractableSignal>(OnInteractable, Object.Lifetime);
        _signalBus.Subscribe<ToggleInGameUISignal>(OnToggle, Object.Lifetime);
    }

    private void OnInteractable(InGameUIInteractableSignal signal) =>
        ((Widget)Object).Interactable = signal.IsEnabled && !_holds.IsHeld(PlayerHoldEnum.Buttons);

    private void OnToggle(ToggleInGameUISignal signal)
    {
        if (Object.Parent!.Active) Object.Active = signal.IsEnabled;
    }
}
