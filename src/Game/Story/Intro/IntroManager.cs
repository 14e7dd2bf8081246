namespace Quenvell.Intro;

/// <summary>Shows the intro's steps one after another. Who closes the game in one of them begins with that one again.</summary>
public sealed class IntroManager(SaveManager saveManager, GameManager gameManager, SignalBus signalBus, Lifetime lifetime, ILogger<IntroManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.IntroManager)
{
    [SaveField(AtLeast = 1)] private int _currentIntroStep = 1;
    [SaveField] private bool _isIntroDone;

    private IReadOnlyList<IntroStep> _introSteps = [];

    /// <summary>The player has been in the game before.</summary>
    public bool IsSeen
    {
        get
        {
            LoadFields();
            return _isIntroDone;
        }
    }

    /// <summary>Takes what there is to show, and says whether any of it is still to come. If not, the way into the game is free.</summary>
    public bool Open(IReadOnlyList<IntroStep> introSteps)
    {
        LoadFields();
        _introSteps = introSteps;
        return !IsIntroDone();
    }

    public void Begin()
    {
        signalBus.Subscribe<IntroStepCompletionSignal>(OnIntroStepCompletionSignal, lifetime);
        _introSteps[_currentIntroStep - 1].IsKnown = _currentIntroStep > 1;
        StartIntroStep();
    }

    private bool IsIntroDone()
    {
        if (gameManager.GameStates.SkipIntro || _isIntroDone) SkipIntro();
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
