namespace Quenvell.Data;

/// <summary>What there is to say about the equations.</summary>
public sealed class EquationSO : IConfigurationAsset
{
    public List<EquationDescriptionSO> Equations { get; set; } = [];
}

/// <summary>One equation.</summary>
public sealed class EquationDescriptionSO : IConfigurationAsset
{
    /// <summary>By which its price is found.</summary>
    public string Id { get; set; } = "";

    /// <summary>It can be solved once this quest is claimed.</summary>
    public QuestTypeEnum QuestType { get; set; }

    /// <summary>Without a quest, once this mission is claimed.</summary>
    public MissionIDTypeEnum MissionIdType { get; set; }

    /// <summary>And this one too, if there is one.</summary>
    public MissionIDTypeEnum SecondaryMissionIdType { get; set; }

    public IEnumerable<MissionIDTypeEnum> Missions =>
        new[] { MissionIdType, SecondaryMissionIdType }.Where(static mission => mission != MissionIDTypeEnum.None);

    /// <summary>Something in the story opens it.</summary>
    public bool IsPlanned => QuestType != QuestTypeEnum.None || MissionIdType != MissionIDTypeEnum.None;

    /// <summary>The equation itself.</summary>
    public string Formula { get; set; } = "";

    /// <summary>What it means.</summary>
    public string Description { get; set; } = "";

    /// <summary>What the player can do once it is solved, as "build gravitons", if it is more than to go on.</summary>
    public string Allows { get; set; } = "";
}
