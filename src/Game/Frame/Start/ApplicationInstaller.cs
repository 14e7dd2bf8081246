namespace Quenvell.Game;

public sealed class ApplicationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<LoadingScreenTips>("Start/LoadingScreenTips");
        bind.Settings<GameStatesSO>("Start/GameStatesSO");
        bind.Single<GameManager>();
        bind.Single<SceneSwitcher>();
        bind.Single<FeatureScenes>();
        bind.Single<ApplicationManager>();
        bind.Single<GamePreparation>();
        bind.Window("Start/UpdateGameVersionPopupWindow.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<InternetConnectionRestoredSignal>(optional: true);
        signals.Declare<InternetConnectionLostSignal>(optional: true);
        signals.Declare<LoadingScreenSetupSignal>();
        signals.Declare<LoadingScreenProgressSignal>();
        signals.Declare<MainSceneLoadedSignal>();
        signals.Declare<SubSceneLoadedSignal>();
    }
}
