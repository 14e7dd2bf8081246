namespace Quenvell.UI;

/// <summary>What the player has achieved on this machine, over whatever is shown.</summary>
public sealed class AchievementsView : SceneComponent
{
    [Content] private readonly SceneObject _list = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Button _closeButton = null!;

    private QuestManager _quests = null!;
    private PlayerHolds _holds = null!;
    private SignalBus _signalBus = null!;

    public void Init(QuestManager quests, PlayerHolds holds, SignalBus signalBus) => (_quests, _holds, _signalBus) = (quests, holds, signalBus);

    public void Show(IReadOnlyDictionary<AchievementsTypeEnum, DateTimeOffset> achieved)
    {
        _note.Text = $"{achieved.Count} of {_list.Children.Count}, one for each quest. They stay on this machine, also when you begin anew.";
        for (var i = 0; i < _list.Children.Count; i++)
        {
            var quest = (QuestTypeEnum)(i + 1);
            _list.Children[i].Get<Achievement>()!.Show(
                _quests.GetQuestSO(quest)?.QuestTitle ?? "",
                achieved.TryGetValue((AchievementsTypeEnum)quest, out var time) ? time : null,
                _quests.GetQuestDataByType(quest) is { Locked: false, Claimed: false } open ? open : null);
        }
    }

    protected override void Created()
    {
        _closeButton.Clicked += Object.Destroy;
        _signalBus.Subscribe<CloseAllWindowsSignal>(Object.Destroy, Object.Lifetime);
        _holds.Take(this, PlayerHoldEnum.Input, Object.Lifetime);
    }
}
