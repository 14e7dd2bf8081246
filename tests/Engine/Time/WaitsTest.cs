/*
 * Checks that async routines resume at the right tick, stop with their owner and return to the
 * main thread. Start and Play both work inside Enter, and no real time passes: Play moves _time by
 * one tick and then lets _waits resume what is due.
 */
namespace Corvamere.Engine.Tests;

public sealed class WaitsTest
{
    private readonly GameTime _time = new();
    private readonly RecordedLog _log = new();
    private readonly Waits _waits;
    private readonly Lifetime _owner = new();

    public WaitsTest() => _waits = new Waits(_time, new Logger<Waits>(_log));

    /// <summary>
    /// A second has 60 ticks, so half speed needs 120 and a scale of 0 never gets there, which
    /// leaves doneAt at -1. Milliseconds ignore the scale: 1000 of them take 60 ticks even when
    /// time stands still.
    /// </summary>
    [Theory]
    [InlineData("next", 1f, 1)]
    [InlineData("second", 1f, 60)]
    [InlineData("second", 0.5f, 120)]
    [InlineData("second", 0f, -1)]
    [InlineData("milliseconds", 0f, 60)]
    public void A_wait_takes_its_ticks(string kind, float scale, int expected)
    {
        _time.Scale = scale;
        var doneAt = -1L;
        Start(async () =>
        {
            if (kind == "next") await _waits.NextTick(_owner);
            else if (kind == "second") await _waits.Seconds(1, _owner);
            else await _waits.Milliseconds(1000, _owner);
            doneAt = _time.Tick;
        });

        Play(200);

        Assert.Equal(expected, doneAt);
    }

    [Fact]
    public void Waits_end_with_their_owner_and_run_what_must_still_be_done()
    {
        var said = new List<string>();
        Start(async () =>
        {
            try
            {
                await _waits.Seconds(100, _owner);
                said.Add("never");
            }
            finally
            {
                said.Add("tidied");
            }
        });
        Play(3);
        // Ending the owner runs the finally block but not the line after the await, and it isn't
        // reported as a warning.
        _owner.End();
        Play(1);

        Assert.Equal(["tidied"], said);
        Assert.Equal(0, _waits.Count);
        Assert.Empty(_log.Warnings);
    }

    [Fact]
    public void An_hour_of_waits_passes_in_a_moment()
    {
        var rings = 0;
        for (var i = 0; i < 20; i++)
        {
            Start(async () =>
            {
                while (true)
                {
                    await _waits.Seconds(1, _owner);
                    rings++;
                }
            });
        }

        // 216,000 ticks are one hour. Each of the 20 routines must ring 3,600 times, so even one
        // tick lost between two waits would show in the sum.
        Play(60 * 60 * 60);

        Assert.Equal(20 * 3600, rings);
    }

    [Fact]
    public void Background_work_comes_back_to_the_main_thread()
    {
        var main = Environment.CurrentManagedThreadId;
        var thread = 0;
        Start(async () =>
        {
            await Task.Run(static () => 1);
            thread = Environment.CurrentManagedThreadId;
        });

        // The pool thread needs real time, so ticks are played until the routine has resumed; 0
        // means that it hasn't yet.
        Eventually.True(() =>
        {
            Play(1);
            return thread != 0;
        });
        Assert.Equal(main, thread);
    }

    private void Start(Func<Task> routine)
    {
        using (_waits.Enter()) _waits.Start(routine);
    }

    private void Play(int ticks)
    {
        for (var i = 0; i < ticks; i++)
        {
            // Time moves first, so a wait for the next tick that began at 0 ends at 1.
            _time.Advance();
            using (_waits.Enter()) _waits.Tick();
        }
    }
}
