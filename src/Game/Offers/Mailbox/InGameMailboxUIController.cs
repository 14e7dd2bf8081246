namespace Quenvell.UI;

/// <summary>The button of the mailbox, marked while a letter waits to be read. It comes after the welcome.</summary>
public sealed class InGameMailboxUIController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;

    private MailboxManager _mailbox = null!;
    private TutorialManager _tutorials = null!;
    private SignalBus _signalBus = null!;

    public void Init(MailboxManager mailbox, TutorialManager tutorials, SignalBus signalBus) =>
        (_mailbox, _tutorials, _signalBus) = (mailbox, tutorials, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<FirebaseInitializationSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<TutorialCompletionSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<OpenMailSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<DeleteMailSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh()
    {
        Object.Active = _tutorials.IsTutorialDone(TutorialTypeEnum.WelcomeTutorial);
        _exclamationMark.Active = _mailbox.HasUnread;
    }
}
