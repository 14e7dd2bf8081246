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
}

public sealed class MissionData
{
    public MissionIDTypeEnum MissionIDTypeEnum;

    public string MissionID = "";

    public int CurrentTargetMissionValue;

    public int StagesClaimed;

    public bool IsCompleted;

    public bool IsClaimed;
}
