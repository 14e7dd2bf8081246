namespace Quenvell.UI;

/// <summary>Shows its object as soon as a quest of the story can be played, until the player has claimed a mission.</summary>
public sealed class ShownSinceQuest : SceneComponent
{
    private QuestMediator _quests = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;

    public QuestTypeEnum Quest { get; set; }

    /// <summary>With the reward of this mission the object has done its duty. None keeps it for ever.</summary>
    public MissionIDTypeEnum Until { get; set; }

    public void Init(QuestMediator quests, SignalBus signalBus, Waits waits) => (_quests, _signalBus, _waits) = (quests, signalBus, waits);

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(() => _waits.Start(ShowLater), Object.Lifetime);
        _signalBus.Subscribe<MissionClaimSignal>(Show, Object.Lifetime);
        Show();
    }

    /// <summary>The next quest begins after everybody has heard of the end of the one before.</summary>
    private async Task ShowLater()
    {
        await _waits.EndOfTick(Object.Lifetime);
        Show();
    }

    private void Show() => Object.Active = _quests.GetQuestByType(Quest) is not { Locked: true } && !_quests.IsClaimed(Until);
}
