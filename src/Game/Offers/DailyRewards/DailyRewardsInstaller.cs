namespace Quenvell.Game;

public sealed class DailyRewardsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<DailyRewardsWindowSignal>();
    }
}
