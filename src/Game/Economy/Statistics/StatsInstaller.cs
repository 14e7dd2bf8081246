/*
 * Registers the statistics, their settings and their signal, along with the summary window and the
 * drawer button for it.
 */
namespace Quenvell.Game;

public sealed class StatsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StatsConfigurationSO>("Statistics/StatsConfigurationSO");
        bind.Single<StatsManager>();
        bind.Single<AutomatedFields>();
        bind.Window("Statistics/SummaryWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "Statistics/SummaryButton.xml", order: 12);
        // Both debug entries use the signal that StatsManager listens to, so their changes are
        // added and saved like others, and one undoes the other.
        bind.Debug("Progress", "Epoch figure +1", static () => new UpdateStatManagerSignal { StatTypeEnum = StatTypeEnum.Epoch, Value = 1 });
        bind.Debug("Progress", "Epoch figure -1", static () => new UpdateStatManagerSignal { StatTypeEnum = StatTypeEnum.Epoch, Value = -1 });
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpdateStatManagerSignal>();
    }
}
