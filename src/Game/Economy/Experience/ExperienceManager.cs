namespace Quenvell.Game;

/// <summary>Turns experience into levels. Experience beyond a level counts towards the next, but at the highest level it is lost.</summary>
public sealed class ExperienceManager(
    SaveManager saveManager, SignalBus signalBus, Lifetime lifetime, LevelProgressSO levelProgress, ILogger<ExperienceManager> logger)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.PlayerProgress), IInitializable
{
    [SaveField] private int _currentPlayerLevel;
    [SaveField] private int _currentExperience;
    [SaveField] private bool _awaitsCelebration;

    public int CurrentPlayerLevel => _currentPlayerLevel;

    /// <summary>How full the experience bar is, from 0 to 1.</summary>
    public float ExperienceRatio => Math.Min(1, (float)_currentExperience / Requirement);

    /// <summary>
    /// Experience that is missing for the next level. This is at least 1, even if the level took more in the version that wrote the save. The next gain then
    /// ends the level.
    /// </summary>
    public int MissingExperience => IsMaxLevel ? 0 : Math.Max(1, Requirement - _currentExperience);

    public bool IsMaxLevel => _currentPlayerLevel >= levelProgress.LevelRequirements.Count - 1;

    /// <summary>Whether the player has not seen the celebration of their new level yet.</summary>
    public bool AwaitsCelebration => _awaitsCelebration;

    /// <summary>The experience that the present level takes in total.</summary>
    public int Requirement => levelProgress.LevelRequirements[Math.Min(_currentPlayerLevel, levelProgress.LevelRequirements.Count - 1)];

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<ExperienceSignal>(OnExperience, lifetime);
    }

    public void NoteCelebration()
    {
        _awaitsCelebration = false;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Counts levels. For the next level, counts its experience as the ring with the player's level does.</summary>
    public MissionProgress ProgressTo(int level) =>
        level == _currentPlayerLevel + 1 ? new(_currentExperience, Requirement) : new(Math.Min(_currentPlayerLevel, level), level);

    /// <summary>Pays a part of the present level, so that a great deed is worth as much in any level. Returns the experience.</summary>
    /// <param name="deedsPerLevel">How many such deeds fill a level.</param>
    public int PayFor(int deedsPerLevel)
    {
        var gain = Requirement / deedsPerLevel;
        signalBus.Fire(new ExperienceSignal { Experience = gain });
        return gain;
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
        _awaitsCelebration = true;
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
