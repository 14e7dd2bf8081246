/*
 * Checks boosters from the button in the UI scene down to the wallet and the timers. Press goes
 * through the shown interface and then ticks, so that the buttons catch up, while Gain measures
 * the multiplier that is really applied to a payment. The game belongs to the shown interface,
 * which is disposed after the test.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class BoosterTest : IDisposable
{
    private readonly ShownInterface _shown = new();

    private PlayedGame Game => _shown.Game;

    public void Dispose() => _shown.Dispose();

    [Fact]
    public void Only_one_booster_runs_at_a_time_and_it_multiplies_the_income()
    {
        Assert.False(Button("Boost2").Active);
        Game.Pay(Boost2, 1);
        Game.Pay(Boost4, 2);
        Game.Tick(30);
        // Boost4 replaces the running Boost2, whose unit is lost. The second press on Boost4 must
        // not spend another unit, so one of the two is left.
        foreach (var booster in (string[])["Boost2", "Boost4", "Boost4"]) Press(booster);

        var running = Game.Get<TimeManager>().TimeDataList.Where(timer => timer.CompletedActionType == CompletedActionTypeEnum.Boost);
        Assert.Equal(nameof(Boost4), Assert.Single(running).GUID);
        Assert.Equal((0, 1), (Game.Owned(Boost2), Game.Owned(Boost4)));
        Assert.Equal((false, true, "00:04:59"), (Button("Boost2").Active, Button("Boost4").Active, Button("Boost4").Find<Label>("Time").Text));
        Assert.Equal(20, Gain(5));

        Game.LetPass(TimeSpan.FromSeconds(301));
        // Boost4 stays active because one unit is still owned, but its remaining time is hidden.
        Assert.Equal((true, false), (Button("Boost4").Active, Button("Boost4").Find("Time")!.Active));
        Assert.Equal(5, Gain(5));
    }

    [Fact]
    public void The_last_booster_is_seen_until_its_time_is_up_also_after_a_restart()
    {
        Game.Pay(Boost10, 1);
        Game.Tick(30);
        Press("Boost10");
        _shown.Restart();
        // The only unit is already spent, so the button is active just because the booster still
        // runs.
        Assert.True(Button("Boost10").Active);
        Game.LetPass(TimeSpan.FromSeconds(121));
        Assert.False(Button("Boost10").Active);
    }

    [Fact]
    public void A_booster_that_was_stopped_counts_neither_for_the_wallet_nor_for_an_absence()
    {
        Game.Pay(Boost10, 1);
        Assert.True(Game.Get<GlobalBoosters>().TryStart(Boost10, 600));
        Assert.Equal((50, true), (Gain(5), Game.Get<TimeManager>().GetGlobalBoostTimeValue.IsActive));
        Game.Fire(new RemoveTimeSignal { GUID = nameof(Boost10), CompletedActionTypeID = CompletedActionTypeEnum.Boost });
        Assert.Equal((5, false), (Gain(5), Game.Get<TimeManager>().GetGlobalBoostTimeValue.IsActive));
        // The first start used up the only unit, and stopping the booster doesn't give it back.
        Assert.False(Game.Get<GlobalBoosters>().TryStart(Boost10, 600));
    }

    private Button Button(string name) => Game.Scene(SceneTypeEnum.UI).Find<Button>(name);

    private void Press(string name)
    {
        _shown.Press(Button(name));
        Game.Tick(20);
    }

    /// <summary>
    /// Returns what reached the wallet rather than what was paid: 5 quarks give 20 under Boost4.
    /// </summary>
    private double Gain(int quarks)
    {
        var before = Game.Owned(Quark);
        Game.Pay(Quark, quarks);
        return Game.Owned(Quark) - before;
    }
}
