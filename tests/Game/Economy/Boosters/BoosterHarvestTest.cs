using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class BoosterHarvestTest
{
    [Theory]
    [InlineData(Boost10, 2, "×10 IS OVER", "5k quarks brought home")]
    [InlineData(Boost10, 1, null, null)]
    [InlineData(Boost2, 2, null, null)]
    public void The_end_of_a_strong_booster_tells_what_the_flights_have_brought(ResourceTypeEnum booster, int loads, string? caption, string? title)
    {
        using var game = new PlayedGame();
        var triumphs = game.Listen<TriumphSignal>();
        game.Pay(booster, 1);
        game.Do(() => game.Get<GlobalBoosters>().TryStart(booster, 120));
        for (var i = 0; i < loads; i++)
        {
            game.Carry(Quark, 250);
            game.Do(() => game.Get<PlayerStorageManager>().UnloadPlayerStorage());
        }

        Assert.Empty(triumphs);
        game.LetPass(TimeSpan.FromSeconds(122));
        Assert.Equal(caption is null ? [] : [(caption, title)], triumphs.Select(static triumph => ((string?)triumph.Caption, (string?)triumph.Title)));
    }
}
