namespace Quenvell.Tests;

public sealed class PauseTest
{
    [Fact]
    public void The_game_hears_once_that_the_player_is_gone_and_since_when()
    {
        using var game = new PlayedGame();
        var start = game.Host.Clock.GetUtcNow();
        var gone = new List<DateTimeOffset>();
        var back = 0;
        game.Get<SignalBus>().Subscribe<GamePauseSignal>(signal => gone.Add(signal.Since));
        game.Get<SignalBus>().Subscribe<GameResumeSignal>(() => game.Get<Waits>().Start(async () =>
        {
            await Task.Yield();
            back++;
        }));

        // A machine that was asleep reports the pause afterwards.
        game.Host.Clock.Advance(TimeSpan.FromHours(8));
        game.Host.Pause(TimeSpan.FromHours(8));
        game.Host.Resume();
        Assert.Equal(0, back);
        game.Tick();
        Assert.Equal(1, back);

        // The window is closed while it is minimised.
        game.Host.Pause();
        game.Restart(away: TimeSpan.FromHours(1));
        Assert.Equal(
            [start, start + TimeSpan.FromHours(8) + TimeSpan.FromSeconds(1 / 60d)], gone, static (a, b) => (a - b).Duration() < TimeSpan.FromMilliseconds(1));
    }
}
