namespace Quenvell.Intro;

/// <summary>Draws the point from which everything comes, as strongly as its animation says.</summary>
public sealed class IntroPoint : DrawnComponent
{
    private IntroPainter _painter = null!;

    public void Init(IntroPainter painter) => _painter = painter;

    public override void Draw(Frame frame) => _painter.DrawPoint(frame, Object.Get<AnimationTweenController>()!.Strength);
}
