/*
 * Lets MixerPainter draw the mixer at the origin with work fixed at 1, whatever the machine is
 * doing.
 */
namespace Quenvell.UI;

/// <summary>A picture of the mixer at work.</summary>
public sealed class MixerPortrait : Portrait
{
    [Service] private readonly MixerPainter _painter = null!;

    public MixerPortrait()
    {
        Distance = 92;
        Middle = 9;
        Pitch = 20;
    }

    public override void Draw(Frame frame) => _painter.Draw(frame, Vector3.Zero, frame.Clock, work: 1);
}
