namespace Quenvell.Game;

/// <summary>Each mission and quest owes the lesson that its claim begins until it is done.</summary>
internal sealed class QuestTutorials(QuestManager quests) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        foreach (var quest in quests.GetQuestDataList())
        {
            foreach (var mission in quest.MissionDataList)
            {
                if (mission.IsClaimed && quests.GetMissionFromSO(mission.MissionIDTypeEnum) is { } claimed) yield return claimed.TutorialType;
            }

            if (quest.Claimed && quests.GetQuestSO(quest.QuestTypeEnum) is { } finished) yield return finished.TutorialType;
        }
    }
}
