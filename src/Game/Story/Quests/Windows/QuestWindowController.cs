namespace Quenvell.UI;

/// <summary>The window with the open quests, or with the loose ends after the last quest. Below them is what else waits for the player.</summary>
public sealed class QuestWindowController : SceneComponent
{
    [Content] private readonly StoryProgress _mainGoal = null!;
    [Content] private readonly ScrollView _quests = null!;
    [Content] private readonly ItemList _rows = null!;
    [Content] private readonly WaitingWork _waiting = null!;
    [Content] private readonly ComingUp _comingUp = null!;

    [Service] private readonly QuestManager _questManager = null!;
    [Service] private readonly MissionRows _missionRows = null!;
    [Service] private readonly LooseEndRows _looseEndRows = null!;
    [Service] private readonly Promises _promises = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private int? _shownChanges;
    private bool _revealsNext;

    protected override void Enabled()
    {
        _signalBus.Subscribe<TutorialExpandQuestContainerSignal>(signal => Unfold(signal.QuestType), WhileEnabled);
        _signalBus.Subscribe<UpdateResourceViewsSignal>(() => _shownChanges = null, WhileEnabled); // Some missions count what the player owns.
        _looseEndRows.Sort();
        _missionRows.Sort();
        ScrollToNext();
    }

    protected override void Updated()
    {
        if (_shownChanges != _questManager.Changes || _time.IsLookDue()) Refresh(); // Some texts contain a time.
    }

    /// <summary>Scrolls only now, when the window has its final size.</summary>
    protected override void LateUpdated()
    {
        if (!_revealsNext) return;
        _revealsNext = false;
        if ((FindRow(GoalStateEnum.Ready) ?? FindRow(GoalStateEnum.Open)) is { } next) _quests.Reveal(next);
    }

    /// <summary>Whether the player can do something in space. Other news has its own buttons in the HUD.</summary>
    private static bool IsFind(Promise promise) => promise is { IsInSpace: true, IsMereSight: false, Kind: not PromiseKindEnum.Ending };

    private Widget? FindRow(GoalStateEnum state) =>
        _rows.Object.GetAllInChildren<Goal>().FirstOrDefault(goal => goal.State == state && goal.Object.ActiveInTree)?.Object as Widget;

    private void Refresh()
    {
        _shownChanges = _questManager.Changes;
        _mainGoal.Refresh();
        if (_questManager.IsStoryTold) _rows.Show<Section, LooseEndRows>([_looseEndRows], (section, ends) => ends.Show(section, Refresh));
        else _missionRows.Show(_rows, claimed: ScrollToNext);
        _comingUp.Refresh();
        if (_missionRows.IsLastRewardWaiting) _waiting.Object.Active = false;
        else _waiting.Show(LeaveFor, _promises.FindKept([]).Where(IsFind));
    }

    private void LeaveFor(Action journey)
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        journey();
    }

    /// <summary>Scrolls to a reward that can be claimed and unfolds its quest, or else scrolls to the next open mission.</summary>
    private void ScrollToNext()
    {
        Refresh();
        if (_questManager.GetQuestDataList().Find(static quest => quest.HasReward) is { } rewarded) Unfold(rewarded.QuestTypeEnum);
        _revealsNext = true;
    }

    private void Unfold(QuestTypeEnum questType)
    {
        var quest = _questManager.GetQuestDataList().FindAll(static quest => quest.IsOpen).FindIndex(quest => quest.QuestTypeEnum == questType);
        if (quest >= 0) _rows.Rows.ElementAt(quest).Get<Fold>()!.IsOpen = true;
    }
}
