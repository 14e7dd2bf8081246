namespace Quenvell.Data;

/// <summary>How far the player can go.</summary>
public sealed class PlayableAreaConfigurationSO : IConfigurationAsset
{
    /// <summary>The layers that have a boundary.</summary>
    public List<LayerTypeEnum> ActiveLayerTypes { get; set; } = [];

    /// <summary>The index is the level.</summary>
    public List<PlayableAreaLevelConfiguration> PlayableAreaLevels { get; set; } = [];
}
