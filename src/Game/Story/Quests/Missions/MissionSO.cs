namespace Quenvell.Data;

public sealed class MissionSO : IConfigurationAsset
{
    public MissionIDTypeEnum MissionIDTypeEnum { get; set; }

    /// <summary>Identifies the mission in the save and in the table of rewards.</summary>
    public string MissionID { get; set; } = "";

    public MissionTypeEnum MissionTypeEnum { get; set; }

    /// <summary>What the player has to do, in a few plain words.</summary>
    public string MissionTitle { get; set; } = "";

    /// <summary>Each star in the text is replaced with progress and goal, such as "2 / 5".</summary>
    public string MissionDescription { get; set; } = "";

    public float ExpValue { get; set; }

    /// <summary>How many the mission takes.</summary>
    public int TargetMissionValue { get; set; }

    public ResourceTypeEnum TargetMissionResourceType { get; set; }

    public StructureTypeEnum TargetMissionStructureType { get; set; }

    public VantorNumberEnum VantorNumberEnum { get; set; }

    /// <summary>If set, only structures on this type of field count.</summary>
    public HotSpotFieldTypeEnum HotSpotFieldTypeEnum { get; set; }

    public MagneticFieldsUpgradeTypeEnum MagneticFieldUpgradeType { get; set; }

    public string EquationID { get; set; } = "None";

    /// <summary>The lesson that starts when the mission is claimed.</summary>
    public TutorialTypeEnum TutorialType { get; set; }

    /// <summary>Whether the quest window closes when the mission is claimed, since the result is seen in the world.</summary>
    public bool LeadsOut { get; set; }
}
