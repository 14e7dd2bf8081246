using Microsoft.Extensions.Time.Testing;

namespace Quenvell.Tests;

public sealed class MidnightTest
{
    [Theory]
    [InlineData(40 * 60, "today at 23:10")]
    [InlineData(9 * 3600, "tomorrow at 07:30")]
    [InlineData(90 * 60 - 1, "tomorrow")]
    [InlineData(30 * 3600, "in 2 days at 04:30")]
    public void What_takes_hours_has_a_moment_of_the_players_day(double seconds, string told)
    {
        var clock = new FakeTimeProvider(new DateTimeOffset(2030, 1, 5, 20, 30, 0, TimeSpan.Zero));
        clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("ship", TimeSpan.FromHours(2), "ship", "ship"));
        Assert.Equal(told, clock.TellMoment(seconds));
    }
}
