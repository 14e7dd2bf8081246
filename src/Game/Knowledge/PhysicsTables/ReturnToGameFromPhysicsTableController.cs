namespace Quenvell.Game;

/// <summary>Leads back to the game. The button is disabled while a find is being revealed.</summary>
public sealed class ReturnToGameFromPhysicsTableController : WidgetComponent<Button>
{
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        var button = Widget;
        button.Clicked += () => _signalBus.Fire(new PhysicsTableSceneSignal { State = false });
        _signalBus.Subscribe<RevealParticleInPhysicsTableStateSignal>(signal => button.Interactable = signal.State, Object.Lifetime);
    }
}
