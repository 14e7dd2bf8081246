namespace Quenvell.Game;

public sealed class MailboxInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<FormerLettersSO>("Mailbox/FormerLettersSO");
        bind.Single<MailboxManager>();
        bind.Window("Mailbox/MailboxWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "Mailbox/MailboxButton.xml", order: 10);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<OpenMailSignal>();
        signals.Declare<DeleteMailSignal>();
        signals.Declare<MailRewardsClaimedSignal>();
    }
}
