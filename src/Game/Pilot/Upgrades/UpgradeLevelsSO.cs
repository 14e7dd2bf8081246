namespace Quenvell.Data;

/// <summary>The levels of an upgrade. The index in each array is the level, and level 0 is the start.</summary>
public abstract class UpgradeLevelsSO : IConfigurationAsset
{
    /// <summary>Price of each level in quarks.</summary>
    public int[] AdvanceLevelCosts { get; set; } = [];

    /// <summary>Value of the upgrade at each level.</summary>
    public float[] NextLevelBoostValues { get; set; } = [];

    /// <summary>Price of each level in tachyons.</summary>
    public int[] NextLevelTachyonValues { get; set; } = [];

    public int HighestLevel => NextLevelBoostValues.Length - 1;

    /// <summary>Whether there is a next level with a price in both currencies.</summary>
    public bool CanAdvance(int level) => level < HighestLevel && level < NextLevelTachyonValues.Length - 1;

    public float ValueAt(int level) => NextLevelBoostValues[Math.Clamp(level, 0, HighestLevel)];

    /// <summary>Price of the next level in quarks, or of the highest level if that is reached.</summary>
    public int QuarkCostAfter(int level) => AdvanceLevelCosts[Math.Clamp(level + 1, 0, AdvanceLevelCosts.Length - 1)];

    /// <summary>Price of the next level in tachyons, or 0 if there is no next level.</summary>
    public int TachyonCostAfter(int level) => CanAdvance(level) ? Math.Max(0, NextLevelTachyonValues[level + 1]) : 0;
}
