using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Sent before a layer is shown, and also when the current layer is rebuilt.</summary>
public sealed class ChangeLayerSignal
{
    public LayerTypeEnum CurrentLayerType;

    public LayerTypeEnum PreviousLayerType;
}

/// <summary>Requests a layer. The parameters are the JSON of a <see cref="LayerViewJSONDataContainer"/>.</summary>
public sealed class GameECSViewSignal
{
    public GameECSViewTypeEnum GameEcsViewType;

    public string Parameters = "";

    public static GameECSViewSignal For(LayerTypeEnum layer) => new()
    {
        GameEcsViewType = GameECSViewTypeEnum.LayerView,
        Parameters = JsonSerializer.Serialize(new LayerViewJSONDataContainer(layer)),
    };
}

/// <summary>Builds a layer. The parameters are the JSON of a <see cref="LayerControllerJSONDataContainer"/>.</summary>
public sealed class ActivateLayerSignal
{
    public GameECSViewTypeEnum GameEcsViewType;

    public string Parameters = "";
}
