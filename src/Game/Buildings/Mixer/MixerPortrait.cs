namespace Quenvell.UI;

/// <summary>A picture of the mixer at work.</summary>
public sealed class MixerPortrait : Portrait
{
    private MixerPainter _painter = null!;

    public MixerPortrait()
    {
        Distance = 92;
        Middle = 9;
        Pitch = 20;
    }

    public void Init(MixerPainter painter) => _painter = painter;

    public override void Draw(Frame frame) => _painter.Draw(frame, Vector3.Zero, frame.Clock, work: 1);
}
