namespace Quenvell.Game;

/// <summary>Stores the current layer, and sends the signals that build a requested layer.</summary>
public sealed class GameECSViewsManager(SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public GameECSViewTypeEnum CurrentGameEcsViewType { get; private set; }

    public LayerTypeEnum CurrentLayerType { get; private set; } = LayerTypeEnum.QGP;

    public bool IsInSpace => CurrentLayerType == LayerTypeEnum.Space;

    /// <summary>The tile below the middle of the picture.</summary>
    public Vector2Int CurrentTilePosition { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<GameECSViewSignal>(OnViewRequested, lifetime);
        signalBus.Subscribe<ChangeTileSignal>(OnTileChanged, lifetime);
    }

    private void OnViewRequested(GameECSViewSignal signal)
    {
        var previous = CurrentLayerType;
        (CurrentGameEcsViewType, CurrentLayerType) = (signal.GameEcsViewType, signal.LayerType);
        if (signal.GameEcsViewType == GameECSViewTypeEnum.LayerView)
            signalBus.Fire(new ChangeLayerSignal { CurrentLayerType = CurrentLayerType, PreviousLayerType = previous });
        signalBus.Fire(new ActivateLayerSignal { GameEcsViewType = signal.GameEcsViewType, LayerType = CurrentLayerType });
    }

    private void OnTileChanged(ChangeTileSignal signal) => CurrentTilePosition = signal.TilePosition;
}
