namespace Quenvell.Game;

/// <summary>Finds a tutorial that was due when the game was closed. Each one has a quest and a mission that show whether it is still due.</summary>
public sealed class PendingTutorials(QuestMediator quests, TutorialManager tutorials)
{
    private static readonly (QuestTypeEnum Quest, bool IsClaimed, MissionIDTypeEnum Mission, bool IsCompleted, TutorialTypeEnum Tutorial)[] Reasons =
    [
        (QuestTypeEnum.quest_equations, false, MissionIDTypeEnum.Quest002Mission02, true, TutorialTypeEnum.SummaryIntroductionTutorial),
        (QuestTypeEnum.quest_travel_to_the_atomic_scale, true, MissionIDTypeEnum.Quest005Mission01, false, TutorialTypeEnum.TravelToAtomLayerTutorial),
        (QuestTypeEnum.quest_healing, false, MissionIDTypeEnum.Quest005Mission05, true, TutorialTypeEnum.ExpeditionsTutorial),
        (QuestTypeEnum.quest_the_first_star, false, MissionIDTypeEnum.Quest007Mission02, true, TutorialTypeEnum.TravelToSpaceLayerTutorial),
    ];

    public TutorialTypeEnum Find()
    {
        foreach (var (quest, isClaimed, mission, isCompleted, tutorial) in Reasons)
        {
            if (quests.GetQuestByType(quest)?.Claimed == isClaimed && quests.GetMissionByType(mission)?.IsCompleted == isCompleted
                && !tutorials.IsTutorialDone(tutorial))
            {
                return tutorial;
            }
        }

        return TutorialTypeEnum.None;
    }
}
