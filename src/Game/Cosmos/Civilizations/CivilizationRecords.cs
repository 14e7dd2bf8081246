using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

/// <summary>A civilization.</summary>
public sealed class CivilizationData
{
    /// <summary>That of its planet.</summary>
    public string UID = "";

    public string ParentUID = "";

    [Range((int)CivilizationTypeEnum.SulfuricThermobionts, (int)CivilizationTypeEnum.SelenoSymbionts)]
    public CivilizationTypeEnum CivilizationType;

    public KardashevScaleEnum KardashevScale;

    public List<CivilizationTaskData> CivilizationTaskThreatData = [];

    /// <summary>Tasks that are done and wait to begin anew.</summary>
    public List<CivilizationTaskData> CivilizationTaskBasicData = [];

    /// <summary>How often the player has brought what it asked for.</summary>
    public int DeliveryCount;

    /// <summary>How often the player has brought what each task asks for.</summary>
    public Dictionary<int, int> DeliveriesByTask = [];
}

/// <summary>A task of a civilization.</summary>
public sealed class CivilizationTaskData
{
    public bool IsComplete;

    public int TaskIndex;
}
