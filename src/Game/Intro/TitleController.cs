namespace Quenvell.Intro;

/// <summary>Shows the game's title for a moment, then leads into the game.</summary>
public sealed class TitleController : SceneComponent
{
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;

    /// <summary>How long the title stays.</summary>
    public float Seconds { get; set; } = 2.5f;

    public void Init(SignalBus signalBus, Waits waits) => (_signalBus, _waits) = (signalBus, waits);

    protected override void Started() => _waits.Start(async () =>
    {
        await _waits.Seconds(Seconds, Object.Lifetime);
        _signalBus.Fire(new IntroSkipSignal());
    });
}
