/*
 * Simulates a machine's frame times second by second and checks which quality the guard settles
 * on. The guard keeps its history between calls of After within a test, so the durations add up:
 * at 12 frames per second it is still High after 3 seconds, Medium after 5 and Low after 10.
 */
namespace Corvamere.Engine.Tests;

public sealed class QualityGuardTest
{
    private readonly QualityGuard _guard = new(RenderQuality.High);

    [Fact]
    public void A_slow_machine_gets_simpler_pictures_step_by_step_and_better_ones_when_there_is_room()
    {
        Assert.Equal(RenderQuality.High, After(3, rate: 12));
        Assert.Equal(RenderQuality.Medium, After(2, rate: 12));
        Assert.Equal(RenderQuality.Low, After(5, rate: 12));
        Assert.Equal(RenderQuality.Low, After(60, rate: 35));
        Assert.Equal(RenderQuality.High, After(40, rate: 60));
    }

    [Fact]
    public void One_long_picture_while_something_loads_changes_nothing()
    {
        _guard.Note(4, refreshRate: 60);
        Assert.Equal(RenderQuality.High, After(4, rate: 60));
    }

    [Fact]
    public void A_step_that_is_too_high_is_tried_ever_less_often()
    {
        var changes = 0;
        var (quality, before) = (_guard.Quality, RenderQuality.High);
        for (var second = 0; second < 600; second++)
        {
            // Only High is slow here, so each return to it fails again. With at most 7 changes in
            // 600 seconds, the attempts must grow rarer.
            quality = After(1, rate: quality == RenderQuality.High ? 20 : 60);
            if (quality != before) changes++;
            before = quality;
        }

        Assert.InRange(changes, 3, 7);
    }

    [Theory]
    [InlineData(40)]
    [InlineData(24)]
    public void A_display_with_few_frames_per_second_does_not_count_as_a_slow_machine(int rate)
    {
        Assert.Equal(RenderQuality.Low, After(20, rate: 12));
        Assert.Equal(RenderQuality.High, After(60, rate, refreshRate: rate));
    }

    private RenderQuality After(int seconds, int rate, int refreshRate = 60)
    {
        // After(3, rate: 12) notes 36 frames of 1/12 second each.
        for (var i = 0; i < seconds * rate; i++) _guard.Note(1d / rate, refreshRate);
        return _guard.Quality;
    }
}
