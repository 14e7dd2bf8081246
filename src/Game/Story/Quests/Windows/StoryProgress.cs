namespace Quenvell.UI;

/// <summary>The player's progress in the whole story, above the quests: the stages of the story, and after its end the loose ends.</summary>
public sealed class StoryProgress : SceneComponent
{
    [Content] private readonly Label _mainGoalText = null!;
    [Content] private readonly Milestones _mainGoalVisualizationView = null!;
    [Content] private readonly Widget _stops = null!;
    [Content] private readonly SceneObject _completedQuests = null!;
    [Content] private readonly Label _verdict = null!;
    [Content] private readonly Label _prize = null!;
    [Content] private readonly Milestones _ends = null!;
    [Content] private readonly Button _endingButton = null!;

    [Service] private readonly QuestManager _quests = null!;
    [Service] private readonly MainGoals _mainGoals = null!;
    [Service] private readonly LooseEnds _looseEnds = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public void Refresh()
    {
        var goal = _mainGoals.Find();
        var isStoryTold = _quests.IsStoryTold;
        _completedQuests.Active = _endingButton.Active = isStoryTold;
        _mainGoalVisualizationView.Active = !isStoryTold;
        _mainGoalVisualizationView.Reached = goal.Reached;
        _mainGoalVisualizationView.Steps = goal.Steps;
        _mainGoalText.Text = $"<color=Gold>Current Goal:</color> {TellGoal(goal)}";
        if (!isStoryTold) return;
        var all = _looseEnds.FindAll().Count;
        var left = _looseEnds.FindLeft().ToList();
        _verdict.Text = left.Count == 0 ? "No loose end is left. This universe is all yours." : "Every quest is done. The universe isn't.";
        _prize.Text = $"{TellPrize(left)}<color=Gold>Everybody is home</color>";
        _ends.Count = all + 1;
        _ends.Reached = all - left.Count;
    }

    protected override void Created() => _endingButton.Clicked += () =>
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _signalBus.Fire<GameStatementSignal>();
    };

    /// <summary>Keeps the name of the next stage below its stop. The others would only distract from it.</summary>
    protected override void Updated()
    {
        var next = (int)_mainGoalVisualizationView.Reached + 1;
        for (var stop = 0; stop < _stops.Children.Count; stop++)
        {
            var name = (Widget)_stops.Children[stop];
            name.Active = stop == next;
            name.Offset = name.Offset with { X = _mainGoalVisualizationView.PlaceOf(stop) - name.Width / 2 };
        }
    }

    private string TellGoal(MainGoal goal)
    {
        if (_quests.IsEndingNext) return "Claim your reward, and see the ending";
        if (_quests.IsStoryTold) return _looseEnds.FindUnpaid() is null ? TellLeft(_looseEnds.Find()) : "Claim your reward";
        return $"{goal.Text}{(goal.Gain.Length > 0 ? "  ·  " : "")}{goal.Gain}";
    }

    private static string TellLeft(LooseEnd end) => end.IsNone ? end.Name : $"{end.Name} {end.Done}/{end.All}";

    /// <summary>Says what the remaining loose ends pay, and what comes after the last one.</summary>
    private string TellPrize(List<LooseEnd> left)
    {
        if (left.Count == 0) return "";
        var rewards = left.SelectMany(_looseEnds.FindRewards).ToList();
        var tachyons = rewards.Sum(static reward => reward.Resources.GetValueOrDefault(ResourceTypeEnum.Tachyon));
        var experience = NumberUtils.ToShortScale(rewards.Sum(static reward => reward.Experience));
        return $"Still to earn: {experience} XP{(tachyons > 0 ? $", {tachyons} tachyons" : "")} and one more ending: ";
    }
}
