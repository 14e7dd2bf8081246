/*
 * Connects StructureView to HorizonPainter, which supplies mesh and height and draws the built
 * structure at its place.
 */
namespace Quenvell.Game;

/// <summary>Shows the horizon structure.</summary>
public sealed class HorizonView : StructureView
{
    [Service] private readonly HorizonPainter _painter = null!;

    protected override Mesh Model => _painter.Body;

    protected override float Height => HorizonPainter.Height;

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place);
}
