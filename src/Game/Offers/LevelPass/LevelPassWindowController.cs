namespace Quenvell.UI;

/// <summary>
/// Shows all levels of the pass in a row. After a claim the row stays where it is until the player moves the pointer away or has claimed all visible rewards.
/// </summary>
public sealed class LevelPassWindowController : SceneComponent
{
    [Content] private readonly Label _note = null!;
    [Content] private readonly ScrollView _levels = null!;
    [Content] private readonly ItemList _prefabContainer = null!;
    [Content] private readonly ClaimAll _claimAllButton = null!;

    [Service] private readonly LevelPassManager _levelPass = null!;
    [Service] private readonly ExperienceManager _experience = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly CanvasPointer _pointer = null!;

    private bool _hasClaimed;

    protected override void Created() => _claimAllButton.Claims = FindClaims;

    protected override void Enabled()
    {
        _signalBus.Subscribe<ClaimLevelPassSignal>(Refresh, WhileEnabled);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, WhileEnabled);
        Refresh();
        _levels.ScrollTo(ColumnOf(_experience.CurrentPlayerLevel), glides: false);
        if (FindLeft() is not { } left) return;
        _levels.Reveal(ColumnOf(left.Level), glides: false);
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.LevelPassTutorial)); // The lesson asks the player to claim a reward.
    }

    private void Refresh()
    {
        if (!_experience.IsMaxLevel)
            _note.Text = $"{NumberUtils.ToShortScale(_experience.MissingExperience)} XP to level {_experience.CurrentPlayerLevel + 1}, which brings two gifts";
        _prefabContainer.Show<SceneObject, LevelPassData>(_levelPass.LevelPassDataList, Show);
        _claimAllButton.Show(_levelPass.LevelPassDataList.Sum(static level => level.CountReady()));
    }

    private void Show(SceneObject column, LevelPassData level)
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
        Show(column.Find<ClaimCell>("Basic"), level, isPremium: false);
        Show(column.Find<ClaimCell>("Premium"), level, isPremium: true);
    }

    private void Show(ClaimCell cell, LevelPassData level, bool isPremium)
    {
        if (_levelPass.GetReward(level.Level, isPremium) is not { } reward) return;
        var state = level.IsClaimed(isPremium) ? GoalStateEnum.Done : level.IsReady(isPremium) ? GoalStateEnum.Ready : GoalStateEnum.Locked;
        cell.Show("", reward.ResourceTypeReward, reward.RewardValue, state);
        cell.Claimed = () =>
        {
            _signalBus.Fire(new ClaimLevelPassSignal { Level = level.Level, Premium = isPremium });
            _hasClaimed = true;
        };
    }

    private IEnumerable<Action> FindClaims() =>
        from level in _levelPass.LevelPassDataList
        from isPremium in (bool[])[true, false]
        where level.IsReady(isPremium)
        select (Action)(() => Claim(ColumnOf(level.Level), isPremium));

    private void Claim(Widget column, bool isPremium)
    {
        _levels.Reveal(column);
        column.Find<ClaimCell>(isPremium ? "Premium" : "Basic").Claim();
    }

    /// <summary>Scrolls to the next reward as soon as the player can't be aiming at anything in the row.</summary>
    protected override void Updated()
    {
        if (!_hasClaimed || (_levels.ScreenBox.Contains(_pointer.Position) && IsAnyInSight())) return;
        _hasClaimed = false;
        if (FindLeft() is { } left) _levels.Reveal(ColumnOf(left.Level));
    }

    private bool IsAnyInSight()
    {
        foreach (var level in _levelPass.LevelPassDataList)
        {
            if (level.CountReady() > 0 && _levels.ScreenBox.Contains(ColumnOf(level.Level).ScreenBox.Centre)) return true;
        }

        return false;
    }

    /// <summary>The first level with a reward to claim, or null.</summary>
    private LevelPassData? FindLeft() => _levelPass.LevelPassDataList.FirstOrDefault(static level => level.CountReady() > 0);

    private Widget ColumnOf(int level) => (Widget)_prefabContainer.Rows.ElementAt(Math.Clamp(level, 1, _prefabContainer.Count) - 1);
}
