namespace Quenvell.Data;

/// <summary>One of a series that the story opens bit by bit.</summary>
public abstract class StoryStepSO : IConfigurationAsset
{
    /// <summary>It is open once this quest is claimed.</summary>
    public QuestTypeEnum QuestType { get; set; }

    /// <summary>Without a quest, once this mission is claimed.</summary>
    public MissionIDTypeEnum MissionIdType { get; set; }

    /// <summary>A second mission that has to be claimed as well, if there is one.</summary>
    public MissionIDTypeEnum SecondaryMissionIdType { get; set; }

    public IEnumerable<MissionIDTypeEnum> Missions =>
        new[] { MissionIdType, SecondaryMissionIdType }.Where(static mission => mission != MissionIDTypeEnum.None);

    /// <summary>Something in the story opens it.</summary>
    public bool IsPlanned => QuestType != QuestTypeEnum.None || MissionIdType != MissionIDTypeEnum.None;
}
