/*
 * Draws the pilot with a painter of its own, so its gold parts and missing shadow are set apart
 * from the registered painter. Each update moves the motion on, and drawing hands its previous and
 * current state to the painter.
 */
namespace Quenvell.UI;

/// <summary>Shows the astronaut as he floats in his suit.</summary>
public sealed class SuitPortrait : Portrait
{
    private readonly PilotMotion _motion = new();
    private PilotPainter _painter = null!;
    private GameTime _time = null!;

    public SuitPortrait() => (Distance, Pitch, FieldOfView) = (52, 12, 17);

    /// <summary>What shines of it.</summary>
    public SuitPartsEnum Gold { set => _painter.Gold = value; }

    /// <summary>
    /// Must run before Gold is set or the portrait is drawn, since both use the painter made here.
    /// </summary>
    public void Init(RenderAssets assets, GameTime time) => (_painter, _time) = (new PilotPainter(assets) { HasShadow = false }, time);

    public override void Draw(Frame frame) => _painter.Draw(frame, _motion.Before, _motion.Now);

    protected override void Enabled()
    {
        base.Enabled();
        _motion.Jump(default);
    }

    protected override void Updated() => _motion.Tick(PilotView.Hover(default, _time.Elapsed) / 4, default);
}
