namespace Quenvell.UI;

/// <summary>Marks the button of the mailbox while a letter is unread or holds a gift.</summary>
public sealed class InGameMailboxUIController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;

    private MailboxManager _mailbox = null!;
    private SignalBus _signalBus = null!;

    public void Init(MailboxManager mailbox, SignalBus signalBus) => (_mailbox, _signalBus) = (mailbox, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<FirebaseInitializationSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, Object.Lifetime);
        _signalBus.Subscribe<OpenMailSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<DeleteMailSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<MailRewardsClaimedSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.DailyTask) Refresh();
    }

    private void Refresh() => _exclamationMark.Active = _mailbox.HasNews;
}
