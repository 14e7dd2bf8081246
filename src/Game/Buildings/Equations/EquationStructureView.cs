namespace Quenvell.Game;

/// <summary>Shows the equation structure.</summary>
public sealed class EquationStructureView : StructureView
{
    private EquationStructurePainter _painter = null!;

    protected override GroundLamp? Lamp => EquationStructurePainter.Lamp(Place);

    public void Init(EquationStructurePainter painter) => _painter = painter;

    protected override void DrawSite(Frame frame, in DrawnSite site) => _painter.DrawSite(frame, site);

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, 0, 1);
}
