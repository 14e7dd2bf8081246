namespace Quenvell.Game;

/// <summary>Leads back to the game, except while a find is being revealed.</summary>
public sealed class ReturnToGameFromPhysicsTableController : SceneComponent
{
    private SignalBus _signalBus = null!;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created()
    {
        var button = (Button)Object;
        button.Clicked += () => _signalBus.Fire(new PhysicsTableSceneSignal { State = false });
        _signalBus.Subscribe<RevealParticleInPhysicsTableStateSignal>(signal => button.Interactable = signal.State, Object.Lifetime);
    }
}
