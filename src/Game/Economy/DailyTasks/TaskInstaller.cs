/*
 * Binds what the daily tasks consist of and declares the signals that connect it. TaskProgress
 * reports what the player does to TaskManager, which holds the tasks and pays the claims.
 */
namespace Quenvell.Game;

public sealed class TaskInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<TaskManager>();
        bind.Single<TaskProgress>();
        bind.Window<DailyTasksWindowSignal>("DailyTasks/DailyTasksWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "DailyTasks/DailyTasksButton.xml", order: 14);
        bind.TutorialReason<TaskLessons>();
        bind.Debug<TaskManager>("Progress", "Reach daily tasks", static tasks => tasks.ReachAll());
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<DailyTaskClaimSignal>();
        signals.Declare<DailyTaskAdsClaimSignal>();
        signals.Declare<TimeSpendDailyTaskSignal>();
        signals.Declare<SpendResourcesDailyTaskSignal>();
        // TaskManager fires this after each change of the tasks, whether or not anything is
        // showing them.
        signals.Declare<DailyTaskWindowUpdateSignal>(optional: true);
        signals.Declare<DailyTasksWindowSignal>();
    }
}
