namespace Quenvell.Game;

public sealed class LayersInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<GameECSViewsManager>();
        bind.Settings<LayersConfigurationSO>("Layers/LayersConfigurationSO");
        bind.Single<LayersModel>();
        bind.Single<LayerAdapter>();
        bind.SingleWithInterfaces<GroundSteps>();
        bind.SingleWithInterfaces<LayersController>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeLayerSignal>(optional: true);
        signals.Declare<GameECSViewSignal>();
        signals.Declare<ActivateLayerSignal>();
    }
}
