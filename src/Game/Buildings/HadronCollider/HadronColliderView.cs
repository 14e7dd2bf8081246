namespace Quenvell.Game;

/// <summary>Shows the collider.</summary>
public sealed class HadronColliderView : StructureView
{
    private HadronColliderPainter _painter = null!;

    protected override Mesh Model => _painter.Body;

    protected override float Height => HadronColliderPainter.Height;

    public void Init(HadronColliderPainter painter) => _painter = painter;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, default, Size);
}
