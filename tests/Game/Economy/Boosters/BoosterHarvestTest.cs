/*
 * Checks the message at the end of a strong booster and its comparison with earlier runs. Both
 * tests go through Race, which starts a booster, unloads quarks while it runs and lets it expire.
 * The TriumphSignal listener must be in place before that.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class BoosterHarvestTest
{
    /// <summary>
    /// A load is 250 quarks, so two loads under Boost10 make 2 × 250 × 10 = 5,000. One load makes
    /// 2,500 and two under Boost2 make 1,000, and neither is announced.
    /// </summary>
    [Theory]
    [InlineData(Boost10, 2, "×10 IS OVER", "5k quarks brought home")]
    [InlineData(Boost10, 1, null, null)]
    [InlineData(Boost2, 2, null, null)]
    public void The_end_of_a_strong_booster_tells_what_the_flights_have_brought(ResourceTypeEnum booster, int loads, string? caption, string? title)
    {
        using var game = new PlayedGame();
        var triumphs = game.Listen<TriumphSignal>();
        Race(game, booster, loads);
        Assert.Equal(caption is null ? [] : [(caption, title)], triumphs.Select(static triumph => ((string?)triumph.Caption, (string?)triumph.Title)));
    }

    [Fact]
    public void A_race_is_compared_with_the_best_one_before()
    {
        using var game = new PlayedGame();
        Assert.Equal("Your first record", Compare(3));
        Assert.Equal("Your record is 7.5k", Compare(2));
        Assert.Equal("A new record", Compare(4));

        string Compare(int loads)
        {
            // The record has to survive this restart: three loads set 7.5k, two reach only 5k,
            // four beat it with 10k.
            game.Restart();
            var triumphs = game.Listen<TriumphSignal>();
            Race(game, Boost10, loads);
            return Assert.Single(triumphs).Next;
        }
    }

    private static void Race(PlayedGame game, ResourceTypeEnum booster, int loads)
    {
        game.Pay(booster, 1);
        game.Do(() => game.Get<GlobalBoosters>().TryStart(booster, 120));
        for (var i = 0; i < loads; i++)
        {
            game.Carry(Quark, 250);
            game.Do(() => game.Get<PlayerStorageManager>().UnloadPlayerStorage());
        }

        game.LetPass(TimeSpan.FromSeconds(122));
    }
}
