namespace Quenvell.Game;

/// <summary>Hands out what missions and quests pay: in the quest window, or with one press where there is nothing to choose.</summary>
public sealed class QuestRewards(QuestManager quests, SignalBus signalBus)
{
    /// <summary>
    /// Whose gravitons work meanwhile has time for a transmission. The first rewards are too small for one, and a press on the quest button takes them.
    /// </summary>
    public bool CanBeDoubled => quests.IsCompleted(MissionIDTypeEnum.Quest003Mission02);

    /// <summary>What stands on whatever leads to a reward that waits: a press takes it, or shows it in the quest window.</summary>
    public string Invitation => CanBeDoubled ? "See your reward" : "Claim your reward";

    /// <summary>The one that waits first, of a mission or of a whole quest.</summary>
    public (QuestData Quest, MissionData? Mission)? FindWaiting()
    {
        var open = quests.GetQuestDataList().FindAll(static quest => quest is { Locked: false, Claimed: false });
        if (open.Find(static quest => quest.Completed) is { } done) return (done, null);
        foreach (var quest in open)
            if (quest.MissionDataList.Find(static mission => mission is { IsCompleted: true, IsClaimed: false }) is { } mission) return (quest, mission);

        return null;
    }

    /// <summary>Takes all that waits, and what is earned by that, if there is nothing to choose.</summary>
    /// <param name="button">From there it flies to the balances.</param>
    public bool TryTake(Widget button)
    {
        var (taken, paid) = (0, new HashSet<ResourceTypeEnum>());
        for (; !CanBeDoubled && FindWaiting() is var (quest, mission); taken++) paid.UnionWith(Take(quest, mission));
        if (taken == 0) return false;
        signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.CollectRewards });
        signalBus.Fire(new UIFXPlayRewardSignal { Resources = paid, EmitterRect = button });
        return true;
    }

    /// <returns>What it paid besides experience.</returns>
    public IReadOnlyCollection<ResourceTypeEnum> Take(QuestData quest, MissionData? mission, int times = 1)
    {
        if (mission is not null) return Take(quest.QuestID, mission, times);
        if (quest.Claimed) return [];
        var rewards = quests.GetRewardFromFirebase(quest.QuestTypeEnum);
        signalBus.Fire(new QuestClaimedSignal { QuestData = quest });
        foreach (var (resource, amount) in rewards) signalBus.Fire(ResourceSignal.Add(resource, amount * times));
        return rewards.Keys;
    }

    private Dictionary<ResourceTypeEnum, int>.KeyCollection Take(string quest, MissionData mission, int times)
    {
        var rewards = quests.GetMissionReward(mission.MissionID);
        signalBus.Fire(new MissionEndSignal
        {
            QuestId = quest,
            MissionId = mission.MissionID,
            Exp = quests.GetMissionFromSO(mission.MissionIDTypeEnum)!.ExpValue * times,
            Resource = rewards.ToDictionary(static reward => reward.Key, reward => reward.Value * times),
        });
        return rewards.Keys;
    }
}
