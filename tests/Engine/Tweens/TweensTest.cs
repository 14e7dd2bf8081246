/*
 * Checks the values, the order of calls and the end of tweens, tick by tick. Play advances _time
 * and then runs _tweens, which write to _value through the callback of Rise; Note and Say record
 * calls together with their tick. A _value of -1 means that no tween has written yet.
 */
namespace Corvamere.Engine.Tests;

public sealed class TweensTest
{
    private readonly GameTime _time = new();
    private readonly RecordedLog _log = new();
    private readonly Lifetime _owner = new();
    private readonly List<string> _said = [];
    private readonly Tweens _tweens;
    private float _value = -1;

    public TweensTest() => _tweens = new Tweens(_time, new Logger<Tweens>(_log));

    /// <summary>
    /// Rise goes from 0 to 10 in 60 ticks. "late" spends 30 ticks waiting without writing a value,
    /// so 60 ticks bring it to 5. "swinging" turns back at the end: 75 ticks are the way up and a
    /// quarter of the way down, 7.5. 6150 ticks are 51 swings of 120 ticks and 30 more, 5.
    /// </summary>
    [Theory]
    [InlineData("plain", 1f, 30, 5f)]
    [InlineData("plain", 0.5f, 60, 5f)]
    [InlineData("plain", 0f, 60, -1f)]
    [InlineData("plain", 1f, 60, 10f)]
    [InlineData("late", 1f, 30, -1f)]
    [InlineData("late", 1f, 60, 5f)]
    [InlineData("swinging", 1f, 75, 7.5f)]
    [InlineData("swinging", 1f, 6150, 5f)]
    public void A_tween_shows_the_value_of_its_current_time(string kind, float scale, int ticks, float expected)
    {
        _time.Scale = scale;
        var tween = Rise().Eased(Ease.Linear);
        if (kind == "late") tween.After(0.5);
        if (kind == "swinging") tween.Swinging();

        Play(ticks);

        Assert.Equal(expected, _value, 1e-3f);
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_time()
    {
        // Beside starts with the part before it, so it ends at 30 while the rise goes on to 60.
        // The waits of 15 ticks then lead to 75 and, inside the inner sequence, 90.
        _tweens.Sequence(_owner)
            .Call(Note("start"))
            .Append(Rise().WhenDone(Note("up")))
            .Beside(_tweens.Value(0, 2, 0.5, _ => { }, _owner).WhenDone(Note("beside")))
            .Wait(0.25)
            .Call(Note("waited"))
            .Append(_tweens.Sequence(_owner).Wait(0.25).Call(Note("inner")))
            .WhenDone(Note("end"));

        Play(200);

        Assert.Equal(["1 start", "30 beside", "60 up", "75 waited", "90 inner", "90 end"], _said);
    }

    [Theory]
    [InlineData("owner")]
    [InlineData("target")]
    public void A_tween_that_is_stopped_keeps_its_value_and_calls_nothing(string how)
    {
        var tween = Rise().On(this).WhenDone(Note("done"));
        _tweens.Sequence(_owner).Wait(0.5).Call(End).Call(Note("done")).On(this);
        Play(60);

        // The sequence stops everything at half time, itself included, so its own "done" isn't
        // called either. The default easing is at about 7.5 there, not at 5; the other 30 ticks
        // must not move it.
        Assert.Equal(7.5f, _value, 1f);
        Assert.False(tween.IsRunning);
        Assert.Empty(_said);

        void End()
        {
            if (how == "owner") _owner.End();
            else _tweens.Stop(this);
        }
    }

    [Fact]
    public void A_tween_that_fails_is_logged_and_stops_no_other()
    {
        _tweens.Value(0, 1, 1, _ => throw new InvalidOperationException("broken"), _owner);
        Rise();

        Play(60);

        Assert.Equal(10, _value);
        // One warning for 60 ticks: the failing tween is not run again.
        Assert.Single(_log.Warnings);
    }

    [Fact]
    public void An_hour_passes_quickly_and_leaves_nothing_behind()
    {
        for (var i = 0; i < 10; i++) _tweens.Value(0, i, 0.3, v => _value = v, _owner).Swinging();
        Play(600);

        var before = GC.GetAllocatedBytesForCurrentThread();
        // The 600 ticks before let one-time allocations happen outside the measurement. The limit
        // is a quarter of a byte per tick, so allocating even one object in each tick would exceed
        // it.
        const int hour = 60 * 60 * 60;
        Play(hour);

        // The runtime itself allocates a few kilobytes from time to time.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, hour / 4);
    }

    private Tween Rise() => _tweens.Value(0, 10, 1, v => _value = v, _owner);

    /// <summary>
    /// Gives back an action, so the tick is read when the call happens and not when the tween is
    /// built.
    /// </summary>
    private Action Note(string what) => () => Say(what);

    private void Say(string what) => _said.Add($"{_time.Tick} {what}");

    private void Play(int ticks)
    {
        for (var i = 0; i < ticks; i++)
        {
            _time.Advance();
            _tweens.Run();
        }
    }
}
