namespace Quenvell.Intro;

/// <summary>Draws the explosion, which starts when the component is enabled.</summary>
public sealed class IntroExplosion : DrawnComponent
{
    [Service] private readonly IntroPainter _painter = null!;
    [Service] private readonly GameTime _time = null!;

    private double _startedAt;

    public override void Draw(Frame frame) => _painter.DrawExplosion(frame, (float)Math.Max(0, frame.Time - _startedAt));

    protected override void Enabled()
    {
        base.Enabled();
        _startedAt = _time.Elapsed;
    }
}
