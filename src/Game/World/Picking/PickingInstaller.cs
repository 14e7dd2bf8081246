namespace Quenvell.Game;

public sealed class PickingInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<InputAdapter>();
        bind.Single<Picker>();
        bind.Single<InputPickerSystem>();
        bind.Single<ClickFlight>();
        bind.World("Picking/PointedPlace.xml");
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<PlaceClickSignal>();
}
