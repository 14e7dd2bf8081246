namespace Quenvell.Data;

public sealed class LevelPassSOElement
{
    public LevelPassRewardSO BasicLevelPass { get; set; } = new();

    /// <summary>A second reward, which every player can claim as well.</summary>
    public LevelPassRewardSO PremiumLevelPass { get; set; } = new();
}
