using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Knows which layer is shown and which was before, and turns requests for a layer into the signals that build it.</summary>
public sealed class GameECSViewsManager(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public GameECSViewTypeEnum CurrentGameEcsViewType { get; private set; }

    public LayerTypeEnum CurrentLayerType { get; private set; } = LayerTypeEnum.QGP;

    public LayerTypeEnum PreviousLayerType { get; private set; } = LayerTypeEnum.QGP;

    /// <summary>Below the middle of the picture, which begins over the first tile.</summary>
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
        (PreviousLayerType, CurrentLayerType) = (CurrentLayerType, layer);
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
