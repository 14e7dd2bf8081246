namespace Quenvell.UI;

/// <summary>Shows its object from the moment at which a quest can be played until the player has claimed a mission.</summary>
public sealed class ShownSinceQuest : SceneComponent
{
    [Service] private readonly QuestMediator _quests = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;

    public QuestTypeEnum Quest { get; set; }

    /// <summary>The mission whose reward hides the object. None keeps the object forever.</summary>
    public MissionIDTypeEnum Until { get; set; }

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(() => _waits.Start(ShowLater), Object.Lifetime);
        _signalBus.Subscribe<MissionClaimSignal>(Show, Object.Lifetime);
        Show();
    }

    /// <summary>The next quest begins after all subscribers have handled the end of the previous one.</summary>
    private async Task ShowLater()
    {
        await _waits.EndOfTick(Object.Lifetime);
        Show();
    }

    private void Show() => Object.Active = _quests.GetQuestByType(Quest) is not { Locked: true } && !_quests.IsClaimed(Until);
}
