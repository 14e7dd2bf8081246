using System.Text.Json;

namespace Quenvell.Game;

/// <summary>A layer is about to be shown; also sent when the shown one is built anew.</summary>
public sealed class ChangeLayerSignal
{
    public LayerTypeEnum CurrentLayerType;

    public LayerTypeEnum PreviousLayerType;
}

/// <summary>Asks for a layer. The parameters are the JSON of a <see cref="LayerViewJSONDataContainer"/>.</summary>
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

/// <summary>Has a layer built. The parameters are the JSON of a <see cref="LayerControllerJSONDataContainer"/>.</summary>
public sealed class ActivateLayerSignal
{
    public GameECSViewTypeEnum GameEcsViewType;

    public string Parameters = "";
}
