/*
 * Checks that a restart 20 hours later schedules the reminders anew.
 */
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
        // The hours count from the time after the restart. A call kept from the first start would
        // come out 20 hours lower, for example 4.25 instead of 24.25 for D1Entry.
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
}
