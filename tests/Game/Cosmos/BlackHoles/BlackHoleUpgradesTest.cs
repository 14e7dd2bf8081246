namespace Quenvell.Tests;

/// <summary>A black hole can always grow to its end, whatever the order of ending stars, payments and departures.</summary>
public sealed class BlackHoleUpgradesTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private BlackHoleUpgrades Upgrades => Game.Get<BlackHoleUpgrades>();

    private BlackHoleData Hole => Game.Get<BlackHoleManager>().GetDataFromSave()[0];

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(4, 5, BlackHoleStateEnum.BlackHole)]
    [InlineData(5, 4, BlackHoleStateEnum.BlackHole)]
    [InlineData(5, 5, BlackHoleStateEnum.SupermassiveBlackHole)]
    [InlineData(7, 6, BlackHoleStateEnum.SupermassiveBlackHole)]
    public void A_black_hole_grows_if_enough_stars_have_ended_and_the_player_can_pay(int stars, int cores, BlackHoleStateEnum expected)
    {
        Begin();
        Hole.Progress = stars;
        foreach (var (resource, amount) in Upgrades.GetPrice(Hole)) Game.Pay(resource, resource == ResourceTypeEnum.StarCore ? cores : (int)amount);
        for (var i = 0; i < 2; i++) Game.Do(Upgrades.Upgrade);
        Game.Tick();
        Assert.Equal(expected, Hole.BlackHoleState);
        Assert.Equal(expected == BlackHoleStateEnum.BlackHole ? cores : cores - 5, Game.Owned(ResourceTypeEnum.StarCore));
    }

    [Fact]
    public void The_first_one_grows_twice_and_then_its_region_produces()
    {
        Begin();
        foreach (var state in (BlackHoleStateEnum[])[BlackHoleStateEnum.SupermassiveBlackHole, BlackHoleStateEnum.CentralBlackHole])
        {
            Assert.Equal(5 * ((int)state - 1), _player.Sites.Count);
            _player.BuildStar(Hole.UID);
            var star = Game.Get<StarMediator>().GetDataFromSave("star")!;
            Hole.Progress = 5;
            Game.Pay(Upgrades.GetPrice(Hole));
            var quarks = Game.Owned(ResourceTypeEnum.Quark);
            var (triumphs, reward) = (Game.Listen<TriumphSignal>(), Upgrades.GetReward(Hole.BlackHoleState));
            Game.Do(Upgrades.Upgrade);
            Game.Play(5);
            Assert.Equal(reward, Assert.Single(triumphs).Reward);
            Assert.Equal(quarks + reward.GetValueOrDefault(ResourceTypeEnum.Quark), Game.Owned(ResourceTypeEnum.Quark));
            Assert.Equal((state, 0, null), (Hole.BlackHoleState, Hole.Progress, Game.Get<StarMediator>().GetDataFromSave("star")));
            Assert.False(Game.Get<GameInputModel>().IsBlocked);

            var views = Game.Listen<SpaceSignal>();
            Game.Do(() => Game.Get<WayToPlanet>().Take(star)); // Old news can still lead to the star.
            Game.Play(5);
            Assert.Empty(views);
            _player.Restart();
            _player.FlyTo(Vector3.Zero);
        }

        Assert.Equal(StarburstRegionStateEnum.Small, _player.Region.StarburstRegionState);
    }

    [Fact]
    public void The_last_star_that_the_player_lights_around_it_has_its_moment()
    {
        Begin();
        var triumphs = Game.Listen<TriumphSignal>();
        for (var star = 1; star <= Upgrades.StarsNeeded; star++)
        {
            Assert.Empty(triumphs);
            _player.BuildStar(Hole.UID, $"star {star}", new Vector3(star * 100, 0, 900));
        }

        Assert.Equal("All 5 stars around it are lit", Assert.Single(triumphs).Title);
    }

    [Fact]
    public void A_pilot_who_rests_at_a_black_hole_is_drawn_round_it_while_the_picture_stays()
    {
        Begin();
        Game.Play(3);
        var (pilot, view) = (Game.Get<PlayerOnScreen>(), Game.Get<Stage>().Main!.View);
        var middle = view.ToScreen(Vector3.Zero);
        var sides = new HashSet<(bool IsRight, bool IsBelow)>();
        for (var second = 0; second < 36; second++)
        {
            Game.Play(1);
            sides.Add((pilot.Body.Centre.X > middle.X, pilot.Body.Centre.Y > middle.Y));
        }

        Assert.Equal(4, sides.Count);
        Assert.Equal(middle, Game.Get<Stage>().Main!.View.ToScreen(Vector3.Zero));
    }

    [Fact]
    public void The_cores_for_its_first_growth_are_given_only_once()
    {
        Begin();
        for (var lesson = 0; lesson < 2; lesson++)
        {
            Game.Fire(new TutorialSignal(TutorialTypeEnum.BlackHoleUpgradesTutorial));
            Game.Fire(new StopTutorialSignal());
            Game.Tick();
            Assert.Equal(lesson == 0 ? 5 : 0, Game.Owned(ResourceTypeEnum.StarCore));
            Game.Pay(ResourceTypeEnum.StarCore, -Game.Owned(ResourceTypeEnum.StarCore));
            _player.Restart();
            _player.FlyTo(Vector3.Zero);
        }
    }

    [Fact]
    public void A_player_who_was_promised_the_growth_of_a_black_hole_is_taken_to_it()
    {
        Begin();
        _player.BuildStar(uid: Hole.UID);
        var star = Game.Get<StarMediator>().GetDataFromSave(Hole.UID)!;
        star.CurrentStarState = StarStateEnum.SupernovaRemnant;
        star.SupernovaRemnantType = StructureTypeEnum.BlackHole;
        star.StarPosition = default;
        Hole.Progress = Upgrades.StarsNeeded;
        Game.Pay(Upgrades.GetPrice(Hole));
        _player.FlyTo(new Vector3(0, 0, 1500));
        var promise = Assert.Single(Game.Get<Promises>().FindKept([]), static promise => promise.Kind == PromiseKindEnum.BlackHole);
        Game.Do(() => Game.Get<WayToPromise>().Take(promise));
        Game.Play(20);
        Assert.Equal((SpaceViewTypeEnum.GalaxySector, Hole), (_player.View, Game.Get<BlackHoleMediator>().GetCurrentBlackHole()));
        Assert.InRange(Vector3.Distance(Hole.WorldPosition, Game.Get<World>().FindPlayerPlace()!.Value.Flat()), 0, 100);
    }

    [Theory]
    [InlineData(0, "1 of 5 stars burned out around the black hole")]
    [InlineData(4, "More star cores, and new star sites open.")]
    public void A_player_who_has_taken_a_core_is_led_to_the_next_star_until_the_black_hole_has_enough(int stars, string need)
    {
        Begin();
        Hole.Progress = stars;
        var next = Game.Get<StructureManager>().GetDataFromSave().First(site => site.BlackHoleUID == Hole.UID);
        Game.Pay(Game.Get<StarSites>().GetMissing(next, 10));
        _player.BuildStar(Hole.UID);
        Game.Get<StarMediator>().GetDataFromSave("star")!.CurrentStarState = StarStateEnum.StarCore;
        Game.Load(SceneTypeEnum.UI);
        _player.Enter("star");
        Game.Play(3);
        var triumphs = Game.Listen<TriumphSignal>();
        Game.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = "star" });
        Press("StarCoreBillboard", "CollectStarCoreButton");
        Assert.Equal(need, Assert.Single(triumphs).Next);
        Game.Fire(new StarBillboardDiegeticActivateSignal { State = true, UID = "star" });
        Press("StarBillboard", "OnwardButton");
        Game.Play(12);
        Assert.Equal(SpaceViewTypeEnum.GalaxySector, _player.View);
        var goal = stars == 0 ? next.WorldPosition : Hole.WorldPosition;
        Assert.InRange(Vector3.Distance(goal, Game.Get<World>().FindPlayerPlace()!.Value.Flat()), 0, 100);

        void Press(string billboard, string button)
        {
            Game.Play(1);
            Game.Press(Game.Scene(SceneTypeEnum.UI).Find<Widget>(billboard).Find<Widget>(button));
            Game.Play(1);
        }
    }

    private void Begin()
    {
        Game.Fire(new DebugQuestCompleteSignal { QuestTypeEnum = QuestTypeEnum.AllQuestsDebug });
        _player.Configure(_player.Region);
        Game.Fire(new StructureCreationSignal
        {
            UID = _player.Region.UID,
            ParentUID = "GalaxySector0",
            StructureType = StructureTypeEnum.BlackHole,
            IsBuilt = true,
        });
        Game.Play(0.5);
        _player.FlyTo(Vector3.Zero);
    }
}
