namespace Quenvell.Intro;

/// <summary>Shows the steps of the intro one after another. A player who closes the game during a step begins with that step next time.</summary>
public sealed class IntroManager(SaveManager saveManager, GameManager game, SignalBus signalBus, Lifetime lifetime, ILogger<IntroManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.IntroManager)
{
    [SaveField(AtLeast = 1)] private int _currentIntroStep = 1;
    [SaveField] private bool _isIntroDone;

    private IReadOnlyList<IntroStep> _introSteps = [];

    /// <summary>Sets the steps and returns whether any of them is still to be shown. If not, the player enters the game at once.</summary>
    public bool Open(IReadOnlyList<IntroStep> introSteps)
    {
        LoadFields();
        _introSteps = introSteps;
        return !IsIntroDone();
    }

    public void Begin()
    {
        signalBus.Subscribe<IntroStepCompletionSignal>(OnIntroStepCompletionSignal, lifetime);
        StartIntroStep();
    }

    private bool IsIntroDone()
    {
        if (game.GameStates.SkipIntro || _isIntroDone) SkipIntro();
        else if (_currentIntroStep > _introSteps.Count) CompleteIntro();
        else return false;
        return true;
    }

    private void StartIntroStep() => _introSteps[_currentIntroStep - 1].Object.Active = true;

    private void OnIntroStepCompletionSignal()
    {
        _currentIntroStep++;
        SaveFields(forceImmediateWrite: true);
        if (IsIntroDone()) return;
        _introSteps[_currentIntroStep - 2].Object.Active = false;
        StartIntroStep();
    }

    private void SkipIntro()
    {
        logger.LogInformation("[Intro] Skip");
        signalBus.Fire<IntroSkipSignal>();
    }

    private void CompleteIntro()
    {
        logger.LogInformation("[Intro] Complete");
        _isIntroDone = true;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire<IntroCompletionSignal>();
    }
}
