/*
 * Connects MachineView to MixerPainter, which supplies mesh and height and draws the built mixer.
 */
namespace Quenvell.Game;

public sealed class MixerView : MachineView
{
    [Service] private readonly MixerPainter _painter = null!;

    protected override Mesh Model => _painter.Table;

    protected override float Height => MixerPainter.Height;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, Clock, Work);
}
