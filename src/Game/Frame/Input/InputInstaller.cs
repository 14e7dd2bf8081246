namespace Quenvell.Game;

public sealed class InputInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<PlayerActions>();
        bind.Single<PlayerHolds>();
        bind.Single<GameInputModel>();
        bind.Single<GameInputController>();
        bind.Single<InputManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeInputMapSignal>();
        signals.Declare<ChangeInputStateSignal>();
        signals.Declare<JoystickMoveSignal>();
    }
}
