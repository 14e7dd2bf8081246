namespace Quenvell.Game;

public sealed class ConveyorBeltsView : DrawnComponent
{
    private ShownConveyorBelts _belts = null!;
    private CosmicStringPainter _painter = null!;

    public void Init(ShownConveyorBelts belts, CosmicStringPainter painter) => (_belts, _painter) = (belts, painter);

    public override void Draw(Frame frame) => _belts.Draw(frame, _painter);

    protected override void Updated() => _belts.Tick();
}
