namespace Quenvell.Game;

/// <summary>Shows the med pod.</summary>
public sealed class MedPodView : StructureView
{
    private MedPodPainter _painter = null!;

    protected override Mesh Model => _painter.Body;

    protected override float Height => MedPodPainter.Height;

    public void Init(MedPodPainter painter) => _painter = painter;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, 0, 0);
}
