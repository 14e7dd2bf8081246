/*
 * Registers the services, settings and status bar of the epochs, and declares the three signals
 * that their scene, manager and funnel use.
 */
namespace Quenvell.Game;

public sealed class GameProgressInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<GameProgressConfigurationSO>("GameProgress/GameProgressConfigurationSO");
        bind.Settings<FunnelLooks>(FunnelLooks.Key);
        bind.Single<GameProgressManager>();
        bind.SingleAs<GameProgressScene, IFeatureScene>();
        bind.Hud(HudPlaceEnum.Status, "GameProgress/EpochBar.xml", order: 20);
        // The manager moves to the new epoch before it fires this signal, so entering Atom reports
        // 3.
        bind.Mission<GameProgressNewLayerUnlockSignal, GameProgressManager>(
            MissionTypeEnum.GameProgress, static (_, progress) => (int)progress.CurrentGameProgressLayer, countsEach: true);
        bind.Single<FunnelPainter>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<GameProgressSceneSignal>();
        signals.Declare<GameProgressNewLayerUnlockSignal>();
        signals.Declare<GameProgressFunnelVisualizationDestroySignal>();
    }
}
