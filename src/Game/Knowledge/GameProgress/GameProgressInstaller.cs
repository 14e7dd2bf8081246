namespace Quenvell.Game;

public sealed class GameProgressInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleAs<GameProgressScene, IFeatureScene>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<GameProgressSceneSignal>();
        signals.Declare<GameProgressNewLayerUnlockSignal>();
        signals.Declare<GameProgressFunnelVisualizationDestroySignal>();
    }
}
