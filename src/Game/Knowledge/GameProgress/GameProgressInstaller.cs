namespace Quenvell.Game;

public sealed class GameProgressInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<GameProgressConfigurationSO>("GameProgress/GameProgressConfigurationSO");
        bind.SingleWithInterfaces<GameProgressManager>();
        bind.SingleAs<GameProgressScene, IFeatureScene>();
        bind.ForScene(nameof(SceneTypeEnum.GameProgress), new FunnelInstaller());
        bind.Hud(HudPlaceEnum.Status, "GameProgress/EpochBar.xml", order: 20);
        bind.Mission<GameProgressNewLayerUnlockSignal, GameProgressManager>(
            MissionTypeEnum.GameProgress, static (_, progress) => (int)progress.CurrentGameProgressLayer, countsEach: true);
        bind.Single<EpochSupplies>();
        bind.MissionPlace<EpochSupplies>(MissionTypeEnum.GameProgress, static (_, supplies) => supplies.Find());
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<GameProgressSceneSignal>();
        signals.Declare<GameProgressNewLayerUnlockSignal>();
        signals.Declare<GameProgressFunnelVisualizationDestroySignal>();
    }

    /// <summary>Only while the epochs are shown.</summary>
    private sealed class FunnelInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind) => bind.Single<FunnelPainter>();
    }
}
