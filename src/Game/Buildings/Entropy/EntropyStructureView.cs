namespace Quenvell.Game;

/// <summary>Shows the entropy structure.</summary>
public sealed class EntropyStructureView : StructureView
{
    private EntropyStructurePainter _painter = null!;

    protected override GroundLamp? Lamp => EntropyStructurePainter.Lamp(Place);

    public void Init(EntropyStructurePainter painter) => _painter = painter;

    protected override void DrawSite(Frame frame, in DrawnSite site) => _painter.DrawSite(frame, site);

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, 0);
}
