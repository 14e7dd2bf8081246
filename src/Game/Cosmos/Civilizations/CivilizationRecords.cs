using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

public sealed class CivilizationData
{
    /// <summary>Same id as the planet.</summary>
    public string UID = "";

    public string ParentUID = "";

    [Range((int)CivilizationTypeEnum.SulfuricThermobionts, (int)CivilizationTypeEnum.SelenoSymbionts)]
    public CivilizationTypeEnum CivilizationType;

    public KardashevScaleEnum KardashevScale;

    public List<CivilizationTaskData> CivilizationTaskThreatData = [];

    /// <summary>Granted wishes that will come again.</summary>
    public List<CivilizationTaskData> CivilizationTaskBasicData = [];

    /// <summary>Number of wishes that the player has granted.</summary>
    public int DeliveryCount;

    /// <summary>Number of deliveries for each wish, by its index.</summary>
    public Dictionary<int, int> DeliveriesByTask = [];

    /// <summary>The people that got goods for which this town had hoped. None once the town has told the player what it thinks of that.</summary>
    [Range((int)CivilizationTypeEnum.None, (int)CivilizationTypeEnum.SelenoSymbionts)]
    public CivilizationTypeEnum PassedOverFor;
}

public sealed class CivilizationTaskData
{
    public bool IsComplete;

    public int TaskIndex;
}
