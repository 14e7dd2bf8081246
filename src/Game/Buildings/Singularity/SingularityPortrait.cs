namespace Quenvell.UI;

/// <summary>A picture of the singularity.</summary>
public sealed class SingularityPortrait : Portrait
{
    private SingularityPainter _painter = null!;

    public SingularityPortrait()
    {
        Distance = 100;
        Middle = 2;
        Pitch = 38;
    }

    public void Init(SingularityPainter painter) => _painter = painter;

    public override void Draw(Frame frame) => _painter.Draw(frame, Vector3.Zero);
}
