namespace Quenvell.Data;

/// <summary>A building of the quantum layers, which exists once: what it costs, where it stands, and what opens its site. Its feature binds it.</summary>
public sealed class StructureSiteSO : StructureBlueprintSO
{
    /// <summary>What it does for the player, in a few words for who still brings its price.</summary>
    public string Purpose { get; set; } = "";

    public LayerTypeEnum LayerType { get; set; }

    public Vector3 Position { get; set; }

    /// <summary>How near the player comes to pay for it, and later to use it.</summary>
    public float Radius { get; set; } = 18;

    /// <summary>As what it notices the player. Its billboard needs no kind of its own.</summary>
    public GameEntityTypeEnum GameEntityType { get; set; } = GameEntityTypeEnum.Structure;

    /// <summary>Its site opens when this mission is claimed.</summary>
    public MissionIDTypeEnum? OpenedByMission { get; set; }

    /// <summary>Its site opens when this quest is claimed.</summary>
    public QuestTypeEnum? OpenedByQuest { get; set; }

    /// <summary>Its site opens when this tutorial begins.</summary>
    public TutorialTypeEnum? OpenedByTutorial { get; set; }

    /// <summary>Shows the player the site when it has opened, if nothing else does.</summary>
    public TutorialTypeEnum? Lesson { get; set; }
}
