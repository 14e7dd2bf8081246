/*
 * Draws the singularity at the origin with the painter that the world view also uses, from a fixed
 * camera position.
 */
namespace Quenvell.UI;

/// <summary>A picture of the singularity.</summary>
public sealed class SingularityPortrait : Portrait
{
    [Service] private readonly SingularityPainter _painter = null!;

    public SingularityPortrait()
    {
        Distance = 100;
        Middle = 2;
        Pitch = 38;
    }

    public override void Draw(Frame frame) => _painter.Draw(frame, Vector3.Zero);
}
