/*
 * Each frame draws the ground first, then the motes, the former cells, the current cells and at
 * last the glass. The camera's depth sets the height of the ground and its lamps, while the cells
 * come from the state model and take their look from the frame's time.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Draws the glass floor and the depth below it.</summary>
public sealed class MemoryGameFloor : DrawnComponent
{
    private const float Deep = -75;

    /// <summary>Height of the ground when the camera starts to move down.</summary>
    private const float Shallow = -4;

    [Service] private readonly MemoryGameStateModel _model = null!;
    [Service] private readonly MemoryGameCamera _camera = null!;
    [Service] private readonly GroundPainter _ground = null!;
    [Service] private readonly MotePainter _motes = null!;
    [Service] private readonly CellPainter _cells = null!;
    [Service] private readonly ShatteredGlass _glass = null!;

    public MemoryGameStateModel Model => _model;

    public override void Draw(Frame frame)
    {
        // Camera depth 0 gives -4, 0.5 gives -39.5 and 1 gives -75. Lerp does not clamp, so a
        // depth outside 0 to 1 would pass these heights.
        var depth = float.Lerp(Shallow, Deep, _camera.Depth);
        var middle = _camera.Centre with { Y = depth };
        _ground.Draw(frame, [new GroundLamp(middle, 90, new Vector3(0.10f, 0.55f, 1.1f)), new GroundLamp(middle, 35, new Vector3(0.5f, 0.3f, 1.5f))], depth);
        _motes.Draw(frame);
        foreach (var cell in _model.FormerCells) _cells.Draw(frame, CellLook.At(cell, frame.Time));
        foreach (var cell in _model.Cells) _cells.Draw(frame, CellLook.At(cell, frame.Time));
        _glass.Draw(frame);
    }
}
