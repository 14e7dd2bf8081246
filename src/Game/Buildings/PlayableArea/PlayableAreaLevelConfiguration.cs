namespace Quenvell.Data;

public sealed class PlayableAreaLevelConfiguration : IConfigurationAsset
{
    /// <summary>Radius in tiles.</summary>
    public int TileArea { get; set; }

    /// <summary>The price of the level.</summary>
    public Dictionary<ResourceTypeEnum, int> RequiredResourcesToAcquire { get; set; } = [];
}
