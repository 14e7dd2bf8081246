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
        Make(steps: 1);
        Assert.Empty(Regions.GetCycles());
        Assert.Single(Regions.GetDataFromSave());
        Assert.Equal(4, Game.Get<SleepingRegions>().Find().Count);

        Grow();
        var cycle = Assert.Single(Regions.GetCycles());
        Assert.Equal(_player.Region.UID, cycle.UID);
        Assert.True(Game.Get<TimeManager>().RequestTimestampEnd(cycle.UID, Regions.CycleTimer) > 0);
        Assert.Equal([0, 1, 2, 3, 4], Regions.GetDataFromSave().Select(static region => region.Area));
        Assert.Equal(4, _player.Count(GameEntityTypeEnum.StarburstRegionCenter));
        Assert.Empty(Game.Get<SleepingRegions>().Find());

        Make(steps: 1);
        _player.Restart();
        Assert.Equal((2, 5), (Regions.GetCycles().Count(), Regions.GetDataFromSave().Count));
        Assert.Equal(3, _player.Count(GameEntityTypeEnum.StarburstRegionCenter));
    }

    [Fact]
    public void The_card_of_a_grown_black_hole_keeps_its_name_and_tells_what_its_region_makes()
    {
        Make(steps: 2);
        Make(steps: 1);
        var region = Regions.GetDataFromSave().Find(region => region.StarburstRegionState == StarburstRegionStateEnum.Small && region != _player.Region)!;
        _player.BuildStar(uid: region.UID, place: region.WorldPosition);
        var card = Game.Make<Widget>("StarburstRegions/StarburstRegionCenterBillboard.xml");
        Game.Fire(new StarburstRegionCenterBillboardDiegeticActivateSignal { State = true, UID = region.UID });
        var star = Game.Get<StarMediator>().GetDataFromSave(region.UID)!;
        Assert.Equal($"Black hole {Game.Get<StarMediator>().GetStarName(star.NameIndex)}", card.Find<Label>("Title").Text);
        Assert.NotEmpty(card.Find("Yield")!.GetAllInChildren<IconTextBox>());
    }

    [Fact]
    public void Each_region_makes_all_others_richer_as_the_player_was_told_and_the_next_one_dearer()
    {
        var (yields, upgrades) = (Game.Get<RegionYields>(), Game.Get<BlackHoleUpgrades>());
        Make(steps: 2);
        Assert.Equal((14_400, 5), (yields.CountQuarksPerDay(), PriceOfNext()));
        var promised = yields.CountQuarksPerDay(Regions.GetDataFromSave().Find(static region => !region.IsFinished)!);
        Grow();
        Assert.Equal((43_200, 43_200, 20), (promised, yields.CountQuarksPerDay(), PriceOfNext()));

        double PriceOfNext()
        {
            Make(steps: 0);
            return upgrades.GetPrice(Game.Get<BlackHoleManager>().GetDataFromSave()[^1])[ResourceTypeEnum.StarCore];
        }
    }

    [Fact]
    public void A_region_that_produces_cannot_be_set_up_again()
    {
        Make(steps: 2);
        _player.Configure(_player.Region);
        Assert.Equal(StarburstRegionStateEnum.Small, _player.Region.StarburstRegionState);
        Assert.Single(Regions.GetCycles());
    }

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
