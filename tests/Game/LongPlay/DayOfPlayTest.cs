/*
 * Plays one seeded day through DayOfPlay, with 10 seconds each in the ordinary case and 120 in the
 * explicit ones, then requires that experience was gained and no warnings were collected.
 */
namespace Quenvell.Tests;

[Collection(LongPlays.Name)]
public sealed class DayOfPlayTest
{
    [Theory]
    [InlineData(1)]
    public void Nothing_is_lost_or_won_by_leaving_the_game(uint seed) => Play(seed, secondsEach: 10);

    [Theory(Explicit = true)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nothing_is_lost_on_a_long_day(uint seed) => Play(seed, secondsEach: 120);

    private static void Play(uint seed, int secondsEach)
    {
        using var day = new DayOfPlay(seed);
        day.Play(secondsEach);
        Assert.True(day.Account.Experience > 0);
        Assert.Empty(day.Warnings);
    }
}
