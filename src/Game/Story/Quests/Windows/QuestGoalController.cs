namespace Quenvell.UI;

/// <summary>
/// The quest button. A press claims all waiting rewards, and the violet button beside it doubles them after a transmission. While no reward waits, a press
/// leads the player on, as <see cref="QuestGoalFinder"/> decides. If nothing leads on, it opens the quest window, which also has a button of its own.
/// </summary>
public sealed class QuestGoalController : WidgetComponent
{
    /// <summary>Nobody should begin the ending in passing, so a press counts only after the player can have read what it does.</summary>
    private const double SecondsToReadOfEnding = 1.5;

    [Content] private readonly AdButton _doubleButton = null!;
    [Content] private readonly SitePrice _price = null!;

    [Service] private readonly QuestGoalFinder _finder = null!;
    [Service] private readonly QuestRewards _rewards = null!;
    [Service] private readonly ClaimRhythm _rhythm = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly Limelight _limelight = null!;
    [Service] private readonly FeatureScenes _scenes = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private QuestGoal _goal = null!;
    private ShownGoal? _shown;
    private int _shownChanges;
    private double _endingToldAt;

    protected override void Created()
    {
        _goal = Object.Get<QuestGoal>()!;
        Object.Get<GenericInGameUIButton>()!.Shortcut = () => IsEndingNews() || TakeReward() || BeginWork();
        _doubleButton.Present = () => _rewards.Describe(times: 2);
        _doubleButton.Rewarded += () => TakeReward(times: 2);
        _signalBus.Subscribe<PlayerStorageUnloadSignal>(() => _shownChanges = -1, Object.Lifetime); // So that nobody at home is told to fly home.
    }

    protected override void Enabled()
    {
        _shown = null;
        Refresh();
    }

    /// <summary>
    /// A reward isn't announced before the player has seen what earned it, and no longer once it is claimed. Until then the goal is shown as full.
    /// </summary>
    protected override void Updated()
    {
        Object.Get<PressedByKeys>()!.IsOff = _shown is not { IsReached: true }; // The usual keys take rewards, but lead nowhere.
        Object.Get<LeadingKey>()!.OnlyTells = _shown is { IsHint: true };
        if (!_finder.IsEndingNext || _shown is not { IsReached: true }) _endingToldAt = _time.Elapsed;
        _price.Show(_scenes.AreShown ? null : _shown?.Site);
        _way.IsPriced = _shown?.Site is not null;
        _way.Told = (_shown?.Title ?? "", Widget.ScreenBox);
        if (_shownChanges == _finder.Changes && !_time.IsLookDue()) return; // What can be done also depends on what the player owns.
        var next = _finder.Find();
        if (_limelight.IsFree || !next.IsReached || (_shown is { IsReached: true } reward && next.Title != reward.Title)) Refresh(next);
        else if (_shown is { IsReached: false } goal && goal.Value < goal.Target && goal.Title == next.Title) Fill(goal);
    }

    private bool IsEndingNews() => _finder.IsEndingNext && _time.Elapsed < _endingToldAt + SecondsToReadOfEnding;

    private bool TakeReward(int times = 1)
    {
        if (!_rewards.TryTake(Widget, times)) return _rhythm.IsOn;
        _rhythm.Begin();
        return true;
    }

    private bool BeginWork()
    {
        Refresh(); // The player may have come to their goal since the last look.
        if (_shown is not { Begin: { } begin }) return false;
        _signalBus.Fire<CloseAllWindowsSignal>();
        begin();
        return true;
    }

    private void Refresh() => Refresh(_finder.Find());

    private void Refresh(ShownGoal next)
    {
        _shownChanges = _finder.Changes;
        if (next is { IsReached: true, IsLooseEnd: true } && _shown is { IsReached: false })
            _signalBus.PlaySound(AudioClipTypeEnum.MissionAccomplishedSound); // Missions play this sound themselves.
        // Only a new goal is animated. Progress of the same goal is just updated.
        if (_shown is { } old && old.Title != next.Title) _goal.Change(() => Show(_finder.Find()));
        else Show(next);
        _shown = next;
    }

    private void Fill(ShownGoal goal)
    {
        _shown = goal with { Value = goal.Target, AtHand = 0, Note = "", Site = null, Begin = null };
        Show(_shown.Value);
    }

    private void Show(in ShownGoal goal) => _goal.Show(goal, canBeDoubled: goal is { IsReached: true, IsLooseEnd: false } && _rewards.CanBeDoubled);
}
