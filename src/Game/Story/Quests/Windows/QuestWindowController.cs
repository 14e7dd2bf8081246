namespace Quenvell.UI;

/// <summary>The window with the open quests, in which the player claims the rewards.</summary>
public sealed class QuestWindowController : SceneComponent
{
    private const int TicksForLayout = 2;

    [Content] private readonly Label _mainGoalText = null!;
    [Content] private readonly Label _questProgressText = null!;
    [Content] private readonly Milestones _mainGoalVisualizationView = null!;
    [Content] private readonly SceneObject _completedQuests = null!;
    [Content] private readonly ScrollView _quests = null!;
    [Content] private readonly ItemList _rows = null!;

    [Service] private readonly QuestManager _questManager = null!;
    [Service] private readonly MissionRows _missionRows = null!;
    [Service] private readonly MainGoals _mainGoals = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private int _shownChanges;
    private int _ticksToReveal;

    protected override void Enabled()
    {
        _signalBus.Subscribe<TutorialExpandQuestContainerSignal>(signal => Unfold(signal.QuestType), WhileEnabled);
        ShowMainGoal();
        ScrollToNext();
    }

    protected override void Updated()
    {
        if (_shownChanges != _questManager.Changes) Refresh();
    }

    /// <summary>Scrolls only now, when the window has its final size.</summary>
    protected override void LateUpdated()
    {
        if (_ticksToReveal == 0 || --_ticksToReveal > 0) return;
        if ((FindRow(GoalStateEnum.Ready) ?? FindRow(GoalStateEnum.Open)) is { } next) _quests.Reveal(next);
    }

    private Widget? FindRow(GoalStateEnum state) =>
        _rows.Object.GetAllInChildren<Goal>().FirstOrDefault(goal => goal.State == state && goal.Object.ActiveInTree)?.Object as Widget;

    private void Refresh()
    {
        _shownChanges = _questManager.Changes;
        _completedQuests.Active = _questManager.IsStoryTold;
        _missionRows.Show(_rows, claimed: ScrollToNext);
    }

    /// <summary>The main goal stays as it is while the player claims rewards.</summary>
    private void ShowMainGoal()
    {
        var goal = _mainGoals.Find();
        _mainGoalText.Text = $"<color=Gold>Current Goal:</color> {goal.Text}";
        _questProgressText.Text = $"{goal.QuestsDone}/{goal.Quests}";
        _mainGoalVisualizationView.Reached = goal.Stage + 0.5f;
    }

    /// <summary>Unfolds all quests and scrolls to a reward that can be claimed, or else to the next open mission.</summary>
    private void ScrollToNext()
    {
        Refresh();
        foreach (var quest in _rows.Rows) quest.Get<Fold>()!.IsOpen = true;
        _ticksToReveal = TicksForLayout;
    }

    private void Unfold(QuestTypeEnum questType)
    {
        var quest = _questManager.GetQuestDataList().FindAll(static quest => quest.IsOpen).FindIndex(quest => quest.QuestTypeEnum == questType);
        if (quest >= 0) _rows.Rows.ElementAt(quest).Get<Fold>()!.IsOpen = true;
    }
}
