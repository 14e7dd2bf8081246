namespace Quenvell.Intro;

/// <summary>Draws the young universe, with the pilot above it.</summary>
public sealed class IntroYoungUniverse : DrawnComponent
{
    private static readonly Vector3 Middle = new(0, -11, 0);

    private readonly PilotMotion _motion = new();
    private IntroPainter _painter = null!;
    private PilotPainter _pilot = null!;
    private GameTime _time = null!;

    public void Init(IntroPainter painter, RenderAssets assets, GameTime time)
    {
        (_painter, _time) = (painter, time);
        _pilot = new PilotPainter(assets) { HasShadow = false };
    }

    public override void Draw(Frame frame)
    {
        _painter.DrawYoungUniverse(frame, Middle);
        _pilot.Draw(frame, _motion.Before, _motion.Now);
    }

    protected override void Enabled()
    {
        _motion.Jump(PilotView.Hover(Vector3.Zero, _time.Elapsed));
        base.Enabled();
    }

    protected override void Updated() => _motion.Tick(PilotView.Hover(Vector3.Zero, _time.Elapsed), Vector3.Zero);
}
