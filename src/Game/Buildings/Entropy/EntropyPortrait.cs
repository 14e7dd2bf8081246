namespace Quenvell.UI;

/// <summary>A picture of the entropy structure with all numbers found.</summary>
public sealed class EntropyPortrait : Portrait
{
    private const float Numbers = 6;

    [Service] private readonly EntropyStructurePainter _painter = null!;

    public EntropyPortrait()
    {
        Distance = 84;
        Middle = 11;
        Pitch = 20;
    }

    public override void Draw(Frame frame) => _painter.Draw(frame, Vector3.Zero, Numbers);
}
