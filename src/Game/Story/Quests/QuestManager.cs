namespace Quenvell.Game;

/// <summary>Answers what others ask about quests and missions.</summary>
public sealed class QuestManager : QuestSavableObject, IInitializable
{
    public QuestManager(SaveManager saveManager, QuestsSO configuration, NewGameSO newGame, QuestMediator questMediator)
        : base(saveManager, configuration, newGame)
    {
        questMediator.QuestsRequested = GetQuestDataList;
        questMediator.QuestRequested = GetQuestDataByType;
        questMediator.MissionRequested = GetMissionByType;
    }

    public void Initialize() => InitializeSave();
}
