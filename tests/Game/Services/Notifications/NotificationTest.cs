namespace Quenvell.Tests;

public sealed class NotificationTest
{
    [Fact]
    public void Each_start_puts_the_calls_to_come_back_off()
    {
        using var game = new PlayedGame();
        game.Restart(TimeSpan.FromHours(20));
        var now = game.Host.Clock.GetUtcNow();
        var hours = game.Get<LocalNotifications>().Scheduled.Where(static call => call.Id != PushNotificationIdEnum.WatchAdsEvent)
            .OrderBy(static call => call.Time)
            .Select(call => (call.Id, Math.Round((call.Time - now).TotalHours, 2)));
        Assert.Equal(
            [
                (PushNotificationIdEnum.OfflineLimitsReached, 3.25),
                (PushNotificationIdEnum.D1Entry, 24.25),
                (PushNotificationIdEnum.D3Entry, 72.25),
                (PushNotificationIdEnum.D7Entry, 168.25),
                (PushNotificationIdEnum.D30Entry, 720.25),
            ],
            hours);
    }

    [Fact]
    public void A_player_in_the_game_sees_the_last_reminder_of_the_event_and_no_call_to_come_back()
    {
        using var shown = new ShownInterface();
        var notice = shown.Game.Scene(SceneTypeEnum.UI).Find("Notification")!;
        Remind(PushNotificationIdEnum.D1Entry, "Come back!");
        Remind(PushNotificationIdEnum.WatchAdsEvent, "Soon");
        Remind(PushNotificationIdEnum.WatchAdsEvent, "Hurry!");
        shown.Game.Tick(10);
        Assert.False(notice.Active);
        shown.Game.LetPass(TimeSpan.FromHours(1));
        Assert.Equal((true, "Hurry!"), (notice.Active, notice.Find<Label>("Title").Text));
        shown.Game.Play(8);
        Assert.False(notice.Active);

        void Remind(PushNotificationIdEnum id, string title) => shown.Game.Fire(new PushNotificationSignal { Id = id, Title = title, Hours = 0.9 });
    }
}
