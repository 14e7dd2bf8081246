namespace Quenvell.Data;

/// <summary>The levels of an upgrade. The index is the level.</summary>
public abstract class UpgradeLevelsSO : IConfigurationAsset, IUpgradeLevels
{
    /// <summary>What reaching a level costs in quarks.</summary>
    public int[] AdvanceLevelCosts { get; set; } = [];

    /// <summary>What the upgrade is worth at a level.</summary>
    public float[] NextLevelBoostValues { get; set; } = [];

    /// <summary>What reaching a level costs in tachyons.</summary>
    public int[] NextLevelTachyonValues { get; set; } = [];
}
