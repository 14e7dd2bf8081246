namespace Quenvell.Game;

/// <summary>Turns experience into levels. Experience beyond a level counts towards the next, but at the highest level it is lost.</summary>
public sealed class ExperienceManager(
    SaveManager saveManager, SignalBus signalBus, Lifetime lifetime, LevelProgressSO levelProgress, ILogger<ExperienceManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.PlayerProgress), IInitializable
{
    [SaveField] private int _currentPlayerLevel;
    [SaveField] private int _currentExperience;

    public int CurrentPlayerLevel => _currentPlayerLevel;

    /// <summary>How full the experience bar is, from 0 to 1.</summary>
    public float ExperienceRatio => Math.Min(1, (float)_currentExperience / Requirement);

    public bool IsMaxLevel => _currentPlayerLevel >= levelProgress.LevelRequirements.Count - 1;

    private int Requirement => levelProgress.LevelRequirements[Math.Min(_currentPlayerLevel, levelProgress.LevelRequirements.Count - 1)];

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<ExperienceSignal>(OnExperience, lifetime);
    }

    private void OnExperience(ExperienceSignal signal)
    {
        var gained = signal.Experience;
        while (!IsMaxLevel)
        {
            var experience = GenericUtils.Add(_currentExperience, gained);
            var requirement = Requirement;
            if (experience < requirement)
            {
                _currentExperience = experience;
                ShowProgress();
                return;
            }

            gained = experience - requirement;
            ReachNextLevel();
        }
    }

    private void ReachNextLevel()
    {
        _currentPlayerLevel++;
        _currentExperience = 0;
        logger.LogInformation("Current player level: {Level}", _currentPlayerLevel);
        signalBus.Fire(new PopupInformationSignal { PopupWindowType = (PopupWindowTypeEnum)_currentPlayerLevel });
        signalBus.Fire(new LevelUpSignal { CurrentLevel = _currentPlayerLevel });
        if (IsMaxLevel) ShowProgress();
        else SaveFields(forceImmediateWrite: false);
    }

    private void ShowProgress()
    {
        signalBus.Fire(new UpdateLevelProgressViewsSignal { Ratio = ExperienceRatio });
        SaveFields(forceImmediateWrite: false);
    }
}
