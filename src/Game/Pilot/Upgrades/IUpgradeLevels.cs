namespace Quenvell.Data;

/// <summary>The levels of something that can be upgraded. The index is the level; level 0 is where it starts.</summary>
public interface IUpgradeLevels
{
    /// <summary>What reaching a level costs in quarks.</summary>
    int[] AdvanceLevelCosts { get; }

    /// <summary>What the upgrade is worth at a level.</summary>
    float[] NextLevelBoostValues { get; }

    /// <summary>What reaching a level costs in tachyons.</summary>
    int[] NextLevelTachyonValues { get; }

    int HighestLevel => NextLevelBoostValues.Length - 1;

    /// <summary>Prices are only known as far as both currencies name them.</summary>
    bool CanAdvance(int level) => level < HighestLevel && level < NextLevelTachyonValues.Length - 1;

    float ValueAt(int level) => NextLevelBoostValues[Math.Clamp(level, 0, HighestLevel)];

    /// <summary>The price of the next level in quarks, or of the highest one for who has it.</summary>
    int QuarkCostAfter(int level) => AdvanceLevelCosts[Math.Clamp(level + 1, 0, AdvanceLevelCosts.Length - 1)];

    /// <summary>The price of the next level in tachyons; 0 where there is none.</summary>
    int TachyonCostAfter(int level) => CanAdvance(level) ? Math.Max(0, NextLevelTachyonValues[level + 1]) : 0;
}
