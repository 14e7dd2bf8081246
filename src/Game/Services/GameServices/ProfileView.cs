using System.Globalization;

namespace Quenvell.UI;

/// <summary>What the player has achieved on this machine, over whatever is shown.</summary>
public sealed class ProfileView : SceneComponent
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _achievements = null!;
    [Content] private readonly Widget _scores = null!;
    [Content] private readonly ItemList _rows = null!;
    [Content] private readonly Widget _nothing = null!;
    [Content] private readonly Button _closeButton = null!;

    private QuestManager _quests = null!;
    private TimeProvider _clock = null!;
    private SignalBus _signalBus = null!;

    public void Init(QuestManager quests, TimeProvider clock, SignalBus signalBus) => (_quests, _clock, _signalBus) = (quests, clock, signalBus);

    public void ShowAchievements(IReadOnlyDictionary<AchievementsTypeEnum, DateTimeOffset> achievements)
    {
        _title.Text = "Achievements";
        _achievements.Show<Goal, AchievementsTypeEnum>([.. Enum.GetValues<AchievementsTypeEnum>().Skip(1)], (goal, achievement) =>
        {
            goal.State = achievements.ContainsKey(achievement) ? GoalStateEnum.Done : GoalStateEnum.Locked;
            goal.Object.Find<Label>("Name").Text = _quests.GetQuestSO((QuestTypeEnum)achievement)?.QuestTitle ?? "";
            goal.Object.Find<Label>("Note").Text = achievements.TryGetValue(achievement, out var time) ? DateOf(time) : "";
        });
    }

    public void ShowScores(IReadOnlyList<LeaderboardScore> scores)
    {
        _title.Text = "Best scores";
        (_scores.Active, _nothing.Active) = (true, scores.Count == 0);
        _rows.Show<SceneObject, int>([.. Enumerable.Range(0, scores.Count)], (row, place) =>
        {
            row.Find<Label>("Place").Text = $"{place + 1}";
            row.Find<Label>("Points").Text = scores[place].Points.ToString("N0", CultureInfo.InvariantCulture);
            row.Find<Label>("Date").Text = DateOf(scores[place].Time);
        });
    }

    protected override void Created()
    {
        _closeButton.Clicked += Object.Destroy;
        _signalBus.Subscribe<CloseAllWindowsSignal>(Object.Destroy, Object.Lifetime);
        _signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.Block });
    }

    protected override void Destroyed() => _signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.None });

    private string DateOf(DateTimeOffset time) => TimeZoneInfo.ConvertTime(time, _clock.LocalTimeZone).ToString("d MMM yyyy", CultureInfo.InvariantCulture);
}
