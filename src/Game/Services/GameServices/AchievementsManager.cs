namespace Quenvell.Game;

/// <summary>Unlocks an achievement for each claimed quest. Quests that were claimed earlier follow when the player signs in.</summary>
public sealed class AchievementsManager(
    IGameServices services, AccountManager account, QuestMediator quests, SignalBus signalBus, Lifetime lifetime,
    ILogger<AchievementsManager> logger) : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<AccountAuthenticationSuccessSignal>(UnlockAll, lifetime);
        signalBus.Subscribe<QuestClaimedSignal>(signal => Unlock(signal.QuestData.QuestTypeEnum), lifetime);
        signalBus.Subscribe<ShowAchievementsSignal>(Show, lifetime);
    }

    private void UnlockAll()
    {
        foreach (var quest in quests.GetQuests())
        {
            if (quest.Claimed) Unlock(quest.QuestTypeEnum);
        }
    }

    private void Unlock(QuestTypeEnum quest)
    {
        if (!account.IsInitialized) return;
        var achievement = (AchievementsTypeEnum)quest;
        if (achievement != AchievementsTypeEnum.None && Enum.IsDefined(achievement)) services.UnlockAchievement(achievement);
        else logger.LogError("[Achievements] Quest: {Quest} is not parsed correctly to the AchievementType", quest);
    }

    private void Show()
    {
        if (account.IsInitialized) services.ShowAchievements();
    }
}
