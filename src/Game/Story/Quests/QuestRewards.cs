namespace Quenvell.Game;

/// <summary>Hands out what missions and quests pay: in the quest window, or with one press.</summary>
public sealed class QuestRewards(QuestManager quests, StoryMilestones milestones, ResourcesMediator resources, SignalBus signalBus)
{
    /// <summary>What stands on whatever leads to a reward that the player takes in the quest window.</summary>
    public const string InvitationToLook = "See your reward";

    /// <summary>The same for any reward that waits: a press takes it, or shows it there.</summary>
    public string Invitation => HasChoice ? InvitationToLook : "Claim your reward";

    /// <summary>Whose gravitons work meanwhile has time for a transmission.</summary>
    public bool CanBeDoubled => milestones.HasGraviton;

    /// <summary>Nothing is left to take that a press would hand out.</summary>
    public bool HasChoice => FindWaiting() is var (_, mission) && IsForWindow(mission);

    /// <summary>The one that waits first, of a mission or of a whole quest. What a press hands out comes before what the player sees in the window.</summary>
    public (QuestData Quest, MissionData? Mission)? FindWaiting()
    {
        (QuestData Quest, MissionData? Mission)? choice = null;
        foreach (var reward in FindAllWaiting())
        {
            if (!IsForWindow(reward.Mission)) return reward;
            choice ??= reward;
        }

        return choice;
    }

    /// <summary>Takes all but what is worth a look into the window, and what is earned by that.</summary>
    /// <param name="button">From there it flies to the balances.</param>
    public bool TryTake(Widget button)
    {
        var paid = TakeEach(reward => !IsForWindow(reward.Mission));
        if (paid is not null) signalBus.Fire(new UIFXPlayRewardSignal { Resources = paid, EmitterRect = button });
        return paid is not null;
    }

    /// <summary>Takes all that waits of one quest.</summary>
    /// <param name="place">From there it flies to the balances.</param>
    public void TakeAll(QuestTypeEnum quest, Vector3 place)
    {
        if (TakeEach(reward => reward.Quest.QuestTypeEnum == quest) is { } paid) signalBus.Fire(new UIFXPlayRewardSignal { Resources = paid, Place = place });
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

    /// <summary>One after another, since the last mission brings the reward of its quest.</summary>
    /// <returns>What they paid besides experience, or null if there was none.</returns>
    private HashSet<ResourceTypeEnum>? TakeEach(Func<(QuestData Quest, MissionData? Mission), bool> isMeant)
    {
        HashSet<ResourceTypeEnum>? paid = null;
        while (FindAllWaiting().Where(isMeant).Take(1).ToArray() is [var (quest, mission)]) (paid ??= []).UnionWith(Take(quest, mission));
        if (paid is not null) signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.CollectRewards });
        return paid;
    }

    private Dictionary<ResourceTypeEnum, int>.KeyCollection Take(string quest, MissionData mission, int times)
    {
        var reward = quests.RewardOf(mission);
        if (quests.TryClaimStage(mission, times)) return reward.Resources.Keys;
        signalBus.Fire(new MissionEndSignal
        {
            QuestId = quest,
            MissionId = mission.MissionID,
            Exp = reward.Experience * times,
            Resource = reward.Resources.ToDictionary(static reward => reward.Key, reward => reward.Value * times),
        });
        return reward.Resources.Keys;
    }

    /// <summary>Nobody gives away by a quick press that he could double the reward of a whole quest, or something rare.</summary>
    /// <param name="mission">Null for the quest's own reward.</param>
    private bool IsForWindow(MissionData? mission) =>
        CanBeDoubled && (mission is null || quests.RewardOf(mission).Resources.Keys.Any(IsRare));

    private bool IsRare(ResourceTypeEnum resource) => resources.GetResourceDetails(resource)?.ResourceGroupType == ResourceGroupTypeEnum.Specials;

    private IEnumerable<(QuestData Quest, MissionData? Mission)> FindAllWaiting()
    {
        var open = quests.GetQuestDataList().FindAll(quests.HasReward);
        foreach (var quest in open) if (quest.Completed) yield return (quest, null);
        foreach (var quest in open)
            foreach (var mission in quest.MissionDataList) if (quests.HasReward(mission)) yield return (quest, mission);
    }
}
