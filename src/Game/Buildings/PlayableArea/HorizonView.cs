namespace Quenvell.Game;

/// <summary>Shows the horizon structure.</summary>
public sealed class HorizonView : StructureView
{
    private HorizonPainter _painter = null!;

    protected override Mesh Model => _painter.Body;

    protected override float Height => HorizonPainter.Height;

    public void Init(HorizonPainter painter) => _painter = painter;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place);
}
