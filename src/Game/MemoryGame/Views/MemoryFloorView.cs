namespace Quenvell.Game;

public sealed class MemoryFloorView : StructureView
{
    [Service] private readonly MemoryFloorPainter _painter = null!;

    protected override Mesh Model => _painter.Body;

    protected override float Height => MemoryFloorPainter.Height;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place);
}
