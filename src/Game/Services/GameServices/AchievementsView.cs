using System.Globalization;

namespace Quenvell.UI;

/// <summary>What the player has achieved on this machine, over whatever is shown.</summary>
public sealed class AchievementsView : SceneComponent
{
    private const float Faint = 0.5f;

    [Content] private readonly ItemList _achievements = null!;
    [Content] private readonly Button _closeButton = null!;

    private QuestManager _quests = null!;
    private TimeProvider _clock = null!;
    private PlayerHolds _holds = null!;
    private SignalBus _signalBus = null!;

    public void Init(QuestManager quests, TimeProvider clock, PlayerHolds holds, SignalBus signalBus) =>
        (_quests, _clock, _holds, _signalBus) = (quests, clock, holds, signalBus);

    public void Show(IReadOnlyDictionary<AchievementsTypeEnum, DateTimeOffset> achieved) =>
        _achievements.Show<Goal, AchievementsTypeEnum>([.. Enum.GetValues<AchievementsTypeEnum>().Skip(1)], (goal, achievement) =>
        {
            var isAchieved = achieved.TryGetValue(achievement, out var time);
            goal.State = isAchieved ? GoalStateEnum.Done : GoalStateEnum.Locked;
            goal.Object.Find<Label>("Name").Text = _quests.GetQuestSO((QuestTypeEnum)achievement)?.QuestTitle ?? "";
            goal.Object.Find<Label>("Name").Alpha = isAchieved ? 1 : Faint;
            goal.Object.Find<Image>("Trophy").Tint = isAchieved ? Palette.Gold : Palette.Muted.WithAlpha(Faint);
            goal.Object.Find<Label>("Day").Text = isAchieved
                ? TimeZoneInfo.ConvertTime(time, _clock.LocalTimeZone).ToString("d MMM yyyy", CultureInfo.InvariantCulture)
                : $"Complete quest {(int)achievement}";
        });

    protected override void Created()
    {
        _closeButton.Clicked += Object.Destroy;
        _signalBus.Subscribe<CloseAllWindowsSignal>(Object.Destroy, Object.Lifetime);
        _holds.Take(this, PlayerHoldEnum.Input, Object.Lifetime);
    }
}
