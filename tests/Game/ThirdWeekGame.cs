using Quenvell.Screens;

namespace Quenvell.Tests;

/// <summary>The game of an advanced player, where every window can be opened.</summary>
internal static class ThirdWeekGame
{
    /// <summary>Starts a game and gives the player everything they have in the third week.</summary>
    public static PlayedGame Grow(ISaveFiles? saves = null)
    {
        var game = Start(saves);
        game.Do(game.Get<ThirdWeek>().Begin);
        game.PlayUntil(() => game.Get<ThirdWeek>().HasBegun);
        return game;
    }

    /// <summary>Starts a game with these saves, or with a new one.</summary>
    public static PlayedGame Start(ISaveFiles? saves = null) => new(new TestBindings(bind =>
    {
        bind.Given(ThirdWeek.Beginning);
        if (saves is not null) bind.Given(saves);
        bind.Single<RunningGame>();
        bind.Single<ThirdWeek>();
        bind.Single<WindowOpenings>();
    }));
}
