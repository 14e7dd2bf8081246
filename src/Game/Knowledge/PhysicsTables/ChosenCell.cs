namespace Quenvell.Game;

/// <summary>Lets the arrow keys and WASD choose a cell of a collection table, and Enter and Space press it. The frame shows which one it is.</summary>
public sealed class ChosenCell : WidgetComponent<TableTexts>
{
    private const float SecondsToFollow = 0.3f;

    /// <summary>The camera follows if cells are smaller than this many pixels, or the cell is farther from the middle than this share of the picture.</summary>
    private const float SmallestCell = 30, Farthest = 0.45f;

    /// <summary>Cells in the same row or column come first. Others count as this much farther away.</summary>
    private const float Elsewhere = 1000;

    [Content] private readonly Widget _frame = null!;

    [Service] private readonly IHost _host = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly GameInputModel _input = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private PhysicsTableCameraPresenter _camera = null!;
    private TableTile? _chosen;

    private Vector2 Origin => new(Object.WorldPosition.X, Object.WorldPosition.Y);

    protected override void Created() => _camera = Object.GetInParents<PhysicsTableCameraPresenter>()!;

    protected override void Updated()
    {
        if (_pointer.TakesKeys || _input.IsBlocked || _windows.Top is not null) return;
        foreach (ref readonly var input in _host.Events)
        {
            if (input.Kind == InputEventKind.PointerDown) Choose(null);
            if (input.Kind != InputEventKind.KeyDown) continue;
            if (KeyPointer.DirectionOf(input.Key) is { } way) Choose(Find(way * new Vector2(1, -1)) ?? _chosen);
            else if (_chosen is { } cell && !input.Again && KeyPointer.IsConfirming(input.Key))
                _signalBus.Fire(new OpenElementInfoSignal { Place = Origin + cell.Place });
        }
    }

    /// <summary>Returns the next cell in this direction. The first one is a find near the middle of the picture.</summary>
    private TableTile? Find(Vector2 way)
    {
        if (_chosen is not { } last)
        {
            return Widget.Tiles.OrderBy(static cell => !cell.IsFound).ThenBy(cell => Vector2.Distance(Origin + cell.Place, _camera.CameraPosition))
                .FirstOrDefault();
        }

        return Widget.Tiles.Where(cell => Vector2.Dot(cell.Place - last.Place, way) > last.Size / 2).MinBy(cell =>
        {
            var ahead = Vector2.Dot(cell.Place - last.Place, way);
            var aside = Vector2.Distance(cell.Place, last.Place + ahead * way);
            return ahead + (aside < last.Size / 2 ? 0 : Elsewhere + 2 * aside);
        });
    }

    private void Choose(TableTile? cell)
    {
        _chosen = cell;
        _frame.Active = cell is not null;
        if (cell is null) return;
        TableTexts.Cover(_frame, cell);
        var place = Origin + cell.Place;
        var aside = Vector2.Abs(place - _camera.CameraPosition) / _camera.GetCameraWorldSize;
        if (_camera.CellSize < SmallestCell || Math.Max(aside.X, aside.Y) > Farthest) _camera.MoveTo(_camera.KeepToTable(place), SecondsToFollow);
    }
}
