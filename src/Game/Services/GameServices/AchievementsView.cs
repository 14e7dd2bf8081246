namespace Quenvell.UI;

/// <summary>Shows the achievements over everything else: a medal for each quest, then one for each loose end of the universe.</summary>
public sealed class AchievementsView : SceneComponent
{
    [Content] private readonly SceneObject _list = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _closeButton = null!;

    [Service] private readonly QuestManager _quests = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly TimeProvider _clock = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public void Show(IReadOnlyDictionary<AchievementsTypeEnum, DateTimeOffset> achieved)
    {
        _note.Text = $"{achieved.Count} of {_list.Children.Count}. "
            + "Those for quests stay on this computer, even if you start a new game.";
        for (var i = 0; i < _list.Children.Count; i++)
        {
            var quest = (QuestTypeEnum)(i + 1);
            Show(_list.Children[i].Get<Achievement>()!, quest, achieved.TryGetValue((AchievementsTypeEnum)quest, out var time) ? time : null);
        }
    }

    protected override void Created()
    {
        _closeButton.Clicked += Object.Destroy;
        _signalBus.Subscribe<CloseAllWindowsSignal>(Object.Destroy, Object.Lifetime);
        _holds.Take(this, PlayerHoldEnum.Input, Object.Lifetime);
    }

    /// <param name="achieved">When the quest was achieved, or null.</param>
    private void Show(Achievement medal, QuestTypeEnum quest, DateTimeOffset? achieved)
    {
        var name = _quests.GetQuestSO(quest)?.QuestTitle ?? "";
        if (achieved is { } time)
        {
            medal.Show(name, GoalStateEnum.Done, _clock.TellDay(time), 1);
        }
        else if (_quests.GetQuestDataByType(quest) is { IsOpen: true } open)
        {
            var done = open.MissionDataList.Count(static mission => mission.IsCompleted);
            var all = open.MissionDataList.Count;
            medal.Show(name, GoalStateEnum.Open, $"{done} of {all} missions", done / (float)all);
        }
        else
        {
            medal.Show(name, GoalStateEnum.Locked, $"Chapter {(int)quest}", 0);
        }
    }
}
