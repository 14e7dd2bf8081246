namespace Quenvell.UI;

/// <summary>Marks the button of the mailbox while a letter is unread.</summary>
public sealed class InGameMailboxUIController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;

    [Service] private readonly MailboxManager _mailbox = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<FirebaseInitializationSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<OpenMailSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<DeleteMailSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh() => _exclamationMark.Active = _mailbox.HasUnread;
}
