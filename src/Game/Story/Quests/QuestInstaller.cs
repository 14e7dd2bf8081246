/*
 * Registers the quest feature: its settings, its single services, the window and status button,
 * and the signals through which it talks to others. QuestManager does the central work, firing
 * MissionClaimSignal, QuestCompletedSignal and QuestFinishSignal as rewards are claimed. A new
 * signal of this feature belongs in DeclareSignals.
 */
namespace Quenvell.Game;

public sealed class QuestInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<QuestsSO>("Quests/QuestsSO");
        bind.Single<QuestMediator>();
        bind.Single<QuestManager>();
        bind.Single<StoryMilestones>();
        bind.Single<MainGoals>();
        bind.Single<MissionRows>();
        bind.Window<QuestWindowSignal>("Quests/QuestWindow.xml");
        bind.Hud(HudPlaceEnum.Status, "Quests/QuestButton.xml", order: 10);
        bind.Effect<MissionCompleteSignal>(static (effects, _) => effects.Celebrate(UITypeEnum.TasksButton));
        // QuestLessons asks QuestManager which missions and quests are claimed, and adds the
        // lessons configured for them to those that are due.
        bind.TutorialReason<QuestLessons>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<MissionEndSignal>();
        signals.Declare<MissionCompleteSignal>();
        signals.Declare<MissionClaimSignal>();
        signals.Declare<QuestCompletedSignal>();
        signals.Declare<QuestClaimedSignal>();
        signals.Declare<QuestFinishSignal>();
        signals.Declare<QuestInitializerSignal>();
        signals.Declare<QuestProgressSignal>();
        signals.Declare<DebugQuestCompleteSignal>();
        signals.Declare<ProduceQuestSignal>(optional: true);
        signals.Declare<GluonFieldFillSignal>();
        signals.Declare<QuestWindowSignal>();
    }
}
