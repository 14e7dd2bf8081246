namespace Quenvell.Game;

public sealed class MixerView : MachineView
{
    private MixerPainter _painter = null!;

    protected override Mesh Model => _painter.Table;

    protected override float Height => MixerPainter.Height;

    public void Init(MixerPainter painter) => _painter = painter;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, Clock, Work, Size);
}
