namespace Quenvell.UI;

/// <summary>Shows all levels of the pass in a row, with the player's own in sight.</summary>
public sealed class LevelPassWindowController : SceneComponent
{
    [Content] private readonly ScrollView _levels = null!;
    [Content] private readonly ItemList _prefabContainer = null!;

    [Service] private readonly LevelPassManager _levelPass = null!;
    [Service] private readonly ExperienceManager _experience = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        _signalBus.Subscribe<ClaimLevelPassSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, WhileEnabled);
        Refresh();
        var level = _experience.CurrentPlayerLevel;
        _levels.ScrollTo((Widget)_prefabContainer.Rows.ElementAt(level <= _prefabContainer.Count ? Math.Max(0, level - 1) : 0), glides: false);
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.LevelPassTutorial));
    }

    private void Refresh() => _prefabContainer.Show<SceneObject, LevelPassData>(_levelPass.LevelPassDataList, Show);

    private void Show(SceneObject column, LevelPassData level)
    {
        column.Find<Label>("LevelText").Text = $"{level.Level}";
        _styles.Apply(column.Find("LevelBackground")!, level.Level.CompareTo(_experience.CurrentPlayerLevel) switch
        {
            < 0 => "step.number.done",
            0 => "step.number.ready",
            > 0 => "step.number.locked",
        });
        Show(column.Find<ClaimCell>("Basic"), level, isPremium: false);
        Show(column.Find<ClaimCell>("Premium"), level, isPremium: true);
    }

    private void Show(ClaimCell cell, LevelPassData level, bool isPremium)
    {
        if (_levelPass.GetReward(level.Level, isPremium) is not { } reward) return;
        var state = level.IsClaimed(isPremium) ? GoalStateEnum.Done : level.IsReady(isPremium) ? GoalStateEnum.Ready : GoalStateEnum.Locked;
        cell.Show(isPremium ? "Premium" : "Basic", reward.ResourceTypeReward, reward.RewardValue, state);
        cell.Claimed = () => _signalBus.Fire(new ClaimLevelPassSignal { Level = level.Level, Premium = isPremium });
    }
}
