namespace Quenvell.Game;

/// <summary>The layer that a view should show.</summary>
public readonly record struct LayerViewJSONDataContainer(LayerTypeEnum LayerType);

/// <summary>The layer to build and the one before it.</summary>
public readonly record struct LayerControllerJSONDataContainer(LayerTypeEnum CurrentLayerType, LayerTypeEnum PreviousLayerType);
