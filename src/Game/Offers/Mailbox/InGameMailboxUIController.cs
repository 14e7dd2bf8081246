namespace Quenvell.UI;

/// <summary>
/// Button that opens the mailbox, with a mark while a letter is unread or holds a gift. It appears once the player has collected nucleons, since earlier a gift
/// would exceed what they own.
/// </summary>
public sealed class InGameMailboxUIController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;

    private MailboxManager _mailbox = null!;
    private QuestMediator _quests = null!;
    private SignalBus _signalBus = null!;

    public void Init(MailboxManager mailbox, QuestMediator quests, SignalBus signalBus) =>
        (_mailbox, _quests, _signalBus) = (mailbox, quests, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<FirebaseInitializationSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<MissionCompleteSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<OpenMailSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<DeleteMailSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<MailRewardsClaimedSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        Object.Active = _quests.IsCompleted(MissionIDTypeEnum.Quest002Mission05);
        _exclamationMark.Active = _mailbox.HasNews;
    }
}
