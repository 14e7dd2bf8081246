namespace Quenvell.UI;

/// <summary>
/// The button of the mailbox, marked while a letter waits to be read or holds a gift. It comes once the player has made nucleons and taken them: a gift is
/// more than he has gathered by then, and he has to know what it is.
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
