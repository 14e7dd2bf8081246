using Quenvell.Screens;

namespace Quenvell.Tests;

/// <summary>The game of somebody who has got far, in which every window can be opened.</summary>
internal static class ThirdWeekGame
{
    /// <summary>With all that he has.</summary>
    public static PlayedGame Grow(ISaveFiles? saves = null)
    {
        var game = Start(saves);
        game.Do(game.Get<ThirdWeek>().Begin);
        game.PlayUntil(() => game.Get<ThirdWeek>().HasBegun);
        return game;
    }

    /// <summary>With what the saves hold.</summary>
    public static PlayedGame Start(ISaveFiles? saves = null) => new(new TestBindings(bind =>
    {
        bind.Given(ThirdWeek.Beginning);
        if (saves is not null) bind.Given(saves);
        bind.Single<RunningGame>();
        bind.Single<ThirdWeek>();
        bind.Single<WindowOpenings>();
    }));
}
