/*
 * Checks when the storage gauge on the pilot shows, rests and warns that nothing more fits.
 */
namespace Quenvell.Tests;

public sealed class PlayerStorageGaugeTest
{
    [Fact]
    public void The_gauge_rests_after_a_catch_but_stays_and_says_so_while_nothing_more_fits()
    {
        using var player = new PlayerInWorld(BegunStory.From(NewGameSO.PastLessons));
        player.Game.BuyAll(UpgradeTypeEnum.StorageCapacity);
        player.FlyTo(new Vector3(150, 0, 0));
        var gauge = player.Shown.Find("StorageGauge")!;
        var (container, text) = (gauge.Find<Widget>("Container"), gauge.Find<Widget>("CurrentCapacityNoSpaceText"));
        // Never ended, so the hold lasts for the whole test.
        player.Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage);
        player.Game.Carry(ResourceTypeEnum.Quark, 1);
        player.Game.Play(2);
        Assert.Equal((1, 0), (container.Alpha, text.Alpha));
        player.Game.Play(5);
        Assert.Equal(0, container.Alpha);

        var ring = gauge.Find("CurrentCapacityNoSpaceBar")!;
        // One free place is not yet full, so neither the text nor the ring may appear.
        player.Game.FillStorage(room: 1);
        player.Game.Play(1);
        Assert.Equal((0, false), (text.Alpha, ring.Active));
        player.Game.FillStorage();
        player.Game.Play(1);
        Assert.Equal((1, true), (text.Alpha, ring.Active));
        // The warning comes and goes: seen after one second, gone after four and back after six
        // and a half, while the container, which would rest after a catch, stays.
        player.Game.Play(3);
        Assert.Equal(0, text.Alpha);
        player.Game.Play(2.5);
        Assert.Equal((1, 1), (container.Alpha, text.Alpha));
    }
}
