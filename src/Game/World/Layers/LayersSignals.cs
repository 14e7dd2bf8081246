namespace Quenvell.Game;

/// <summary>Sent before a layer is shown, and also when the current layer is rebuilt.</summary>
public sealed class ChangeLayerSignal
{
    public LayerTypeEnum CurrentLayerType;

    public LayerTypeEnum PreviousLayerType;
}

/// <summary>Requests a layer.</summary>
public sealed class GameECSViewSignal
{
    public GameECSViewTypeEnum GameEcsViewType;

    public LayerTypeEnum LayerType;

    public static GameECSViewSignal For(LayerTypeEnum layer) => new() { GameEcsViewType = GameECSViewTypeEnum.LayerView, LayerType = layer };
}

/// <summary>Builds the current layer.</summary>
public sealed class ActivateLayerSignal
{
    public GameECSViewTypeEnum GameEcsViewType;

    public LayerTypeEnum LayerType;
}
