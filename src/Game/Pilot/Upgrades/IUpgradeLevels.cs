namespace Quenvell.Data;

/// <summary>The levels of an upgrade. The index in each array is the level, and level 0 is the start.</summary>
public interface IUpgradeLevels
{
    /// <summary>Price of each level in quarks.</summary>
    int[] AdvanceLevelCosts { get; }

    /// <summary>Value of the upgrade at each level.</summary>
    float[] NextLevelBoostValues { get; }

    /// <summary>Price of each level in tachyons.</summary>
    int[] NextLevelTachyonValues { get; }

    int HighestLevel => NextLevelBoostValues.Length - 1;

    /// <summary>Whether there is a next level with a price in both currencies.</summary>
    bool CanAdvance(int level) => level < HighestLevel && level < NextLevelTachyonValues.Length - 1;

    float ValueAt(int level) => NextLevelBoostValues[Math.Clamp(level, 0, HighestLevel)];

    /// <summary>Price of the next level in quarks, or of the highest level if that is reached.</summary>
    int QuarkCostAfter(int level) => AdvanceLevelCosts[Math.Clamp(level + 1, 0, AdvanceLevelCosts.Length - 1)];

    /// <summary>Price of the next level in tachyons, or 0 if there is no next level.</summary>
    int TachyonCostAfter(int level) => CanAdvance(level) ? Math.Max(0, NextLevelTachyonValues[level + 1]) : 0;
}
