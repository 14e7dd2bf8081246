/*
 * Saved state of a civilization and its tasks.
 */
using System.ComponentModel.DataAnnotations;

namespace Quenvell.Data;

public sealed class CivilizationData
{
    /// <summary>Same id as the planet.</summary>
    public string UID = "";

    public string ParentUID = "";

    [Range((int)CivilizationTypeEnum.SulfuricThermobionts, (int)CivilizationTypeEnum.SelenoSymbionts)]
    public CivilizationTypeEnum CivilizationType;

    /// <summary>
    /// Starts as Type0, the first level, because that value is 0.
    /// </summary>
    public KardashevScaleEnum KardashevScale;

    public List<CivilizationTaskData> CivilizationTaskThreatData = [];

    /// <summary>Granted wishes that will come again.</summary>
    public List<CivilizationTaskData> CivilizationTaskBasicData = [];
}

public sealed class CivilizationTaskData
{
    /// <summary>
    /// IsGranted ignores this and looks only for an entry with the index.
    /// </summary>
    public bool IsComplete;

    /// <summary>
    /// Position in the current level's CivilizationBasicTasksSO.
    /// </summary>
    public int TaskIndex;
}
