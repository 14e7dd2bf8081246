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

/// <summary>The player's progress in a mission.</summary>
public sealed class MissionData
{
    public MissionIDTypeEnum MissionIDTypeEnum;

    public string MissionID = "";

    public int CurrentTargetMissionValue;

    public bool IsCompleted;

    public bool IsClaimed;

    /// <summary>What the mission is about. Not saved, and empty for a mission that this version of the game doesn't know.</summary>
    internal MissionSO Settings { get; set; } = new();

    internal bool HasReward => IsCompleted && !IsClaimed;
}
