namespace Quenvell.Game;

public sealed class TaskInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<DailyTaskClaimSignal>();
        signals.Declare<DailyTaskAdsClaimSignal>();
        signals.Declare<TravelLengthDailyTaskSignal>();
        signals.Declare<TimeSpendDailyTaskSignal>();
        signals.Declare<SpendResourcesDailyTaskSignal>();
        signals.Declare<DailyTaskWindowUpdateSignal>(optional: true);
        signals.Declare<ResetDailyTaskSignal>();
        signals.Declare<DailyTaskInitializerSignal>();
        signals.Declare<DailyTasksWindowSignal>();
    }
}
