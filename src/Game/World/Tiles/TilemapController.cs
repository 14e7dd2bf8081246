namespace Quenvell.Game;

/// <summary>Sends a signal when the middle of the picture moves to another tile, and tells the size of tiles.</summary>
public sealed class TilemapController : SceneComponent
{
    private SignalBus _signalBus = null!;
    private GameECSViewsManager _views = null!;
    private TilesSettings _settings = null!;
    private Waits _waits = null!;
    private Vector2Int _previousTilePosition;

    public void Init(SignalBus signalBus, GameECSViewsManager views, TilesSettings settings, Waits waits) =>
        (_signalBus, _views, _settings, _waits) = (signalBus, views, settings, waits);

    protected override void Created()
    {
        _signalBus.Subscribe<JoystickMoveSignal>(OnMove, Object.Lifetime);
        _signalBus.Subscribe<SubSceneLoadedSignal>(OnSubSceneLoaded, Object.Lifetime);
    }

    private void OnMove(JoystickMoveSignal signal)
    {
        if (_views.CurrentGameEcsViewType != GameECSViewTypeEnum.LayerView) return;
        var tile = GridUtils.WorldToTilePosition(_settings.GridSize, signal.CameraCenterPosition);
        if (tile == _previousTilePosition) return;
        _previousTilePosition = tile;
        _signalBus.Fire(new ChangeTileSignal { TilePosition = tile });
    }

    private void OnSubSceneLoaded() => _waits.Start(async () =>
    {
        await _waits.EndOfTick(Object.Lifetime);
        _signalBus.Fire(new InitializeGridSizeSignal { GridWidth = _settings.GridWidth, GridHeight = _settings.GridHeight });
    });
}
