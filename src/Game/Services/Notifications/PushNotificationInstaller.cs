namespace Quenvell.Game;

public sealed class PushNotificationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<LocalNotifications>();
        bind.SingleWithInterfaces<PushNotificationManager>();
        bind.Hud(HudPlaceEnum.Status, "Notifications/Notification.xml", order: 95);
        bind.Debug("Offers", "Event reminder", static () => new PushNotificationSignal
        {
            Title = "Don’t Miss Our Tachyon Event!", Text = "Jump back in now to get Tachyons in our limited-time Event!",
            Id = PushNotificationIdEnum.WatchAdsEvent,
        });
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PushNotificationSignal>();
        signals.Declare<NotificationDueSignal>(optional: true);
    }
}
