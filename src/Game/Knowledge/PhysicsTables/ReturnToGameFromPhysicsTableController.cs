namespace Quenvell.Game;

/// <summary>Leads from a chart back to the atlas, where the player has chosen it. The button is disabled while a find is being revealed.</summary>
public sealed class ReturnToGameFromPhysicsTableController : WidgetComponent<Button>
{
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        var button = Widget;
        button.Clicked += () =>
        {
            _signalBus.Fire(new PhysicsTableSceneSignal { State = false });
            _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.PhysicsTablePickerWindow)); // Leaving the chart has closed all windows.
        };
        _signalBus.Subscribe<RevealParticleInPhysicsTableStateSignal>(signal => button.Interactable = signal.State, Object.Lifetime);
    }
}
