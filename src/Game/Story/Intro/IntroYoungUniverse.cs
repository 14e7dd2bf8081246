namespace Quenvell.Intro;

/// <summary>Draws the young universe, with the pilot above it.</summary>
public sealed class IntroYoungUniverse : DrawnComponent
{
    private static readonly Vector3 Middle = new(0, -11, 0);

    /// <summary>The pilot hovers a little below the middle, and less than usual, since there isn't much room between the title and the greeting.</summary>
    private const float PilotHeight = -1.4f, Hovering = 0.3f;

    [Service] private readonly IntroPainter _painter = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private readonly PilotMotion _motion = new();
    private PilotPainter _pilot = null!;

    private Vector3 PilotPlace => new Vector3(0, PilotHeight, 0) + Hovering * PilotView.Hover(Vector3.Zero, _time.Elapsed);

    public override void Draw(Frame frame)
    {
        _painter.DrawYoungUniverse(frame, Middle);
        _pilot.Draw(frame, _motion.Before, _motion.Now);
    }

    protected override void Created() => _pilot = new PilotPainter(_assets) { HasShadow = false };

    protected override void Enabled()
    {
        _motion.Jump(PilotPlace);
        base.Enabled();
    }

    protected override void Updated() => _motion.Tick(PilotPlace, Vector3.Zero);
}
