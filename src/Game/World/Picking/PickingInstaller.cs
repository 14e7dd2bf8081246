namespace Quenvell.Game;

public sealed class PickingInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<InputAdapter>();
        bind.SingleWithInterfaces<InputPickerSystem>();
        bind.SingleWithInterfaces<ClickFlight>();
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<PlaceClickSignal>();
}
