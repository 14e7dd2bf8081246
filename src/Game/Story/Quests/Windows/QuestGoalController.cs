namespace Quenvell.UI;

/// <summary>Chooses what the quest button shows: a waiting reward, otherwise the first open mission.</summary>
public sealed class QuestGoalController : SceneComponent
{
    [Service] private readonly QuestManager _quests = null!;

    private QuestGoal _goal = null!;
    private Shown? _shown;
    private int _shownChanges;

    protected override void Created() => _goal = Object.Get<QuestGoal>()!;

    protected override void Enabled()
    {
        _shown = null;
        Refresh();
    }

    protected override void Updated()
    {
        if (_shownChanges != _quests.Changes) Refresh();
    }

    private void Refresh()
    {
        _shownChanges = _quests.Changes;
        var next = Find();
        // Only a new goal is animated. Progress of the same goal is just updated.
        if (_shown is { } old && old.Title != next.Title) _goal.Change(() => Show(Find()));
        else Show(next);
        _shown = next;
    }

    private void Show(Shown goal)
    {
        if (goal.IsReached) _goal.ShowReached(goal.Title);
        else _goal.Show(goal.Title, goal.Value, goal.Target);
    }

    private Shown Find()
    {
        var open = _quests.GetQuestDataList().FindAll(static quest => quest.IsOpen);
        if (open.Find(static quest => quest.Completed) is { } quest)
            return new Shown(_quests.GetQuestSO(quest.QuestTypeEnum)!.QuestTitle, IsReached: true);
        var missions = open.SelectMany(static quest => quest.MissionDataList).Where(static mission => !mission.IsClaimed).ToList();
        if ((missions.Find(static mission => mission.IsCompleted) ?? missions.FirstOrDefault()) is not { Settings: var mission } data)
            return new Shown("To be continued...");
        // The number of an epoch says nothing about how full the epoch is.
        return mission.MissionTypeEnum == MissionTypeEnum.GameProgress
            ? new Shown(mission.MissionTitle, IsReached: data.IsCompleted)
            : new Shown(mission.MissionTitle, data.CurrentTargetMissionValue, mission.TargetMissionValue, data.IsCompleted);
    }

    /// <param name="Target">0 if nothing is counted.</param>
    private readonly record struct Shown(string Title, int Value = 0, int Target = 0, bool IsReached = false);
}
