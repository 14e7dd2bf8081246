namespace Quenvell.Game;

public sealed class LayersInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<GameECSViewsManager>();
        bind.Settings<LayersConfigurationSO>("Layers/LayersConfigurationSO");
        bind.Single<LayersModel>();
        bind.Single<LayerAdapter>();
        bind.Single<GroundSteps>();
        bind.Single<LayersController>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeLayerSignal>(optional: true);
        signals.Declare<GameECSViewSignal>();
        signals.Declare<ActivateLayerSignal>();
    }
}
