namespace Quenvell.Data;

public sealed class PlayableAreaLevelConfiguration : IConfigurationAsset
{
    /// <summary>Radius in tiles.</summary>
    public int TileArea { get; set; }

    /// <summary>Number of hot spots in the area. Counted in advance, since the largest areas have a hundred thousand.</summary>
    public Dictionary<LayerTypeEnum, int> HotSpots { get; set; } = [];

    /// <summary>The price of the level.</summary>
    public Dictionary<ResourceTypeEnum, int> RequiredResourcesToAcquire { get; set; } = [];
}
