using System.Globalization;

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

    [Theory]
    [InlineData("plain", 1f, 30, 5f)]
    [InlineData("plain", 0.5f, 60, 5f)]
    [InlineData("plain", 0f, 60, -1f)]
    [InlineData("plain", 1f, 60, 10f)]
    [InlineData("late", 1f, 30, -1f)]
    [InlineData("late", 1f, 60, 5f)]
    [InlineData("restart", 1f, 75, 2.5f)]
    [InlineData("restart", 1f, 500, 10f)]
    [InlineData("pingpong", 1f, 75, 7.5f)]
    [InlineData("pingpong", 1f, 6150, 5f)]
    public void A_value_is_where_its_time_has_brought_it(string kind, float scale, int ticks, float expected)
    {
        _time.Scale = scale;
        var tween = Rise().Eased(Ease.Linear);
        if (kind == "late") tween.After(0.5);
        if (kind == "restart") tween.Looped(TweenLoop.Restart, 3);
        if (kind == "pingpong") tween.Looped(TweenLoop.PingPong);

        Play(ticks);

        Assert.Equal(expected, _value, 1e-3f);
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_time_and_again()
    {
        _tweens.Sequence(_owner)
            .Call(Note("start"))
            .Append(Rise().WhenDone(Note("up")))
            .Beside(_tweens.Count(0, 2, 0.5, n => Say(n.ToString(CultureInfo.InvariantCulture)), _owner).Eased(Ease.Linear))
            .Wait(0.25)
            .Call(Note("waited"))
            .Append(_tweens.Sequence(_owner).Wait(0.25).Call(Note("inner")))
            .Looped(TweenLoop.Restart, 2)
            .WhenDone(Note("end"));

        Play(200);

        string[] once = ["1 start", "1 0", "8 1", "23 2", "60 up", "75 waited", "90 inner"];
        string[] again = ["91 0", "91 start", "98 1", "113 2", "150 up", "165 waited", "180 inner"];
        Assert.Equal([.. once, .. again, "180 end"], _said);
    }

    [Theory]
    [InlineData("owner")]
    [InlineData("target")]
    public void What_is_ended_early_stays_where_it_is_and_says_nothing(string how)
    {
        Rise().On(this).WhenDone(Note("done"));
        _tweens.Sequence(_owner).Wait(0.5).Call(End).Call(Note("done")).On(this);
        Play(60);

        Assert.Equal(7.5f, _value, 1f);
        Assert.False(_tweens.IsRunning(this));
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
        Assert.Single(_log.Warnings);
    }

    [Fact]
    public void A_paused_tween_plays_there_and_back_as_often_as_wanted()
    {
        var tween = Rise().Stop();
        tween.WhenDone(tween.PlayBackwards);
        Play(10);
        Assert.Equal(-1, _value);

        for (var round = 0; round < 3; round++)
        {
            tween.Play();
            Play(60);
            Assert.Equal(10, _value);
            Play(60);
            Assert.Equal(0, _value);
            Assert.False(tween.IsRunning);
        }

        tween.Play();
        Play(20);
        tween.Rewind();
        Play(20);
        Assert.Equal(0, _value);
    }

    [Fact]
    public void A_sequence_goes_back_without_its_calls()
    {
        var other = 0f;
        var sequence = _tweens.Sequence(_owner)
            .Append(Rise())
            .Call(Note("between"))
            .Append(_tweens.Value(5, 6, 1, v => other = v, _owner));
        Play(90);

        sequence.PlayBackwards();
        Play(60);
        Assert.Equal((5, true), (other, _value is > 0 and < 10));
        Play(60);

        Assert.Equal((5, 0), (other, _value));
        Assert.Equal(["60 between"], _said);
    }

    [Fact]
    public void An_hour_passes_quickly_and_leaves_nothing_behind()
    {
        for (var i = 0; i < 10; i++) _tweens.Value(0, i, 0.3, v => _value = v, _owner).Looped(TweenLoop.PingPong);
        _tweens.Sequence(_owner).Append(Rise()).Wait(1).Call(() => _value = 0).Looped(TweenLoop.Restart);
        Play(600);

        var before = GC.GetAllocatedBytesForCurrentThread();
        const int hour = 60 * 60 * 60;
        Play(hour);

        // The runtime itself takes a few kilobytes now and then.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, hour / 4);
    }

    private Tween Rise() => _tweens.Value(0, 10, 1, v => _value = v, _owner);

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
