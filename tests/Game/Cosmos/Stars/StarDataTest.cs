/*
 * Checks that a star's progress is the time since its state began as a share of MaxLifeTime during
 * Life, kept between 0 and 1: 30 of 120 seconds give 0.25, and a beginning 10 seconds ahead gives
 * 0.
 */
namespace Quenvell.Tests;

public sealed class StarDataTest
{
    /// <summary>
    /// A core is complete after 5 seconds although MaxLifeTime is 120, so that length does not
    /// apply to it.
    /// </summary>
    [Theory]
    [InlineData(StarStateEnum.Life, 30, 0.25f)]
    [InlineData(StarStateEnum.Life, 200, 1)]
    [InlineData(StarStateEnum.Life, -10, 0)]
    [InlineData(StarStateEnum.StarCore, 5, 1)]
    [InlineData(StarStateEnum.StarCore, 0, 0)]
    public void A_star_knows_how_far_its_state_is(StarStateEnum state, int secondsAgo, float expected)
    {
        var now = DateTimeOffset.UnixEpoch.AddYears(60);
        var star = new StarData { CurrentStarState = state, MaxLifeTime = 120, CurrentStateBeginUnixTime = now.ToUnixTimeSeconds() - secondsAgo };

        Assert.Equal(expected, star.GetStateProgress(now));
    }
}
