namespace Quenvell.Data;

/// <summary>Settings of the heat maps, from which hot spots are generated.</summary>
public sealed class HeatMapConfigurationSO : IConfigurationAsset
{
    /// <summary>Number of tiles from the middle to the border of the world.</summary>
    public int TilesToWorldBorder { get; set; } = 64;

    /// <summary>Number of additional tiles beyond the border, so that no part of the noise is used twice.</summary>
    public int TilesToWorldBorderSaveZone { get; set; } = 16;

    /// <summary>Only these layers have hot spots.</summary>
    public Dictionary<LayerTypeEnum, HeatMapLayerConfigurationSO> Layers { get; set; } = [];
}

public sealed class HeatMapLayerConfigurationSO : IConfigurationAsset
{
    /// <summary>Number of measured points along each side of a tile.</summary>
    public int HeatMapTileSubdivisions { get; set; } = 64;

    public PerlinHeatMapGeneratorSO Generator { get; set; } = new();
}
