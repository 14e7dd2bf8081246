using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Stores the current and the previous layer, and sends the signals that build a requested layer.</summary>
public sealed class GameECSViewsManager(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public GameECSViewTypeEnum CurrentGameEcsViewType { get; private set; }

    public LayerTypeEnum CurrentLayerType { get; private set; } = LayerTypeEnum.QGP;

    public bool IsInSpace => CurrentLayerType == LayerTypeEnum.Space;

    public LayerTypeEnum PreviousLayerType { get; private set; } = LayerTypeEnum.QGP;

    /// <summary>The tile below the middle of the picture.</summary>
    public Vector2Int CurrentTilePosition { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<GameECSViewSignal>(OnViewRequested, lifetime);
        signalBus.Subscribe<ChangeTileSignal>(OnTileChanged, lifetime);
    }

    private void OnViewRequested(GameECSViewSignal signal)
    {
        var layer = JsonSerializer.Deserialize<LayerViewJSONDataContainer>(signal.Parameters).LayerType;
        CurrentGameEcsViewType = signal.GameEcsViewType;
        PreviousLayerType = CurrentLayerType;
        CurrentLayerType = layer;
        if (signal.GameEcsViewType == GameECSViewTypeEnum.LayerView)
            signalBus.Fire(new ChangeLayerSignal { CurrentLayerType = CurrentLayerType, PreviousLayerType = PreviousLayerType });
        signalBus.Fire(new ActivateLayerSignal
        {
            GameEcsViewType = signal.GameEcsViewType,
            Parameters = JsonSerializer.Serialize(new LayerControllerJSONDataContainer(CurrentLayerType, PreviousLayerType)),
        });
    }

    private void OnTileChanged(ChangeTileSignal signal) => CurrentTilePosition = signal.TilePosition;
}
