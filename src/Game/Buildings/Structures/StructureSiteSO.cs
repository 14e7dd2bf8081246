namespace Quenvell.Data;

/// <summary>Where a building of the quantum layers stands, and what opens its site.</summary>
public sealed class StructureSiteSO : IConfigurationAsset
{
    public LayerTypeEnum LayerType { get; set; }

    public Vector3 Position { get; set; }

    /// <summary>How near the player comes to pay for it, and later to use it.</summary>
    public float Radius { get; set; } = 18;

    /// <summary>As what it notices the player.</summary>
    public GameEntityTypeEnum GameEntityType { get; set; }

    /// <summary>Its site opens when this mission is claimed.</summary>
    public MissionIDTypeEnum? OpenedByMission { get; set; }

    /// <summary>The same for a quest.</summary>
    public QuestTypeEnum? OpenedByQuest { get; set; }

    /// <summary>The same for a tutorial that begins.</summary>
    public TutorialTypeEnum? OpenedByTutorial { get; set; }

    /// <summary>Shows the player the site when it has opened, if nothing else does.</summary>
    public TutorialTypeEnum? Lesson { get; set; }
}

/// <summary>The buildings that exist once each, in the order in which they are made.</summary>
public sealed class StructureSitesSO : IConfigurationAsset
{
    public Dictionary<StructureTypeEnum, StructureSiteSO> Sites { get; set; } = [];
}
