namespace Quenvell.Game;

/// <summary>A long mission pays on the way, too.</summary>
public sealed partial class QuestManager
{
    /// <summary>Where it pays next. Null when only its goal is left.</summary>
    public MissionStage? FindStage(MissionData mission) =>
        mission.IsClaimed ? null : GetMissionFromSO(mission.MissionIDTypeEnum)?.Stages.ElementAtOrDefault(mission.StagesClaimed);

    /// <summary>The count at which it pays before its goal. 0 when only that is left.</summary>
    public int FindNextPrize(MissionData mission) =>
        FindStage(mission) is { } stage && stage.Value < GetMissionFromSO(mission.MissionIDTypeEnum)!.TargetMissionValue ? stage.Value : 0;

    /// <summary>What the player has reached of it, a stage or the goal, waits to be paid.</summary>
    public bool HasReward(MissionData mission) =>
        !mission.IsClaimed && (FindStage(mission) is { } stage ? mission.CurrentTargetMissionValue >= stage.Value : mission.IsCompleted);

    /// <summary>The quest, or one of its missions, has something for the player to take.</summary>
    public bool HasReward(QuestData quest) =>
        quest is { Locked: false, Claimed: false }
        && (quest.Completed || quest.MissionDataList.Find(this, static (mission, all) => all.HasReward(mission)) is not null);

    /// <summary>A reward waits, be it that of a mission or of a whole quest.</summary>
    public bool IsRewardWaiting => GetQuestDataList().Find(this, static (quest, all) => all.HasReward(quest)) is not null;

    /// <summary>The reward of a mission waits, not only that of a whole quest.</summary>
    public bool IsMissionNotClaimed() =>
        GetQuestDataList().Exists(quest => quest is { Locked: false, Completed: false } && quest.MissionDataList.Exists(HasReward));

    /// <summary>What a mission pays next: at a stage, or for its goal.</summary>
    public GoalReward RewardOf(MissionData mission) => FindStage(mission)?.Reward ?? GoalRewardOf(mission);

    /// <summary>All that a mission with a reward would pay now: at each stage that was reached, and for its goal.</summary>
    public IEnumerable<GoalReward> FindRewards(MissionData mission)
    {
        foreach (var stage in GetMissionFromSO(mission.MissionIDTypeEnum)!.Stages.Skip(mission.StagesClaimed))
        {
            if (mission.CurrentTargetMissionValue >= stage.Value) yield return stage.Reward;
        }

        if (mission.IsCompleted) yield return GoalRewardOf(mission);
    }

    /// <summary>How much of a mission the player was paid for, at its stages and its goal.</summary>
    public int CountPaid(MissionIDTypeEnum type) => (GetMissionByType(type), GetMissionFromSO(type)) switch
    {
        ({ IsClaimed: true }, { } mission) => mission.TargetMissionValue,
        ({ } progress, { } mission) => mission.Stages.ElementAtOrDefault(Math.Min(progress.StagesClaimed, mission.Stages.Count) - 1)?.Value ?? 0,
        _ => 0,
    };

    /// <summary>Each stage and each goal of these missions is a step, which the player takes with its reward.</summary>
    public (int Done, int All) CountSteps(IEnumerable<MissionData> missions)
    {
        var (done, all) = (0, 0);
        foreach (var mission in missions)
        {
            var steps = 1 + (GetMissionFromSO(mission.MissionIDTypeEnum)?.Stages.Count ?? 0);
            all += steps;
            done += mission.IsClaimed ? steps : mission.StagesClaimed;
        }

        return (done, all);
    }

    /// <summary>Pays the first stage that was reached and isn't paid, if there is one.</summary>
    public bool TryClaimStage(MissionData mission, int times)
    {
        if (!HasReward(mission) || FindStage(mission) is not { } stage) return false;
        mission.StagesClaimed++;
        Save(forceImmediateWrite: true);
        var reward = stage.Reward.Resources.ToDictionary(static reward => reward.Key, reward => reward.Value * times);
        _signalBus.Fire(ResourcesSignal.Add(reward));
        _signalBus.Fire(new ExperienceSignal { Experience = stage.Reward.Experience * times });
        var all = GetMissionFromSO(mission.MissionIDTypeEnum)!.TargetMissionValue;
        _signalBus.Fire(new TriumphSignal($"{stage.Value} OF {all}", stage.Title, stage.Brings) { Reward = CollectionUtils.ToAmounts(reward) });
        return true;
    }

    private GoalReward GoalRewardOf(MissionData mission) => new()
    {
        Experience = (int)(GetMissionFromSO(mission.MissionIDTypeEnum)?.ExpValue ?? 0),
        Resources = GetMissionReward(mission.MissionID),
    };
}
