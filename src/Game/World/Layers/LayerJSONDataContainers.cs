namespace Quenvell.Game;

/// <summary>The layer that a view is asked to show.</summary>
public readonly record struct LayerViewJSONDataContainer(LayerTypeEnum LayerType);

/// <summary>The layer to be built and the one shown before it.</summary>
public readonly record struct LayerControllerJSONDataContainer(LayerTypeEnum CurrentLayerType, LayerTypeEnum PreviousLayerType);
