namespace Corvamere.Engine.Tests;

public sealed class LogOutputTest
{
    [Fact]
    public void A_fault_that_lasts_does_not_fill_the_disk()
    {
        var clock = new SteppedClock(DateTimeOffset.UnixEpoch);
        var text = new StringWriter();
        using var output = new LogOutput(text, LogLevel.Warning, clock);
        var logger = output.CreateLogger("Engine.Tweens");
        for (var tick = 0; tick < 3600 * GameTime.TicksPerSecond; tick++)
        {
            clock.Advance(TimeSpan.FromSeconds(1d / GameTime.TicksPerSecond));
            logger.LogError("It failed.");
        }

        logger.LogError("Another one.");

        var lines = text.ToString().Split('\n');
        Assert.Equal(3600 * GameTime.TicksPerSecond + 1, output.Errors);
        Assert.InRange(lines.Length, 60, 400);
        Assert.EndsWith("error Tweens: Another one.", lines[^2].TrimEnd());
    }

    [Fact]
    public void Errors_are_counted_even_if_the_disk_is_full()
    {
        using var output = new LogOutput(new FullDisk(), LogLevel.Warning, TimeProvider.System);
        output.CreateLogger("Saving").LogError("There is no room left.");
        Assert.Equal(1, output.Errors);
    }

    private sealed class FullDisk : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException();
    }
}
