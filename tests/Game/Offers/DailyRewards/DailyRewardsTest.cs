/*
 * Checks the daily gifts: the row of days, the claim in the window, the doubling by a video and
 * the published rewards. Time is moved either while the game runs, with LetPass, or while it is
 * closed, with Restart. After each move the tests read the day in the row and whether its gift is
 * taken. Some tests claim through the manager, others through the buttons of the window.
 */
namespace Quenvell.Tests;

public sealed class DailyRewardsTest : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so no case sees the days or gifts of
    /// another. Tests that need other conditions create a game of their own.
    /// </summary>
    private readonly ShownInterface _interface = new();

    private PlayedGame Game => _interface.Game;

    private DailyRewardsManager Rewards => Game.Get<DailyRewardsManager>();

    public void Dispose() => _interface.Dispose();

    /// <summary>
    /// Each step lets this many days pass and tries to take the gift three times. It expects the day in the row, and whether there was a gift.
    /// </summary>
    [Theory]
    [InlineData("in a row", "0:1+ 1:2+ 1:3+ 1:4+ 1:5+ 1:6+ 1:7+ 1:1+")]
    [InlineData("a missed day", "0:1+ 1:2+ 2:1+")]
    [InlineData("weeks", "0:1+ 1:2+ 21:1+ 1:2+")]
    [InlineData("set back", "0:1+ 1:2+ -1:2- 1:2- 1:3+ -20:3- 21:4+")]
    public void Each_gift_can_be_taken_once(string what, string days)
    {
        // The text only labels the case in the test report; it has no effect on the steps.
        Assert.NotEmpty(what);
        // The same steps must give the same gifts whether the days pass in the closed or in the
        // running game.
        foreach (var isClosed in (bool[])[false, true])
        {
            using var game = new PlayedGame();
            foreach (var step in days.Split(' '))
            {
                var time = TimeSpan.FromDays(int.Parse(step[..step.IndexOf(':', StringComparison.Ordinal)], System.Globalization.CultureInfo.InvariantCulture));
                if (isClosed) game.Restart(time);
                else game.LetPass(time);
                // The listener is created after the time has passed, and anew in each step, so it
                // hears only the three claims below.
                var gifts = game.Listen<BonusResourcesSignal>();
                var rewards = game.Get<DailyRewardsManager>();
                for (var press = 0; press < 3; press++) game.Do(() => rewards.ClaimDailyRewards(1));
                // For "-1:2-" the clock goes back a day: the row stays at day 2 and gives nothing.
                // "1:2-" only returns to the day already paid, and "1:3+" is the first new one. A
                // plus stands for exactly one gift, so a double payment shows up as a minus.
                Assert.Equal(step[(step.IndexOf(':', StringComparison.Ordinal) + 1)..], $"{rewards.GetCurrentDailyRewardDay}{(gifts.Count == 1 ? '+' : '-')}");
            }
        }
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("\"\"")]
    [InlineData("{ \"Unobtainium\": 5 }")]
    public void A_day_for_which_nothing_is_published_keeps_its_gift(string published)
    {
        using var game = new PlayedGame();
        File.WriteAllText(Path.Combine(game.Host.Folders.Settings, "remote-configuration.json"), $$"""{ "day_2_reward": {{published}} }""");
        game.Play(2);
        // An empty object, a text and an unknown resource all fall back to the same built-in gift
        // for day 2.
        Assert.Equal([new(ResourceTypeEnum.Boost10, 1)], game.Get<DailyRewardsManager>().GetRewards(2));
    }

    [Fact]
    public void A_gift_that_waits_over_midnight_begins_the_row_anew()
    {
        Game.Do(() => Rewards.ClaimDailyRewards(1));
        Game.LetPass(TimeSpan.FromDays(1));
        Assert.Equal((2, false), (Rewards.GetCurrentDailyRewardDay, Rewards.IsRewardClaimed));
        Game.Restart();
        Assert.Equal((2, false), (Rewards.GetCurrentDailyRewardDay, Rewards.IsRewardClaimed));
        Game.LetPass(TimeSpan.FromDays(1));
        // The second day was never claimed, so the next midnight breaks the row and day 1 waits
        // again. The restart before it must not count as a passed day.
        Assert.Equal((1, false), (Rewards.GetCurrentDailyRewardDay, Rewards.IsRewardClaimed));
    }

    [Fact]
    public void The_window_pays_once_and_a_video_doubles_it()
    {
        _interface.Open(WindowTypeEnum.DailyRewardsWindow);
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.DailyRewardsWindow, "Button"));
        Assert.Equal(100, Game.Owned(ResourceTypeEnum.Quark));
        // Day 1 pays 100 quarks, and the button disappears so that it can't be pressed again.
        Assert.False(_interface.Find<Button>(WindowTypeEnum.DailyRewardsWindow, "Button").Active);
        Game.LetPass(TimeSpan.FromDays(1));
        var sounds = Game.Listen<AudioPlayerSignal>();
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.DailyRewardsWindow, "AdButton"));
        Game.HearOut();
        Game.Play(3);
        // Day 2 gives one Boost10, which the video turns into 2. The quarks stay at 100, because
        // the second day doesn't pay them.
        Assert.Equal((100, 2), (Game.Owned(ResourceTypeEnum.Quark), Game.Owned(ResourceTypeEnum.Boost10)));
        Assert.Contains(sounds, static sound => sound.AudioClipType == AudioClipTypeEnum.CollectRewards);
    }

    [Fact]
    public void A_video_that_runs_over_midnight_pays_the_day_on_which_it_began()
    {
        Game.Do(() => Rewards.ClaimDailyRewards(1));
        Game.LetPass(TimeSpan.FromDays(1));
        // Moves the clock to three seconds before midnight, so that the day changes between the
        // press and the payment.
        Game.LetPass(Game.Host.Clock.SecondsToMidnight() * TimeSpan.FromSeconds(1) - TimeSpan.FromSeconds(3));
        _interface.Open(WindowTypeEnum.DailyRewardsWindow);
        _interface.Press(_interface.Find<Button>(WindowTypeEnum.DailyRewardsWindow, "AdButton"));
        Game.HearOut();
        Game.Play(3);
        Assert.Equal((100, 2), (Game.Owned(ResourceTypeEnum.Quark), Game.Owned(ResourceTypeEnum.Boost10)));
        // The doubled gift was that of day 2, and it counts for day 2 only: day 3 has begun and
        // can still be claimed.
        Assert.Equal((3, false), (Rewards.GetCurrentDailyRewardDay, Rewards.IsRewardClaimed));
    }
}
