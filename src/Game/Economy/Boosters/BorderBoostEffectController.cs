/*
 * Fades a border in or out and tints it when GlobalBoosters reports a change of a booster's timer.
 * Created also refreshes once by itself, so a booster that already runs is shown without waiting
 * for a signal.
 */
namespace Quenvell.UI;

/// <summary>A border of light around the screen while a booster runs, in that booster's colour.</summary>
public sealed class BorderBoostEffectController : WidgetComponent<Canvas>
{
    private const float Strength = 0.6f;
    private const double SecondsToShow = 0.4;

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
        // The earlier fade has to stop first, or two would write the same alpha. The new one
        // starts from the alpha reached so far.
        _tweens.Stop(this);
        _tweens.Value(Widget.Alpha, running is null ? 0 : Strength, SecondsToShow, alpha => Widget.Alpha = alpha, Object.Lifetime).On(this);
        // When no booster runs, the last colour is kept, so the border fades out in it.
        if (running is not null) Paint(ColourOf(running));
    }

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
