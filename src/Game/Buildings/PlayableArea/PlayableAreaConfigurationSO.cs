namespace Quenvell.Data;

public sealed class PlayableAreaConfigurationSO : IConfigurationAsset
{
    /// <summary>Only these layers have a border.</summary>
    public List<LayerTypeEnum> ActiveLayerTypes { get; set; } = [];

    /// <summary>The index is the level.</summary>
    public List<PlayableAreaLevelConfiguration> PlayableAreaLevels { get; set; } = [];
}
