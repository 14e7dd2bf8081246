namespace Quenvell.UI;

/// <summary>A border of light around the screen while a booster works on the whole game, in that booster's colour.</summary>
public sealed class BorderBoostEffectController : SceneComponent
{
    private const float Strength = 0.6f;
    private const double SecondsToShow = 0.4;

    [Content] private readonly Panel _upper = null!;
    [Content] private readonly Panel _lower = null!;
    [Content] private readonly Panel _leftSide = null!;
    [Content] private readonly Panel _rightSide = null!;
    [Content] private readonly Panel _line = null!;

    private TimeManager _timeManager = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;

    public void Init(TimeManager timeManager, SignalBus signalBus, Tweens tweens) => (_timeManager, _signalBus, _tweens) = (timeManager, signalBus, tweens);

    protected override void Created()
    {
        _signalBus.Subscribe<RegisterTimeSignal>(signal => OnTimer(signal.Id), Object.Lifetime);
        _signalBus.Subscribe<UpdateTimeSignal>(signal => OnTimer(signal.Id), Object.Lifetime);
        _signalBus.Subscribe<RemoveTimeSignal>(signal => OnTimer(signal.CompletedActionTypeID), Object.Lifetime);
        Refresh();
    }

    private void OnTimer(CompletedActionTypeEnum kind)
    {
        if (kind == CompletedActionTypeEnum.Boost) Refresh();
    }

    private void Refresh()
    {
        var canvas = (Canvas)Object;
        var running = GlobalBoosters.FindRunning(_timeManager);
        if (running is not null) Paint(ColourOf(running));
        _tweens.Value(canvas.Alpha, running is null ? 0 : Strength, SecondsToShow, alpha => canvas.Alpha = alpha, Object.Lifetime);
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
