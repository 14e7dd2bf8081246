namespace Quenvell.Game;

/// <summary>Pays the rewards of missions and quests, one by one or all at once.</summary>
public sealed class QuestRewards(
    QuestManager quests, SignalBus signalBus)
{
    /// <summary>Returns the first reward that waits. The mission is null if the reward is for the whole quest.</summary>
    public (QuestData Quest, MissionData? Mission)? FindWaiting()
    {
        foreach (var reward in FindAllWaiting()) return reward;
        return null;
    }

    /// <summary>Names the missions and quests for which a press would claim rewards now.</summary>
    public string TellReason() => string.Join(" and ", FindAllWaiting().Select(reward => reward.Mission is { } mission
        ? mission.Stage?.Title ?? mission.Settings.FinalTitle
        : quests.GetQuestSO(reward.Quest.QuestTypeEnum)!.QuestTitle));

    /// <summary>Returns what the player would get now for all rewards that wait.</summary>
    public (IReadOnlyDictionary<ResourceTypeEnum, double> Amounts, int Experience) Count(int times = 1)
    {
        var waiting = FindAllWaiting().ToList();
        var missions = waiting.Select(static reward => reward.Mission).OfType<MissionData>().SelectMany(FindReached).ToList();
        var done = waiting.Select(static reward => reward.Quest).Distinct()
            .Where(static quest => quest.MissionDataList.TrueForAll(static mission => mission.IsCompleted));
        var amounts = missions.SelectMany(static reward => CollectionUtils.ToAmounts(reward.Resources))
            .Concat(done.SelectMany(quest => quests.GetRewardFromFirebase(quest.QuestTypeEnum)))
            .GroupBy(static reward => reward.Key, static reward => reward.Value).ToDictionary(static kind => kind.Key, kind => kind.Sum() * times);
        return (amounts, missions.Sum(static reward => reward.Experience) * times);
    }

    /// <summary>Claims all rewards that wait, and those that become due by this. Returns false if there was none.</summary>
    /// <param name="button">The rewards fly from here to the balances.</param>
    public bool TryTake(Widget button, int times = 1)
    {
        var paid = TakeAll(times);
        if (paid is not null) signalBus.Fire(new UIFXPlayRewardSignal { Resources = paid, EmitterRect = button });
        return paid is not null;
    }

    /// <summary>Claims all rewards that wait. They fly to the balances from this place in the world.</summary>
    public void TakeAll(Vector3 place, int times = 1)
    {
        if (TakeAll(times) is { } paid) signalBus.Fire(new UIFXPlayRewardSignal { Resources = paid, Place = place });
    }

    internal void Pay(GoalReward reward)
    {
        signalBus.Fire(ResourcesSignal.Add(reward.Resources));
        signalBus.Fire(new ExperienceSignal { Experience = reward.Experience });
    }

    /// <returns>The resources that were paid.</returns>
    public IReadOnlyCollection<ResourceTypeEnum> Take(QuestData quest, MissionData? mission, int times = 1) => Take(quest, mission, times, announced: null);

    /// <param name="announced">What the text about the quest names. Null if only the quest itself pays.</param>
    private IReadOnlyCollection<ResourceTypeEnum> Take(
        QuestData quest, MissionData? mission, int times, IReadOnlyDictionary<ResourceTypeEnum, double>? announced)
    {
        if (mission is not null) return Take(quest.QuestID, mission, times);
        if (quest.Claimed) return [];
        var rewards = quests.GetRewardFromFirebase(quest.QuestTypeEnum).ToDictionary(static part => part.Key, part => part.Value * times);
        signalBus.Fire(new QuestClaimedSignal { QuestData = quest, Reward = announced ?? rewards });
        foreach (var (resource, amount) in rewards) signalBus.Fire(ResourceSignal.Add(resource, amount));
        return rewards.Keys;
    }

    /// <summary>
    /// Claims one reward after another, since the last mission of a quest makes the quest's own reward due. Quests that open by this aren't claimed yet.
    /// </summary>
    /// <returns>The resources that were paid, or null if there was no reward.</returns>
    private HashSet<ResourceTypeEnum>? TakeAll(int times)
    {
        var open = FindAllWaiting().Select(static reward => reward.Quest).ToHashSet();
        if (open.Count == 0) return null;
        var all = Count(times).Amounts;
        HashSet<ResourceTypeEnum> paid = [];
        while (FindAllWaiting().Where(reward => open.Contains(reward.Quest)).Take(1).ToArray() is [var (quest, mission)])
        {
            paid.UnionWith(Take(quest, mission, times, all));
        }

        signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        return paid;
    }

    private Dictionary<ResourceTypeEnum, int>.KeyCollection Take(string quest, MissionData mission, int times)
    {
        var reward = quests.RewardOf(mission);
        var experience = reward.Experience * times;
        var resources = reward.Resources.ToDictionary(static reward => reward.Key, reward => reward.Value * times);
        if (mission is { HasReward: true, Stage: { } stage })
        {
            quests.NoteStageClaimed(mission);
            Pay(new() { Experience = experience, Resources = resources });
        }
        else
        {
            signalBus.Fire(new MissionEndSignal { QuestId = quest, MissionId = mission.MissionID, Exp = experience, Resource = resources });
        }

        return resources.Keys;
    }

    /// <summary>Returns all that the mission would pay now, for each stage that was reached and for its goal.</summary>
    private IEnumerable<GoalReward> FindReached(MissionData mission)
    {
        foreach (var stage in mission.Settings.Stages.Skip(mission.StagesClaimed))
            if (mission.CurrentTargetMissionValue >= stage.Value) yield return stage.Reward;

        if (mission.IsCompleted) yield return quests.GoalRewardOf(mission);
    }

    private IEnumerable<(QuestData Quest, MissionData? Mission)> FindAllWaiting()
    {
        var open = quests.GetQuestDataList().FindAll(static quest => quest.HasReward);
        foreach (var quest in open) if (quest.Completed) yield return (quest, null);
        foreach (var quest in open)
            foreach (var mission in quest.MissionDataList) if (mission.HasReward) yield return (quest, mission);
    }
}
