namespace Quenvell.Intro;

/// <summary>Shows the game's title for a moment, with its music, then leads into the game.</summary>
public sealed class TitleController : SceneComponent
{
    private GameManager _gameManager = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;

    /// <summary>How long the title stays.</summary>
    public float Seconds { get; set; } = 2.5f;

    public void Init(GameManager gameManager, SignalBus signalBus, Waits waits) => (_gameManager, _signalBus, _waits) = (gameManager, signalBus, waits);

    protected override void Started()
    {
        if (_gameManager.GameStates.SkipIntro) _signalBus.Fire<IntroSkipSignal>();
        else _waits.Start(ShowTitle);
    }

    private async Task ShowTitle()
    {
        _signalBus.Fire<AudioBackgroundIntroSignal>();
        await _waits.Seconds(Seconds, Object.Lifetime);
        _signalBus.Fire<IntroSkipSignal>();
    }
}
