using Microsoft.Extensions.Time.Testing;

namespace Quenvell.Tests;

public sealed class MidnightTest
{
    [Theory]
    [InlineData(40 * 60, "today at 23:10")]
    [InlineData(9 * 3600, "tomorrow at 07:30")]
    [InlineData(90 * 60 - 1, "tomorrow")]
    [InlineData(30 * 3600, "in 2 days at 04:30")]
    public void Waits_of_hours_are_told_as_a_time_of_the_players_day(double seconds, string told)
    {
        var clock = new FakeTimeProvider(new DateTimeOffset(2030, 1, 5, 20, 30, 0, TimeSpan.Zero));
        clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("ship", TimeSpan.FromHours(2), "ship", "ship"));
        Assert.Equal(told, clock.TellMoment(seconds));
    }

    [Theory]
    [InlineData(0.4, "tonight")] // At 22:54.
    [InlineData(6, "tonight")]
    [InlineData(7, "tomorrow morning")]
    [InlineData(20, "tomorrow evening")]
    [InlineData(31, "in 2 days")]
    public void Estimates_are_told_as_a_part_of_the_day(double hours, string told)
    {
        var clock = new FakeTimeProvider(new DateTimeOffset(2030, 1, 5, 22, 30, 0, TimeSpan.Zero));
        Assert.Equal(told, clock.TellPartOfDay(hours * TimeUtils.SecondsInHour));
    }

    [Fact]
    public void A_day_that_is_an_hour_shorter_ends_at_midnight_too()
    {
        var summer = TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1, 2, 0, 0), 3, 31);
        var winter = TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1, 3, 0, 0), 10, 27);
        var rule = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1), summer, winter);
        var clock = new FakeTimeProvider(new DateTimeOffset(2030, 3, 31, 0, 10, 0, TimeSpan.Zero));
        clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("coast", TimeSpan.FromHours(1), "coast", "coast", "coast", [rule]));
        Assert.Equal("tomorrow", clock.TellMoment(clock.SecondsToMidnight()));
    }
}
