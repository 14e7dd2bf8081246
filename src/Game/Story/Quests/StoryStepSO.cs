namespace Quenvell.Data;

/// <summary>A step of a series that the story opens bit by bit.</summary>
public abstract class StoryStepSO : IConfigurationAsset
{
    /// <summary>The quest that opens the step when it is claimed.</summary>
    public QuestTypeEnum QuestType { get; set; }

    /// <summary>The mission that opens the step when it is claimed, if there is no quest.</summary>
    public MissionIDTypeEnum MissionIdType { get; set; }

    /// <summary>A second mission that has to be claimed as well, if any.</summary>
    public MissionIDTypeEnum SecondaryMissionIdType { get; set; }

    public IEnumerable<MissionIDTypeEnum> Missions =>
        new[] { MissionIdType, SecondaryMissionIdType }.Where(static mission => mission != MissionIDTypeEnum.None);

    /// <summary>Whether anything in the story opens the step.</summary>
    public bool IsPlanned => QuestType != QuestTypeEnum.None || MissionIdType != MissionIDTypeEnum.None;
}
