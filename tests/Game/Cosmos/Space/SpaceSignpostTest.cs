/*
 * Flies a player through space and checks where the guidance leads: which goal WayChoice picks,
 * when it keeps or changes it, and whether a guided trip ends at the right star. The tests of
 * WayChoice hand each result of Find back in as the previous goal, so the order of the calls is
 * part of what is tested. The field _player serves the tests that need an ordinary sector, while
 * those that need a remnant or a finished planet make their own PlayerAtRemnant. xUnit creates the
 * class anew for each test, so no goal, star or flag passes from one to another.
 */
namespace Quenvell.Tests;

/// <summary>Players who steer by hand can rely on the sign: it keeps its goal while they fly a curve.</summary>
public sealed class SpaceSignpostTest : IDisposable
{
    /// <summary>
    /// Passed unchanged to each Find, so that only the previous goal, the position and the arrival
    /// flag differ between calls.
    /// </summary>
    private const float Height = 1500;

    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void It_keeps_to_one_goal_on_a_curved_way_and_leads_to_the_next_one_after_a_visit()
    {
        foreach (var quest in Game.Get<QuestMediator>().GetQuests()) quest.Claimed = true;
        _player.Region.StarburstRegionState = StarburstRegionStateEnum.Small;
        Game.Pay(ResourceTypeEnum.Nucleon, 1500); // The price of what the cores can become.
        var first = AddCore("first", new Vector3(0, 0, 4000));
        var second = AddCore("second", new Vector3(3000, 0, 0));
        var choice = Game.Get<WayChoice>();
        // Without a previous goal the search starts afresh. From here the first core is 2000 away
        // and the second about 3606, since the root of 3000² + 2000² is 3606.
        var goal = choice.Find(null, isThere: false, new Vector3(0, 0, 2000), Height);
        Assert.Equal(first, goal!.Value.Place);

        // Half an ellipse in 32 steps, from (0, 0, 2000) to nearly (0, 0, -2000). Around a turn of
        // 1.6 the player is almost exactly over the second core and 5000 from the first, so a
        // search that simply took the nearest core would fail here.
        for (var turn = 0f; turn < MathF.PI; turn += 0.1f)
            Assert.Equal(first, Fly(new Vector3(3000 * MathF.Sin(turn), 0, 2000 * MathF.Cos(turn)))); // Over the second core.

        // One report of arrival, followed by a departure, must not count as a visit: the next call
        // is made 2000 away and still has to name the first core.
        Assert.Equal(first, Fly(first, isThere: true)); // Past the core without a stop.
        Assert.Equal(first, Fly(first + new Vector3(2000, 0, 0)));
        // Two arrivals in a row make a stay, in contrast to the single one above. The goal itself
        // doesn't change while the player remains there; the effect shows only on leaving.
        Fly(first, isThere: true);
        Assert.Equal(first, Fly(first, isThere: true));
        for (var i = 0; i < 3; i++)
        {
            first += new Vector3(20, 0, 0); // As planets do.
            // The saved star moves and the player moves along with it. The comparison is exact, so
            // the goal has to take its place from the star's present position and not from the one
            // it had when it was chosen.
            Game.Get<StarMediator>().GetDataFromSave("first")!.StarPosition = first;
            Assert.Equal(first, Fly(first, isThere: true));
        }

        // The first core is now at (60, 0, 4000), so it is 2000 away and the second about 4109.
        // The farther one wins because the nearer one has just been visited.
        Assert.Equal(second, Fly(first + new Vector3(2000, 0, 0)));
        // Two calls from the same spot, both without arrival. The first keeps the second core as
        // the goal, and only the repeated position turns the sign back to the core beneath the
        // player.
        Assert.Equal(second, Fly(first));
        Assert.Equal(first, Fly(first)); // The player has chosen to rest there.

        // A remnant is no longer a core to lead to, so the visited first core is named again, even
        // from right above the second star.
        Game.Get<StarMediator>().GetDataFromSave("second")!.CurrentStarState = StarStateEnum.SupernovaRemnant;
        Assert.Equal(first, Fly(second)); // Nothing else is left.
        // With this flag set the search gives null although a previous goal is handed in, so
        // callers must be ready for a goal to vanish. Fly can't be used here, as it would throw on
        // null.
        Game.Get<GameManager>().SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue, true);
        Assert.Null(choice.Find(goal, isThere: false, second, Height));

