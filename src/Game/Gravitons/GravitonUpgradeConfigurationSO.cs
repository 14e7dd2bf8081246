namespace Quenvell.Data;

/// <summary>The levels of a graviton's upgrade. The index is the level.</summary>
public sealed class GravitonUpgradeConfigurationSO : IConfigurationAsset, IUpgradeLevels
{
    /// <summary>Which upgrade it is.</summary>
    public GravitonUpgradeTypeEnum Upgrade { get; set; }

    /// <summary>What reaching a level costs in quarks.</summary>
    public int[] AdvanceLevelCosts { get; set; } = [];

    /// <summary>What the upgrade is worth at a level.</summary>
    public float[] NextLevelBoostValues { get; set; } = [];

    /// <summary>What reaching a level costs in tachyons.</summary>
    public int[] NextLevelTachyonValues { get; set; } = [];
}
