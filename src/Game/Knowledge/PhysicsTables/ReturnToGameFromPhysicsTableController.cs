namespace Quenvell.Game;

/// <summary>Leads back to the atlas. The button is disabled while a find is being revealed.</summary>
public sealed class ReturnToGameFromPhysicsTableController : WidgetComponent<Button>
{
    private SignalBus _signalBus = null!;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created()
    {
        var button = Widget;
        button.Clicked += Leave;
        _signalBus.Subscribe<RevealParticleInPhysicsTableStateSignal>(signal => button.Interactable = signal.State, Object.Lifetime);
    }

    /// <summary>The atlas opens last, since leaving the table closes all windows.</summary>
    private void Leave()
    {
        _signalBus.Fire(new PhysicsTableSceneSignal { State = false });
        _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.PhysicsTablePickerWindow));
    }
}
