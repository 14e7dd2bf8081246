namespace Quenvell.Data;

/// <summary>The levels of an upgrade. The index in each array is the level.</summary>
public abstract class UpgradeLevelsSO : IConfigurationAsset, IUpgradeLevels
{
    /// <summary>Price of each level in quarks.</summary>
    public int[] AdvanceLevelCosts { get; set; } = [];

    /// <summary>Value of the upgrade at each level.</summary>
    public float[] NextLevelBoostValues { get; set; } = [];

    /// <summary>Price of each level in tachyons.</summary>
    public int[] NextLevelTachyonValues { get; set; } = [];
}
