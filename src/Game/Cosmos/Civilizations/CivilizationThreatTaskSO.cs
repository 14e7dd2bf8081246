namespace Quenvell.Data;

/// <summary>Something that threatens a civilization.</summary>
public sealed class CivilizationThreatTaskSO : IConfigurationAsset
{
    /// <summary>The danger.</summary>
    public CivilizationThreatTaskTypeEnum CivilizationThreatTaskTypeEnum { get; set; }

    /// <summary>What the player reads first.</summary>
    public string Title { get; set; } = "";

    /// <summary>What the player reads then.</summary>
    public string Description { get; set; } = "";

    /// <summary>In seconds.</summary>
    public double Duration { get; set; }
}
