namespace Quenvell.Data;

/// <summary>
/// A building of the quantum layers that exists only once: its price, its place, and what opens its site. The installer of its feature binds it.
/// </summary>
public sealed class StructureSiteSO : StructureBlueprintSO
{
    public LayerTypeEnum LayerType { get; set; }

    public Vector3 Position { get; set; }

    /// <summary>Distance within which the player pays for the building, and later uses it.</summary>
    public float Radius { get; set; } = 18;

    /// <summary>The kind of entity as which the building detects the player. The billboard of the building uses the same kind.</summary>
    public GameEntityTypeEnum GameEntityType { get; set; }

    /// <summary>The site opens when this mission is claimed.</summary>
    public MissionIDTypeEnum? OpenedByMission { get; set; }

    /// <summary>The site opens when this quest is claimed.</summary>
    public QuestTypeEnum? OpenedByQuest { get; set; }

    /// <summary>The site opens when this tutorial begins.</summary>
    public TutorialTypeEnum? OpenedByTutorial { get; set; }

    /// <summary>Shows the player the new site. Null if something else does that.</summary>
    public TutorialTypeEnum? Lesson { get; set; }
}
