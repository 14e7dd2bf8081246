namespace Quenvell.Game;

public sealed class MemoryFloorView : StructureView
{
    private MemoryFloorPainter _painter = null!;

    protected override Mesh Model => _painter.Body;

    protected override float Height => MemoryFloorPainter.Height;

    public void Init(MemoryFloorPainter painter) => _painter = painter;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, Size);
}
