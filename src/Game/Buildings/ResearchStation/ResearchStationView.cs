/*
 * Gives MachineView the station's mesh and height, and leaves drawing the built machine to
 * ResearchStationPainter.
 */
namespace Quenvell.Game;

public sealed class ResearchStationView : MachineView
{
    [Service] private readonly ResearchStationPainter _painter = null!;

    protected override Mesh Model => _painter.Body;

    protected override float Height => ResearchStationPainter.Height;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, Work);
}
