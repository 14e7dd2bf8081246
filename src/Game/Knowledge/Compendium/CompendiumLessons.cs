namespace Quenvell.Game;

/// <summary>Introduces the compendium when the player has found enough to look up.</summary>
internal sealed class CompendiumLessons(QuestMediator quests) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (quests.IsClaimed(QuestTypeEnum.quest_complete_the_automation)) due.Add(TutorialTypeEnum.CompendiumIntroductionTutorial);
    }
}
