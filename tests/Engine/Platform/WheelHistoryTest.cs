namespace Corvamere.Engine.Tests;

public sealed class WheelHistoryTest
{
    private readonly WheelHistory _wheel = new();
    private long _now;

    [Fact]
    public void Every_notch_counts_however_slow_the_pictures_are()
    {
        Hear(-1, -1, -1);
        Assert.Equal(-3, Look(-1));

        // First the library reports the last notch later than the system, then the other way round.
        Hear(1, 1);
        Assert.Equal(0, Look(0));
        Assert.Equal(2, Look(1));
        Assert.Equal(1, Look(1));
        Hear(1, 1);
        Assert.Equal(1, Look(1));
    }

    [Fact]
    public void Wheel_movement_over_another_window_does_not_count()
    {
        Hear(1, 1, 1, 1);
        Assert.Equal((0, 0), (Look(0), Look(0)));
        Hear(-1);
        Assert.Equal(-1, Look(-1));
    }

    [Fact]
    public void Without_reports_of_the_system_the_value_of_the_library_counts() => Assert.Equal((0.25f, 0.25f, -1), (Look(0.25f), Look(0.25f), Look(-1)));

    private void Hear(params ReadOnlySpan<float> notches)
    {
        foreach (var lines in notches) _wheel.Note(lines, _now++);
    }

    private float Look(float told) => _wheel.Take(told, _now);
}
