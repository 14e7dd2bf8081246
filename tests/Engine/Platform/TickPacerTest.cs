namespace Corvamere.Engine.Tests;

public sealed class TickPacerTest
{
    [Theory]
    [InlineData(60, 0.0167, 600)] // Measured times are never exact.
    [InlineData(59, 0.0169, 600)]
    [InlineData(60, 1 / 100d, 360)] // The display doesn't slow the game down.
    [InlineData(144, 1 / 144d, 250)]
    [InlineData(0, 1 / 20d, 1800)]
    [InlineData(60, 1 / 20d, 1800)]
    [InlineData(0, 1 / 5d, 7200)] // The game is as fast on a slow machine.
    [InlineData(0, 1, 18000)] // At most thirty ticks per frame.
    public void The_game_is_as_fast_at_any_frame_rate(double refreshRate, double seconds, int ticks)
    {
        var pacer = new TickPacer();
        Assert.InRange(Enumerable.Range(0, 600).Sum(_ => pacer.Advance(seconds, refreshRate)), ticks * 0.99 - 6, ticks + 6);
    }

    [Fact]
    public void A_single_long_frame_is_a_pause()
    {
        var pacer = new TickPacer();
        for (var i = 0; i < 60; i++) pacer.Advance(1 / 60d, 60);
        Assert.InRange(pacer.Advance(2, 60), 1, 5);
        Assert.InRange(pacer.Advance(1 / 60d, 60), 0, 2);
    }

    [Fact]
    public void Jitter_on_a_60_Hz_display_shows_one_tick_a_frame()
    {
        var pacer = new TickPacer();
        double[] jitter = [0.6, 1.4, 1.5, 0.5, 1, 1.3, 0.7];
        Assert.All(Enumerable.Range(0, 700), i => Assert.Equal(1, pacer.Advance(jitter[i % 7] / 60, 59.94)));
    }
}
