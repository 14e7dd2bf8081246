namespace Quenvell.Data;

public sealed class LevelProgressSO : IConfigurationAsset
{
    /// <summary>The experience that it takes to leave each level.</summary>
    public Dictionary<int, int> LevelRequirements { get; set; } = [];
}
