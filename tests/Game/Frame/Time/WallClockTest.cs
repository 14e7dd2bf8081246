using Microsoft.Extensions.Time.Testing;

namespace Quenvell.Tests;

public sealed class WallClockTest
{
    [Fact]
    public void A_day_that_is_an_hour_shorter_ends_at_midnight_too()
    {
        var summer = TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1, 2, 0, 0), 3, 31);
        var winter = TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1, 3, 0, 0), 10, 27);
        var rule = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1), summer, winter);
        var clock = new FakeTimeProvider(new DateTimeOffset(2030, 3, 31, 0, 10, 0, TimeSpan.Zero));
        clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("coast", TimeSpan.FromHours(1), "coast", "coast", "coast", [rule]));
        Assert.Equal((21 * 60 + 50) * 60, clock.SecondsToMidnight());
    }
}
