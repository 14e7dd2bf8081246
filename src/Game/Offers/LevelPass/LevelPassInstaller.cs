namespace Quenvell.Game;

public sealed class LevelPassInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<LevelPassSO>("LevelPass/LevelPassSO");
        bind.Single<LevelPassManager>();
        bind.Window("LevelPass/LevelPassWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "LevelPass/LevelPassButton.xml", order: 2);
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<ClaimLevelPassSignal>();
}
