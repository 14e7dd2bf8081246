namespace Quenvell.Intro;

/// <summary>Draws the point from which everything comes, as strongly as its animation says.</summary>
public sealed class IntroPoint : DrawnComponent
{
    [Service] private readonly IntroPainter _painter = null!;

    public override void Draw(Frame frame) => _painter.DrawPoint(frame, Object.Get<AnimationTweenController>()!.Strength);
}
