namespace Quenvell.Data;

/// <summary>How far the player has come with a quest.</summary>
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
}

/// <summary>How far the player has come with a mission.</summary>
public sealed class MissionData
{
    public MissionIDTypeEnum MissionIDTypeEnum;

    public string MissionID = "";

    public int CurrentTargetMissionValue;

    /// <summary>Number of stages that were paid.</summary>
    public int StagesClaimed;

    public bool IsCompleted;

    public bool IsClaimed;
}
