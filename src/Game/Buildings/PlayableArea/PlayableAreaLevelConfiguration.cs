namespace Quenvell.Data;

/// <summary>A level of the playable area.</summary>
public sealed class PlayableAreaLevelConfiguration : IConfigurationAsset
{
    /// <summary>The radius in tiles.</summary>
    public int TileArea { get; set; }

    /// <summary>What reaching the level costs.</summary>
    public Dictionary<ResourceTypeEnum, int> RequiredResourcesToAcquire { get; set; } = [];
}
