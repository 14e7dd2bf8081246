/*
 * Turns camera movement into tile changes. OnMove converts the camera's centre to a tile and fires
 * only when that differs from the last one sent. Separately, loading the sub-scene triggers one
 * signal with the tile size.
 */
namespace Quenvell.Game;

/// <summary>Sends a signal when the middle of the picture moves to another tile, and tells the size of tiles.</summary>
public sealed class TilemapController : SceneComponent
{
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly TilesSettings _settings = null!;
    [Service] private readonly Waits _waits = null!;

    /// <summary>
    /// Starts as tile (0, 0), so moves within that tile send nothing until another tile has been
    /// reached.
    /// </summary>
    private Vector2Int _previousTilePosition;

    protected override void Created()
    {
        _signalBus.Subscribe<JoystickMoveSignal>(OnMove, Object.Lifetime);
        _signalBus.Subscribe<SubSceneLoadedSignal>(OnSubSceneLoaded, Object.Lifetime);
    }

    private void OnMove(JoystickMoveSignal signal)
    {
        // Returns before the tile is stored, so back in the layer view the comparison is still
        // with the last tile sent.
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
