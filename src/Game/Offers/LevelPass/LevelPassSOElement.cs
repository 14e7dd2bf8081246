namespace Quenvell.Data;

/// <summary>What a level of the pass pays.</summary>
public sealed class LevelPassSOElement
{
    /// <summary>For everybody.</summary>
    public LevelPassRewardSO BasicLevelPass { get; set; } = new();

    /// <summary>The second track, open to everybody.</summary>
    public LevelPassRewardSO PremiumLevelPass { get; set; } = new();
}
