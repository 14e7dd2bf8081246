namespace Quenvell.Game;

/// <summary>What the player takes: the rewards of missions, then that of their quest, which opens the next one.</summary>
public sealed partial class QuestManager
{
    private void OnMissionEndSignal(MissionEndSignal signal)
    {
        // A second press, or a video that ends after the claim, pays nothing.
        if (GetMissionDataByID(signal.QuestId, signal.MissionId) is not { IsCompleted: true, IsClaimed: false } mission) return;
        mission.IsClaimed = true;
        SaveFields(forceImmediateWrite: true);
        _signalBus.Fire(new ResourcesSignal { ResourceOperationType = ResourceOperationTypeEnum.Add, Resources = signal.Resource });
        _signalBus.Fire(new ExperienceSignal { Experience = (int)signal.Exp });
        _signalBus.Fire(new MissionClaimSignal { MissionIDType = mission.MissionIDTypeEnum });
        _signalBus.Fire(new TutorialSignal(GetMissionFromSO(mission.MissionIDTypeEnum)?.TutorialType ?? TutorialTypeEnum.None));
        CheckAllMissionCompleted(GetQuestDataByID(signal.QuestId)!);
    }

    private void CheckAllMissionCompleted(QuestData quest)
    {
        if (quest.Completed || !quest.MissionDataList.TrueForAll(static mission => mission.IsClaimed)) return;
        quest.Completed = true;
        _signalBus.Fire(new QuestCompletedSignal { QuestType = quest.QuestTypeEnum });
        SaveFields(forceImmediateWrite: true);
    }

    private void QuestClaimed(QuestData quest)
    {
        if (quest is not { Completed: true, Claimed: false }) return;
        quest.Claimed = true;
        _signalBus.Fire(new QuestFinishSignal { QuestType = quest.QuestTypeEnum });
        if (GetQuestSO(quest.QuestTypeEnum)?.TutorialType is { } tutorial and not TutorialTypeEnum.None) _signalBus.Fire(new TutorialSignal(tutorial));
        UnlockNextQuest();
        SaveFields(forceImmediateWrite: true);
    }

    private void UnlockNextQuest()
    {
        if (GetQuestDataList().Find(static quest => !quest.Claimed) is not { } next) return;
        next.Locked = false;
        QuestReload();
    }
}
