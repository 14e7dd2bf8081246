namespace Quenvell.Tests;

public sealed class TimeManagerTest : IDisposable
{
    private const CompletedActionTypeEnum Kind = CompletedActionTypeEnum.StarBuild;

    private readonly PlayedGame _game = new();
    private List<UpdateTimeSignal> _ended;

    public TimeManagerTest() => _ended = _game.Listen<UpdateTimeSignal>();

    private string Ended => string.Join(' ', _ended.Select(signal => signal.GUID));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_timer_runs_on_while_the_game_is_closed()
    {
        Register("star", 20, parent: "system");
        _game.Restart(away: TimeSpan.FromSeconds(30));
        _ended = _game.Listen<UpdateTimeSignal>();
        _game.Tick();

        var signal = Assert.Single(_ended);
        Assert.Equal(("star", "system", Kind), (signal.GUID, signal.ParentUID, signal.Id));
        Assert.Null(_game.Get<TimeManager>().GetTimeDataByGUID("star"));
    }

    [Fact]
    public void Timers_end_in_their_order_once_their_last_second_is_over()
    {
        Register("a", 10);
        Register("b", 10);
        Register("a", 12);
        Register("held", 10);
        _game.Fire(new StopTimeSignal { Guid = "held", IsStopped = true });

        _game.Host.Clock.Advance(TimeSpan.FromSeconds(10));
        _game.Tick();
        Assert.Equal("", Ended);

        // The UID is free again when the end is reported, and a timer that is registered then doesn't end in the same tick.
        _game.Get<SignalBus>().Subscribe<UpdateTimeSignal>(Renew);
        _game.Host.Clock.Advance(TimeSpan.FromSeconds(1));
        _game.Tick(2);
        Assert.Equal("a b", Ended);
        Assert.Equal(["held", "a"], _game.Get<TimeManager>().TimeDataList.Select(timer => timer.GUID).Where(guid => guid is "a" or "b" or "held"));

        void Renew(UpdateTimeSignal signal)
        {
            if (signal.GUID == "a") Register("a", 5);
        }
    }

    [Fact]
    public void A_pause_holds_the_reports_back_but_not_the_timers()
    {
        Register("star", 5);
        _game.Get<GameTime>().Scale = 0;
        _game.LetPass(TimeSpan.FromSeconds(10));
        Assert.Equal("", Ended);

        _game.Get<GameTime>().Scale = 1;
        _game.Tick();
        Assert.Equal("star", Ended);
    }

    [Fact]
    public void A_held_timer_can_begin_again_and_a_removed_one_never_ends()
    {
        Register("star", 20);
        Register("gone", 1);
        _game.Fire(new RemoveTimeSignal { GUID = "gone", CompletedActionTypeID = Kind });
        _game.LetPass(TimeSpan.FromSeconds(15));
        _game.Fire(new StopTimeSignal { Guid = "star", ResetTimestampEnd = true });
        Assert.Equal(20, _game.Get<TimeManager>().RequestTimestampEnd("star", Kind) - _game.Get<TimeManager>().GetDateTimeNowInSeconds);
        Assert.Equal(-1, _game.Get<TimeManager>().RequestTimestampEnd("gone", Kind));

        _game.Fire(new SpeedUpTimeSignal { Guid = "star", Id = Kind });
        Assert.Equal("star", Ended);
    }

    [Fact]
    public void No_timer_and_no_boost_waits_for_a_clock_that_was_set_back()
    {
        Register("star", 20, parent: "field");
        _game.Fire(new BoostTimeSignal { ParentUID = "field", Value = 2, Duration = 10 });
        _game.LetPass(TimeSpan.FromDays(-400));
        _game.Restart();
        _ended = _game.Listen<UpdateTimeSignal>();
        Register("planet", 20, parent: "field");
        _game.LetPass(TimeSpan.FromSeconds(17));
        Assert.Equal("star field", Ended);

        _game.LetPass(TimeSpan.FromSeconds(4));
        Assert.Equal("star field planet", Ended);
    }

    [Theory]
    [InlineData(200, 2, 60, 170)]
    [InlineData(100, 2, 60, 70)]
    [InlineData(40, 2, 60, 20)]
    [InlineData(60, 2, 60, 30)]
    [InlineData(1, 10, 60, 1)]
    public void A_boost_shortens_running_and_new_timers_of_its_owner(double seconds, double value, double boostSeconds, double expected)
    {
        Register("running", seconds, parent: "field");
        Register("other", seconds);
        _game.Fire(new BoostTimeSignal { ParentUID = "field", Value = value, Duration = boostSeconds });
        Register("new", seconds, parent: "field");

        Assert.Equal((expected, expected, seconds), (Left("running"), Left("new"), Left("other")));
        Assert.Equal(boostSeconds, Left("field", CompletedActionTypeEnum.BoostTime));

        double Left(string guid, CompletedActionTypeEnum kind = Kind) =>
            _game.Get<TimeManager>().RequestTimestampEnd(guid, kind) - _game.Get<TimeManager>().GetDateTimeNowInSeconds;
    }

    [Fact]
    public void A_booster_of_the_whole_game_is_known_after_a_restart_until_it_ends()
    {
        _game.Fire(new RegisterTimeSignal { UID = "Boost4", Id = CompletedActionTypeEnum.Boost, Duration = 600 });
        _game.Restart(away: TimeSpan.FromSeconds(60));
        Assert.Equal((true, 4), (_game.Get<TimeManager>().GetGlobalBoostTimeValue.IsActive, _game.Get<TimeManager>().GetGlobalBoostTimeValue.BoostValue));

        _game.LetPass(TimeSpan.FromSeconds(600));
        _game.Restart();
        Assert.False(_game.Get<TimeManager>().GetGlobalBoostTimeValue.IsActive);
    }

    [Fact]
    public void Played_time_is_reported_about_every_ten_seconds()
    {
        var reports = _game.Listen<TimeSpendDailyTaskSignal>();
        _game.Play(21);
        Assert.Equal(2, reports.Count);
        Assert.All(reports, report => Assert.InRange(report.Value, 10, 10.05));
    }

    private void Register(string guid, double seconds, string? parent = null) =>
        _game.Fire(new RegisterTimeSignal { UID = guid, ParentUID = parent, Id = Kind, Duration = seconds });
}
