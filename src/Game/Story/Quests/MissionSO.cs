namespace Quenvell.Data;

/// <summary>A mission.</summary>
public sealed class MissionSO : IConfigurationAsset
{
    /// <summary>Which mission it is.</summary>
    public MissionIDTypeEnum MissionIDTypeEnum { get; set; }

    /// <summary>Names it in the save and in the table of rewards.</summary>
    public string MissionID { get; set; } = "";

    /// <summary>What it counts.</summary>
    public MissionTypeEnum MissionTypeEnum { get; set; }

    /// <summary>What the player has to do, in a few plain words.</summary>
    public string MissionTitle { get; set; } = "";

    /// <summary>In place of the title while its reward waits, if what was done still needs its time to look like it.</summary>
    public string? TitleWhenDone { get; set; }

    /// <summary>Progress and goal take the place of each star.</summary>
    public string MissionDescription { get; set; } = "";

    /// <summary>The experience it pays.</summary>
    public float ExpValue { get; set; }

    /// <summary>How many it takes.</summary>
    public int TargetMissionValue { get; set; }

    /// <summary>Where it pays before its goal is reached, the first one first.</summary>
    public List<MissionStage> Stages { get; set; } = [];

    /// <summary>The resource it counts, if it counts one.</summary>
    public ResourceTypeEnum TargetMissionResourceType { get; set; }

    /// <summary>The structure it counts, if it counts one.</summary>
    public StructureTypeEnum TargetMissionStructureType { get; set; }

    /// <summary>The number it waits for.</summary>
    public VantorNumberEnum VantorNumberEnum { get; set; }

    /// <summary>Counts only what is built on such a field.</summary>
    public HotSpotFieldTypeEnum HotSpotFieldTypeEnum { get; set; }

    /// <summary>The upgrade it counts.</summary>
    public MagneticFieldsUpgradeTypeEnum MagneticFieldUpgradeType { get; set; }

    /// <summary>The equation it waits for.</summary>
    public string EquationID { get; set; } = "None";

    /// <summary>Starts when the mission is claimed.</summary>
    public TutorialTypeEnum TutorialType { get; set; }

    /// <summary>What it leads to is seen in the world, so the quest window closes with its claim.</summary>
    public bool LeadsOut { get; set; }

    /// <summary>What the player has to do for it.</summary>
    internal Errand Errand => new(MissionTypeEnum, MissionTitle, TargetMissionResourceType, TargetMissionValue)
    {
        Structure = TargetMissionStructureType,
        Field = HotSpotFieldTypeEnum,
        Mission = MissionIDTypeEnum,
    };
}
