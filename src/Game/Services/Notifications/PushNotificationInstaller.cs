namespace Quenvell.Game;

public sealed class PushNotificationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<LocalNotifications>();
        bind.SingleWithInterfaces<PushNotificationManager>();
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<PushNotificationSignal>();
}
