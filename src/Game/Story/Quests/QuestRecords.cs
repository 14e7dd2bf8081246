namespace Quenvell.Data;

public sealed class QuestData
{
    public QuestTypeEnum QuestTypeEnum;

    public string QuestID = "";

    /// <summary>In the order of the configuration.</summary>
    public List<MissionData> MissionDataList = [];

    /// <summary>Whether every mission is claimed.</summary>
    public bool Completed;

    /// <summary>Whether the quest is still closed. Its missions don't count yet.</summary>
    public bool Locked;

    /// <summary>Whether the quest's own reward is claimed.</summary>
    public bool Claimed;

    /// <summary>Whether the player can work on the quest or claim its rewards.</summary>
    public bool IsOpen => !Locked && !Claimed;

    /// <summary>Whether the quest or one of its missions has a reward to claim.</summary>
    internal bool HasReward => IsOpen && (Completed || MissionDataList.Exists(static mission => mission.HasReward));
}

/// <summary>The player's progress in a mission. Long missions also pay at stages on the way to their goal.</summary>
public sealed class MissionData
{
    public MissionIDTypeEnum MissionIDTypeEnum;

    public string MissionID = "";

    public int CurrentTargetMissionValue;

    public int StagesClaimed;

    public bool IsCompleted;

    public bool IsClaimed;

    /// <summary>What the mission is about. Not saved, and empty for a mission that this version of the game doesn't know.</summary>
    internal MissionSO Settings { get; set; } = new();

    /// <summary>The stage at which the mission pays next. Null if only the goal is left.</summary>
    internal MissionStage? Stage => IsClaimed ? null : Settings.Stages.ElementAtOrDefault(StagesClaimed);

    /// <summary>The count at which the mission pays next before its goal, or 0 if only the goal is left.</summary>
    internal int NextPrize => Stage is { } stage && stage.Value < Settings.TargetMissionValue ? stage.Value : 0;

    /// <summary>Whether the player has reached a stage or the goal and hasn't claimed the reward.</summary>
    internal bool HasReward => !IsClaimed && (Stage is { } stage ? CurrentTargetMissionValue >= stage.Value : IsCompleted);

    /// <summary>The count at which the mission has paid last before its goal.</summary>
    internal int LastPrize => Settings.Stages.ElementAtOrDefault(Math.Min(StagesClaimed, Settings.Stages.Count) - 1)?.Value ?? 0;
}
