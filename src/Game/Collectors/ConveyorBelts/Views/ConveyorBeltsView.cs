namespace Quenvell.Game;

public sealed class ConveyorBeltsView : DrawnComponent
{
    [Service] private readonly ShownConveyorBelts _belts = null!;
    [Service] private readonly CosmicStringPainter _painter = null!;

    public override void Draw(Frame frame) => _belts.Draw(frame, _painter);

    protected override void Updated() => _belts.Tick();
}
