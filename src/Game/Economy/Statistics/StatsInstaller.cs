namespace Quenvell.Game;

public sealed class StatsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StatsConfigurationSO>("Statistics/StatsConfigurationSO");
        bind.SingleWithInterfaces<StatsManager>();
        bind.Single<AutomatedFields>();
        bind.Window("Statistics/SummaryWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "Statistics/SummaryButton.xml", order: 60);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpdateStatManagerSignal>();
    }
}
