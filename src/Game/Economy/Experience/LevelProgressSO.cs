namespace Quenvell.Data;

/// <summary>The player's levels.</summary>
public sealed class LevelProgressSO : IConfigurationAsset
{
    /// <summary>The experience that it takes to leave a level.</summary>
    public Dictionary<int, int> LevelRequirements { get; set; } = [];
}
