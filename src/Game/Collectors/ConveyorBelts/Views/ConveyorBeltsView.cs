namespace Quenvell.Game;

/// <summary>Shows the cosmic strings of the layer.</summary>
public sealed class ConveyorBeltsView : DrawnComponent
{
    private ShownConveyorBelts _belts = null!;
    private CosmicStringPainter _painter = null!;
    private GameTime _time = null!;

    public void Init(ShownConveyorBelts belts, CosmicStringPainter painter, GameTime time) => (_belts, _painter, _time) = (belts, painter, time);

    public override void Draw(Frame frame) => _belts.Draw(frame, _painter);

    protected override void Updated() => _belts.Tick(_time.Elapsed);
}
