namespace Quenvell.Tests;

public sealed class TimeUtilsTest
{
    [Theory]
    [InlineData(0, "", "", "00:00:00")]
    [InlineData(59, "59s ", "59s ", "00:00:59")]
    [InlineData(6_000, "1h 40m ", "1h 40m ", "01:40:00")]
    [InlineData(86_400, "1d ", "1d ", "24:00:00")]
    [InlineData(86_401, "1d 1s ", "1d 1s ", "24:00:01")]
    [InlineData(600_001, "6d 22h 40m 1s ", "6d 22h ", "166:40:01")]
    [InlineData(-5, "", "", "00:00:05")]
    public void Durations_are_written_in_three_forms(int seconds, string full, string brief, string clock)
    {
        Assert.Equal(full, TimeUtils.ToFullFormattedTime(seconds));
        Assert.Equal(brief, TimeUtils.ToShortFormattedTime(seconds));
        Assert.Equal(clock, TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(seconds));
    }

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(359, 1)]
    [InlineData(360, 2)]
    [InlineData(3_599, 10)]
    [InlineData(3_600, 10)]
    [InlineData(4_500, 11)]
    [InlineData(86_400, 102)]
    public void Finishing_a_timer_costs_more_the_longer_it_has_left(double left, int cost) =>
        Assert.Equal(cost, TimeUtils.CalculateSkipitsCost(left));
}
