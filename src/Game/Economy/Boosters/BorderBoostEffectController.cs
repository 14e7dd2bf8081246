namespace Quenvell.UI;

/// <summary>
/// A border of light around the screen while a booster works for the whole game, in that booster's colour. The border is bright at first, and then little more
/// than a hint, so that the player sees the world as it is.
/// </summary>
public sealed class BorderBoostEffectController : WidgetComponent<Canvas>
{
    private const float Strength = 0.6f;
    private const float Hint = 0.08f;
    private const double SecondsToShow = 0.4;
    private const double SecondsToGreet = 3;
    private const double SecondsToSettle = 1.5;

    [Content] private readonly Panel _upper = null!;
    [Content] private readonly Panel _lower = null!;
    [Content] private readonly Panel _leftSide = null!;
    [Content] private readonly Panel _rightSide = null!;
    [Content] private readonly Panel _line = null!;

    [Service] private readonly GlobalBoosters _boosters = null!;
    [Service] private readonly Tweens _tweens = null!;

    protected override void Created()
    {
        _boosters.Watch(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        var running = _boosters.Running;
        _tweens.Stop(this);
        Fade(Widget.Alpha, running is null ? 0 : Strength, SecondsToShow);
        if (running is null) return;
        Paint(ColourOf(running));
        Fade(Strength, Hint, SecondsToSettle).After(SecondsToGreet);
    }

    private Tween Fade(float start, float end, double seconds) =>
        _tweens.Value(start, end, seconds, alpha => Widget.Alpha = alpha, Object.Lifetime).On(this);

    private void Paint(Colour colour)
    {
        _line.Edge = colour;
        _upper.Glow = _lower.Glow = _leftSide.Glow = _rightSide.Glow = colour;
    }

    private static Colour ColourOf(string booster) => booster switch
    {
        nameof(ResourceTypeEnum.Boost4) => Palette.Cyan,
        nameof(ResourceTypeEnum.Boost10) => Palette.Gold,
        _ => Palette.Violet,
    };
}
