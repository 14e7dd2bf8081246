namespace Quenvell.UI;

/// <summary>All levels of the pass in a row, with the player's own in the picture.</summary>
public sealed class LevelPassWindowController : SceneComponent
{
    [Content] private readonly ScrollView _levels = null!;
    [Content] private readonly ItemList _prefabContainer = null!;

    private LevelPassManager _levelPass = null!;
    private ExperienceManager _experience = null!;
    private Styles _styles = null!;
    private SignalBus _signalBus = null!;

    public void Init(LevelPassManager levelPass, ExperienceManager experience, Styles styles, SignalBus signalBus) =>
        (_levelPass, _experience, _styles, _signalBus) = (levelPass, experience, styles, signalBus);

    protected override void Enabled()
    {
        _signalBus.Subscribe<ClaimLevelPassSignal>(ShowNext, WhileEnabled);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, WhileEnabled);
        Refresh();
        var current = Math.Clamp(_experience.CurrentPlayerLevel, 1, _prefabContainer.Count);
        _levels.ScrollTo((Widget)_prefabContainer.Rows.ElementAt(current - 1), glides: false);
    }

    /// <summary>Who has taken one reward finds the next.</summary>
    private void ShowNext()
    {
        Refresh();
        if (_prefabContainer.Rows.FirstOrDefault(static level => level.GetAllInChildren<Goal>().Any(static goal => goal.State == GoalStateEnum.Ready)) is Widget next) _levels.ScrollTo(next);
    }

    private void Refresh() => _prefabContainer.Show<SceneObject, LevelPassData>(_levelPass.LevelPassDataList, (column, level) =>
    {
        column.Find<Label>("LevelText").Text = $"{level.Level}";
        _styles.Apply(column.Find("LevelBackground")!, level.Level.CompareTo(_experience.CurrentPlayerLevel) switch
        {
            < 0 => "step.number.done",
            0 => "step.number.ready",
            > 0 => "step.number.locked",
        });
        Show(column.Find<ClaimCell>("Basic"), level.Level, false, StateOf(level.BasicRewardReadyToClaim, level.BasicRewardClaimed));
        Show(column.Find<ClaimCell>("Premium"), level.Level, true, StateOf(level.PremiumRewardReadyToClaim, level.PremiumRewardClaimed));
    });

    private void Show(ClaimCell cell, int level, bool isPremium, GoalStateEnum state)
    {
        if (_levelPass.GetReward(level, isPremium) is not { } reward) return;
        cell.Show(isPremium ? "Premium" : "Basic", reward.ResourceTypeReward, reward.RewardValue, state);
        cell.Claimed = () => _signalBus.Fire(new ClaimLevelPassSignal { Level = level, Premium = isPremium });
    }

    private static GoalStateEnum StateOf(bool isReady, bool isClaimed) =>
        isClaimed ? GoalStateEnum.Done : isReady ? GoalStateEnum.Ready : GoalStateEnum.Locked;
}
