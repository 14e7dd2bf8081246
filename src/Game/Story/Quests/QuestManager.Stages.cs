namespace Quenvell.Game;

/// <summary>Long missions and loose ends also pay on the way to their goal.</summary>
public sealed partial class QuestManager
{
    [SaveField] private Dictionary<GameManagerSavableFlagKeysEnum, int> _endStagesClaimed = [];

    /// <summary>Returns the stage at which the mission pays next. Null if only the goal is left.</summary>
    public MissionStage? FindStage(MissionData mission) =>
        mission.IsClaimed ? null : GetMissionFromSO(mission.MissionIDTypeEnum)?.Stages.ElementAtOrDefault(mission.StagesClaimed);

    /// <summary>Returns the count at which the mission pays next before its goal, or 0 if only the goal is left.</summary>
    public int FindNextPrize(MissionData mission) =>
        FindStage(mission) is { } stage && stage.Value < GetMissionFromSO(mission.MissionIDTypeEnum)!.TargetMissionValue ? stage.Value : 0;

    /// <summary>Whether the player has reached a stage or the goal of the mission and hasn't claimed the reward.</summary>
    public bool HasReward(MissionData mission) =>
        !mission.IsClaimed && (FindStage(mission) is { } stage ? mission.CurrentTargetMissionValue >= stage.Value : mission.IsCompleted);

    /// <summary>Whether the quest or one of its missions has a reward to claim.</summary>
    public bool HasReward(QuestData quest) =>
        quest.IsOpen && (quest.Completed || quest.MissionDataList.Find(this, static (mission, all) => all.HasReward(mission)) is not null);

    /// <summary>Whether any mission or quest has a reward to claim.</summary>
    public bool IsRewardWaiting => GetQuestDataList().Find(this, static (quest, all) => all.HasReward(quest)) is not null;

    /// <summary>Whether any mission has a reward to claim. Rewards of whole quests don't count.</summary>
    public bool IsMissionNotClaimed() =>
        GetQuestDataList().Exists(quest => quest is { Locked: false, Completed: false } && quest.MissionDataList.Exists(HasReward));

    /// <summary>Returns what the mission pays next, at a stage or for its goal.</summary>
    public GoalReward RewardOf(MissionData mission) => FindStage(mission)?.Reward ?? GoalRewardOf(mission);

    /// <summary>Returns all that the mission would pay now, for each stage that was reached and for its goal.</summary>
    public IEnumerable<GoalReward> FindRewards(MissionData mission)
    {
        foreach (var stage in GetMissionFromSO(mission.MissionIDTypeEnum)!.Stages.Skip(mission.StagesClaimed))
        {
            if (mission.CurrentTargetMissionValue >= stage.Value) yield return stage.Reward;
        }

        if (mission.IsCompleted) yield return GoalRewardOf(mission);
    }

    /// <summary>Returns how much of the mission the player was paid for, at its stages and its goal.</summary>
    public int CountPaid(MissionIDTypeEnum type) => (GetMissionByType(type), GetMissionFromSO(type)) switch
    {
        ({ IsClaimed: true }, { } mission) => mission.TargetMissionValue,
        ({ } progress, { } mission) => mission.Stages.ElementAtOrDefault(Math.Min(progress.StagesClaimed, mission.Stages.Count) - 1)?.Value ?? 0,
        _ => 0,
    };

    /// <summary>Counts each stage and each goal of these missions as a step. A step is done when its reward is claimed.</summary>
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

    /// <summary>Pays the next stage if it was reached. Returns whether a stage was paid.</summary>
    public bool TryClaimStage(MissionData mission, int times)
    {
        if (!HasReward(mission) || FindStage(mission) is not { } stage) return false;
        mission.StagesClaimed++;
        Save(forceImmediateWrite: true);
        var reward = stage.Reward.Resources.ToDictionary(static reward => reward.Key, reward => reward.Value * times);
        _signalBus.Fire(ResourcesSignal.Add(reward));
        _signalBus.Fire(new ExperienceSignal { Experience = stage.Reward.Experience * times });
        var all = GetMissionFromSO(mission.MissionIDTypeEnum)!.TargetMissionValue;
        _signalBus.Fire(new TriumphSignal($"{stage.Value} OF {all}", stage.Title, stage.Brings) { Reward = _boosters.Boost(reward) });
        return true;
    }

    /// <summary>Returns how many stages of the loose end were paid.</summary>
    public int CountStagesClaimed(LooseEnd end) => _endStagesClaimed.GetValueOrDefault(end.Paid);

    public void NoteStageClaimed(LooseEnd end)
    {
        _endStagesClaimed[end.Paid] = CountStagesClaimed(end) + 1;
        Save(forceImmediateWrite: true);
    }

    private GoalReward GoalRewardOf(MissionData mission) => new()
    {
        Experience = (int)(GetMissionFromSO(mission.MissionIDTypeEnum)?.ExpValue ?? 0),
        Resources = GetMissionReward(mission.MissionID),
    };
}
