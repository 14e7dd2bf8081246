namespace Quenvell.Data;

/// <summary>The heat under the layers.</summary>
public sealed class HeatMapConfigurationSO : IConfigurationAsset
{
    /// <summary>From the middle to the end of the world.</summary>
    public int TilesToWorldBorder { get; set; } = 64;

    /// <summary>As many more beyond it, so that no place of the noise comes twice.</summary>
    public int TilesToWorldBorderSaveZone { get; set; } = 16;

    /// <summary>The layers that have hot spots.</summary>
    public Dictionary<LayerTypeEnum, HeatMapLayerConfigurationSO> Layers { get; set; } = [];
}

/// <summary>The heat under one layer.</summary>
public sealed class HeatMapLayerConfigurationSO : IConfigurationAsset
{
    /// <summary>Measured places along a tile.</summary>
    public int HeatMapTileSubdivisions { get; set; } = 64;

    public PerlinHeatMapGeneratorSO Generator { get; set; } = new();
}
