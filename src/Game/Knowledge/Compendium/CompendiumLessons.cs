namespace Quenvell.Game;

/// <summary>The player hears of the compendium once he has enough to look up.</summary>
internal sealed class CompendiumLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(QuestTypeEnum.quest_complete_the_automation)) due.Add(TutorialTypeEnum.CompendiumIntroductionTutorial);
    }
}
