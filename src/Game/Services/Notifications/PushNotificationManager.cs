namespace Quenvell.Game;

/// <summary>Schedules reminders. Each start of the game postpones those that ask the player to come back.</summary>
public sealed class PushNotificationManager(
    LocalNotifications notifications, StoryMilestones milestones, TimeProvider clock, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private const double AverageSessionTimeInHours = 0.25;
    private const string Waiting = "The entire universe is waiting!";
    private const string AwaitingReturn = "The whole universe is awaiting your return!";

    public void Initialize()
    {
        signalBus.Subscribe<PushNotificationSignal>(OnPushNotificationSignal, lifetime);
        notifications.Cancel(PushNotificationIdEnum.OfflineLimitsReached);
        HandleRetentionNotifications();
    }

    private void OnPushNotificationSignal(PushNotificationSignal signal) =>
        notifications.Schedule(new ScheduledNotification(signal.Id, signal.Title, signal.Text, clock.GetUtcNow().AddHours(signal.Hours)));

    private void HandleRetentionNotifications()
    {
        CallBack(
            PushNotificationIdEnum.D1Entry, 1, Waiting, "Don't miss daily rewards! The entire universe is waiting for you to lend a hand in its creation!");
        CallBack(PushNotificationIdEnum.D3Entry, 3, Waiting, milestones.HasGraviton
            ? "Don't miss awesome daily rewards and offline income! The whole universe is awaiting your return!"
            : "Don't miss awesome daily rewards! The whole universe is awaiting your return!");
        CallBack(PushNotificationIdEnum.D7Entry, 7, AwaitingReturn, milestones.HasGraviton
            ? "Your offline production and daily rewards are ready to claim! Don't let them wait and collect them now!"
            : "Your daily rewards are ready to claim! Don't let them wait and collect them now!");
        CallBack(
            PushNotificationIdEnum.D30Entry, 30, "We miss you, Ostravane!",
            "We really miss you! The entire universe is waiting for your comeback, our Ostravane! Claim a lot of awesome rewards waiting for You!");
    }

    private void CallBack(PushNotificationIdEnum id, int days, string title, string text) =>
        signalBus.Fire(new PushNotificationSignal { Id = id, Title = title, Text = text, Hours = 24 * days + AverageSessionTimeInHours });
}