        // Stores the whole goal before it returns the place, which is how one call becomes the
        // previous goal of the next. A missing goal throws here and fails the test.
        Vector3 Fly(Vector3 here, bool isThere = false) => (goal = choice.Find(goal, isThere, here, Height))!.Value.Place;
    }

    [Fact]
    public void It_keeps_its_goal_though_another_one_moves_past_a_resting_player()
    {
        foreach (var quest in Game.Get<QuestMediator>().GetQuests()) quest.Claimed = true;
        _player.Region.StarburstRegionState = StarburstRegionStateEnum.Small;
        Game.Pay(ResourceTypeEnum.Nucleon, 1500); // The price of what the cores can become.
        var first = AddCore("first", new Vector3(0, 0, 1000));
        AddCore("second", new Vector3(3000, 0, 0));
        var choice = Game.Get<WayChoice>();
        WayGoal? goal = null;
        for (var i = 0; i < 4; i++)
        {
            goal = choice.Find(goal, isThere: false, default, Height);
            Assert.Equal(first, goal!.Value.Place);
            // Takes effect for the fourth and last round only. The second core jumps from 3000 to
            // 100 away while the first stays at 1000, yet the resting player must still be led to
            // the first.
            if (i == 2) Game.Get<StarMediator>().GetDataFromSave("second")!.StarPosition = new Vector3(100, 0, 0);
        }
    }

    [Fact]
    public void A_free_orbit_has_one_name_where_the_signpost_stands_and_where_it_does_not()
    {
        using var there = new PlayerAtRemnant();
        there.Game.Load(SceneTypeEnum.UI);
        there.Enter();
        var way = there.Game.Get<GuidedWay>();
        var hud = there.Game.Scene(SceneTypeEnum.UI);
        var label = hud.Find<Widget>("PlanetLabels").Find<Widget>("PlanetDiegetic").Get<Pin>()!;
        there.FlyTo(there.PlaceOf(there.Slot!.UID) + new Vector3(150, 0, -150));
        there.Game.Play(3);
        // While the signpost stands, it names the orbit and the label has no point to stick to.
        Assert.Equal((true, null), (way.IsSigned, label.Point));

        // Both the widget and the flag are switched off before time goes on, since the label
        // changes only while the game plays.
        hud.Find<Widget>("Signpost").Active = false;
        way.IsSigned = false;
        there.Game.Play(0.1);
        Assert.NotNull(label.Point);
    }

    [Fact]
    public void It_keeps_to_what_can_still_be_done_though_something_else_would_come_first_by_now()
    {
        foreach (var quest in Game.Get<QuestMediator>().GetQuests()) quest.Claimed = true;
        var ends = Game.Get<LooseEnds>();
        // Single also checks that exactly one loose end has this flag; none or two would throw.
        ends.Choose(ends.FindAll().Single(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForBlackHoles));
        _player.Region.StarburstRegionState = StarburstRegionStateEnum.Small;
        Game.Pay(ResourceTypeEnum.Nucleon, 1500); // The price of what the core can become.
        var core = AddCore("core", new Vector3(0, 0, 4000));
        var (choice, missions) = (Game.Get<WayChoice>(), Game.Get<MissionGoals>());
        var goal = choice.Find(null, isThere: false, default, Height);
        Assert.Equal(core, goal!.Value.Place);

        // A second core right where the player is, 4000 nearer than the goal. It carries the UID
        // of the region, and with it the mission goals no longer include the first core.
        AddCore(_player.Region.UID, default);
        Assert.DoesNotContain(missions.Find(), other => other.Place == core);
        // Compares the whole goal and not only its place, so its text and kind may not change
        // either.
        Assert.Equal(goal, choice.Find(goal, isThere: false, default, Height));

        // This changes when the player asks for the way to their mission.
        Game.Get<GuidedWay>().Ask();
        // The result is not stored in goal, so the part below starts again from the old core.
        Assert.NotEqual(core, choice.Find(goal, isThere: false, default, Height)!.Value.Place);
        Game.Get<GuidedWay>().SetOut(followsIt: false);

        // It also changes once the player has come there.
        for (var i = 0; i < 2; i++) goal = choice.Find(goal, isThere: true, core, Height);
        // The two arrivals above count as a stay, so the third call has to name another place
        // although the player is still at the core.
        Assert.NotEqual(core, choice.Find(goal, isThere: true, core, Height)!.Value.Place);
    }

    /// <summary>A core waits in space, but the goal that the button names needs the research station.</summary>
    [Fact]
    public void The_quest_button_leads_to_the_same_place_as_the_quest_window()
    {
        foreach (var quest in Game.Get<QuestMediator>().GetQuests()) quest.Claimed = true;
        _player.Region.StarburstRegionState = StarburstRegionStateEnum.Small;
        AddCore("core", new Vector3(0, 0, 4000));
        Game.Build(StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.HadronColliderStructure);
        var last = Game.Get<BlueprintManager>().Blueprints.Last(static recipe => recipe.IsIsotope);
        // Finds each isotope but the last. One is left to do, which makes isotopes the loose end
        // that Find names.
        Game.FindProducts(recipe => recipe.IsIsotope && recipe != last);
        var ends = Game.Get<LooseEnds>();
        Assert.Equal(GameManagerSavableFlagKeysEnum.WasPaidForIsotopes, ends.Find().Paid);
        // Read before the player chooses anything, then compared with the text after an explicit
        // choice of the same loose end.
        var named = Lead();
        ends.Choose(ends.Find());
        Assert.Equal(Lead(), named);
        Assert.EndsWith("travel to Atom", named, StringComparison.Ordinal);

        string? Lead() => Game.Get<WayChoice>().Find(null, isThere: false, default, Height)?.Text;
    }

    [Theory]
    [InlineData(SpaceGoalEnum.FreePlanet)]
    [InlineData(SpaceGoalEnum.FreeOrbit)]
    [InlineData(SpaceGoalEnum.StarCore)]
    public void A_press_leads_from_the_sector_to_the_very_place(SpaceGoalEnum kind)
    {
        using var there = new PlayerAtRemnant();
        there.Finish();
        // The other two kinds exist around the remnant as it is; a core has to be made from it.
        if (kind == SpaceGoalEnum.StarCore) there.Game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!.CurrentStarState = StarStateEnum.StarCore;
        there.Game.Fire(new BackToGalaxyViewSignal());
        there.Game.Play(3);
        var goals = there.Game.Get<SpaceGoalFinder>();
        there.Game.Get<GuidedWay>().LeadTo(goals.FindInSector(WantedPay.Best).First(goal => goal.Kind == kind));
        there.Game.Do(there.Game.Get<GuidedFlight>().Begin);
        there.Game.Play(15);
        var star = there.Game.Get<SolarSystemController>().ShownStar;
        // Searched again around the star, because the goal that the flight began with was found
        // from the sector. First throws if the system has no goal of this kind.
        var found = goals.FindAround(star!, WantedPay.Best).First(goal => goal.Kind == kind);
        var player = there.Game.Get<PlayerManager>().GetPlayerPosition()!.Value;
        // The player is measured against the resting place that StarHeat gives for the goal, not
        // against the goal itself.
        var rest = there.Game.Get<StarHeat>().FindRest(found.Place);
        Assert.InRange(Vector3.Distance(rest.Flat(), player.Flat()), 0, 60);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_player_who_turns_back_on_the_way_to_a_planet_stays_over_the_sector(bool steers)
    {
        using var there = new PlayerAtRemnant();
        var game = there.Game;
        var planet = there.Finish();
        game.Fire(new BackToGalaxyViewSignal());
        game.Play(3);
        var camera = game.Get<CameraModel>();
        var elsewhere = game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!.StarPosition + new Vector3(2500, 0, 0);
        // Brings the player 2500 away from the star first, so that there is a way on which to turn
        // back.
        game.Do(() => camera.InvokeFly(elsewhere));
        game.Play(12);
        game.Do(() => game.Get<WayToPlanet>().Take(planet));
        // Half a second is enough to set out but not to arrive. The 15 seconds after the turn
        // would show a trip that went on regardless.
        game.Play(0.5);
        game.Do(() =>
        {
            if (steers) camera.InvokeJoystickMovePerformed(new Vector2(CameraModel.FullStick, 0));
            else camera.InvokeFly(elsewhere);
        });
        game.Play(15);
        Assert.Equal(SpaceViewTypeEnum.GalaxySector, game.Get<SpaceManager>().CurrentSpaceViewType);
    }

    /// <summary>The click is meant for a button in the window of the next town.</summary>
    [Fact]
    public void A_click_between_the_windows_of_two_towns_leads_nowhere_else()
    {
        using var there = new PlayerAtRemnant();
        var game = there.Game;
        var planet = there.Finish();
        game.Fire(new BackToGalaxyViewSignal());
        game.Play(3);
        game.Do(() => game.Get<WayToPlanet>().Visit(planet, isBetweenWindows: true));
        game.Play(0.3);
        // Comes 0.3 seconds after the visit began, while the player is still on the way. If the
        // click were taken as a flight to the ground at 2500, the star of the planet would not be
        // shown.
        game.Fire(new PlaceClickSignal(new Vector3(2500, 0, 0), IsGround: true));
        game.PlayUntil(() => game.Get<SolarSystemController>().ShownStar?.StarUID == planet.ParentUID);
    }

    [Fact]
    public void From_another_system_too_the_way_leads_to_a_planet()
    {
        using var there = new PlayerAtRemnant();
        var game = there.Game;
        var planet = there.Finish();
        var other = there.BuildStar("other", new Vector3(3000, 0, 900));
        game.Fire(new BackToGalaxyViewSignal());
        game.Play(3);
        // Starts inside a different system, so the trip has to leave that one before it can show
        // the star of the planet.
        game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = other });
        game.Play(3);
        game.Do(() => game.Get<WayToPlanet>().Take(planet));
        game.PlayUntil(() => game.Get<SolarSystemController>().ShownStar?.StarUID == planet.ParentUID);
    }

    [Fact]
    public void A_player_who_visits_a_burning_star_keeps_away_from_its_heat()
    {
        _player.BuildStar();
        var star = Game.Get<StarMediator>().GetDataFromSave("star")!;
        star.CurrentStarState = StarStateEnum.Life;
        // Listens before the trip begins, so that damage on the approach counts as well as damage
        // in the 8 seconds after arrival.
        var burns = Game.Listen<StarDamageSignal>();
        Game.Do(() => Game.Get<WayToPlanet>().Take(star));
        Game.PlayUntil(() => Game.Get<SolarSystemController>().ShownStar == star);
        Game.Play(8);
        Assert.Empty(burns);
    }

    /// <summary>
    /// Builds an ordinary star and then changes its saved state to a core. The uid is the key with
    /// which tests find the star later, and the returned place is what a goal's Place is compared
    /// with.
    /// </summary>
    private Vector3 AddCore(string uid, Vector3 place)
    {
        _player.BuildStar(uid: uid, place: place);
        Game.Get<StarMediator>().GetDataFromSave(uid)!.CurrentStarState = StarStateEnum.StarCore;
        return place;
    }
}
