namespace Quenvell.UI;

/// <summary>
/// All levels of the pass in a row, open at the player's own, or at the first reward that he has not taken. Whoever takes
/// a reward and keeps still finds the next one under his pointer; whoever goes on to another one finds that where it was.
/// </summary>
public sealed class LevelPassWindowController : SceneComponent
{
    private const double SecondsToRest = 0.3;
    private const float Trembling = 6;

    [Content] private readonly ScrollView _levels = null!;
    [Content] private readonly ItemList _prefabContainer = null!;

    private LevelPassManager _levelPass = null!;
    private ExperienceManager _experience = null!;
    private Styles _styles = null!;
    private SignalBus _signalBus = null!;
    private CanvasPointer _pointer = null!;
    private Waits _waits = null!;

    public void Init(LevelPassManager levelPass, ExperienceManager experience, Styles styles, SignalBus signalBus, CanvasPointer pointer, Waits waits) =>
        (_levelPass, _experience, _styles, _signalBus, _pointer, _waits) = (levelPass, experience, styles, signalBus, pointer, waits);

    protected override void Enabled()
    {
        _signalBus.Subscribe<ClaimLevelPassSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, WhileEnabled);
        Refresh();
        _levels.ScrollTo(ColumnOf(_experience.CurrentPlayerLevel), glides: false);
        if (FindLeft() is { } left) _levels.Reveal(ColumnOf(left.Level), glides: false);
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
        column.Find<Gauge>("Way").Value = (level.Level - _experience.CurrentPlayerLevel) switch
        {
            <= 0 => 1,
            1 => _experience.ExperienceRatio,
            _ => 0,
        };
        Show(column.Find<ClaimCell>("Basic"), level.Level, false, StateOf(level.BasicRewardReadyToClaim, level.BasicRewardClaimed));
        Show(column.Find<ClaimCell>("Premium"), level.Level, true, StateOf(level.PremiumRewardReadyToClaim, level.PremiumRewardClaimed));
    });

    private void Show(ClaimCell cell, int level, bool isPremium, GoalStateEnum state)
    {
        if (_levelPass.GetReward(level, isPremium) is not { } reward) return;
        cell.Show("", reward.ResourceTypeReward, reward.RewardValue, state);
        cell.Claimed = () =>
        {
            _signalBus.Fire(new ClaimLevelPassSignal { Level = level, Premium = isPremium });
            _waits.Start(() => LeadOn(level, isPremium));
        };
    }

    private async Task LeadOn(int level, bool isPremium)
    {
        var place = _pointer.Position;
        await _waits.Seconds(SecondsToRest, WhileEnabled);
        if (Vector2.Distance(place, _pointer.Position) > Trembling) return;
        var levels = _levelPass.LevelPassDataList;
        if (levels.FirstOrDefault(own => own.Level == level) is { } own && IsReady(own, !isPremium)) return; // The other one would be gone from sight.
        if (levels.FirstOrDefault(next => next.Level > level && IsReady(next, isPremium)) is { } next) _levels.Replace(ColumnOf(level), ColumnOf(next.Level));
        else if (FindLeft() is { } left) _levels.Reveal(ColumnOf(left.Level));
    }

    /// <summary>The first level with a reward that nobody has taken.</summary>
    private LevelPassData? FindLeft() => _levelPass.LevelPassDataList.FirstOrDefault(static level => IsReady(level, false) || IsReady(level, true));

    private Widget ColumnOf(int level) => (Widget)_prefabContainer.Rows.ElementAt(Math.Clamp(level, 1, _prefabContainer.Count) - 1);

    private static bool IsReady(LevelPassData level, bool isPremium) =>
        StateOf(isPremium ? level.PremiumRewardReadyToClaim : level.BasicRewardReadyToClaim, isPremium ? level.PremiumRewardClaimed : level.BasicRewardClaimed)
        == GoalStateEnum.Ready;

    private static GoalStateEnum StateOf(bool isReady, bool isClaimed) =>
        isClaimed ? GoalStateEnum.Done : isReady ? GoalStateEnum.Ready : GoalStateEnum.Locked;
}
