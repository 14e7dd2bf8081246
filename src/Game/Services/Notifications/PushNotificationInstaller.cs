namespace Quenvell.Game;

public sealed class PushNotificationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<LocalNotifications>();
        bind.Single<PushNotificationManager>();
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<PushNotificationSignal>();
}
