/*
 * Grows black holes step by step and checks when their regions begin to produce and what that
 * opens. Make creates a hole and grows it a given number of times, and Grow performs one step and
 * waits for it to end. In the first region the second step starts the production cycle. Each
 * region that has no black hole yet still shows its centre, so the number of centres falls as
 * holes are made.
 */
namespace Quenvell.Tests;

/// <summary>A region begins to produce with the last upgrade of its black hole, and the first such region unlocks the others.</summary>
public sealed class StarburstRegionTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private StarburstRegionManager Regions => Game.Get<StarburstRegionManager>();

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_first_region_that_produces_opens_one_in_each_other_area()
    {
        // One step is not enough for the first region, so there is no cycle yet and no other area
        // is open.
        Make(steps: 1);
        Assert.Empty(Regions.GetCycles());
        Assert.Single(Regions.GetDataFromSave());

        Grow();
        var cycle = Assert.Single(Regions.GetCycles());
        Assert.Equal(_player.Region.UID, cycle.UID);
        Assert.True(Game.Get<TimeManager>().RequestTimestampEnd(cycle.UID, Regions.CycleTimer) > 0);
        Assert.Equal([0, 1, 2, 3, 4], Regions.GetDataFromSave().Select(static region => region.Area));
        // Five regions exist and one has its black hole, which leaves four centres.
        Assert.Equal(4, _player.Count(GameEntityTypeEnum.StarburstRegionCenter));

        // For this later region a single step suffices: two cycles run afterwards, and 5 - 2 = 3
        // centres remain, also after the restart.
        Make(steps: 1);
        _player.Restart();
        Assert.Equal((2, 5), (Regions.GetCycles().Count(), Regions.GetDataFromSave().Count));
        Assert.Equal(3, _player.Count(GameEntityTypeEnum.StarburstRegionCenter));
    }

    [Fact]
    public void A_region_that_produces_cannot_be_set_up_again()
    {
        Make(steps: 2);
        // Must leave both the state and the one cycle untouched instead of starting the region
        // over.
        _player.Configure(_player.Region);
        Assert.Equal(StarburstRegionStateEnum.Small, _player.Region.StarburstRegionState);
        Assert.Single(Regions.GetCycles());
    }

    [Fact]
    public void A_region_whose_type_was_lost_still_produces()
    {
        Make(steps: 1);
        // Clears the type between the two steps, so the last upgrade and the restart both have to
        // manage without it.
        _player.Region.StructureType = StructureTypeEnum.None;
        Grow();
        _player.Restart();
        Assert.Equal((StructureTypeEnum.None, _player.Region.UID), (_player.Region.StructureType, Assert.Single(Regions.GetCycles()).UID));
    }

    /// <summary>
    /// With two steps the first region produces; with one it stops just before that, so a test can
    /// change something in between.
    /// </summary>
    private void Make(int steps)
    {
        Game.Do(Game.Get<SpaceShortcuts>().MakeBlackHole);
        for (var i = 0; i < steps; i++) Grow();
    }

    /// <summary>Also waits until the sector is shown again.</summary>
    private void Grow()
    {
        Game.Do(Game.Get<SpaceShortcuts>().Grow);
        Game.Play(4.5);
    }
}
