/*
 * Checks where the game sends the player next. SpaceGoals tells the goals that wait in general,
 * ErrandGoals and ErrandPlaces answer for one errand, and ErrandTexts puts the answer into words.
 * Each test brings the save into a state, by signals through PlayerInSpace or by writing to the
 * saved records, and then asks again. The answers change with the records, the player's resources
 * and the time passed, so the order of these steps matters. Tests that need a remnant with planets
 * play a second game, PlayerAtRemnant, beside the idle _player.
 */
namespace Quenvell.Tests;

/// <summary>Whatever the player has done in space, something must tell them where to fly next.</summary>
public sealed class SpaceGoalsTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    /// <summary>
    /// Each read asks the game again, so the same expression can be asserted before and after a
    /// change.
    /// </summary>
    private IEnumerable<string> Waiting => Game.Get<SpaceGoals>().FindWaiting().Select(static goal => goal.Name);

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_player_is_led_from_the_region_to_the_site_to_the_core_to_the_free_orbit()
    {
        Assert.Equal(["Free region"], Waiting);
        _player.Configure(_player.Region);
        Game.Play(0.5);
        // With electrons and nucleons paid, only atoms are lacking. The way to a star then names
        // hydrogen, after that helium, and at last space itself with nothing lacking.
        Game.Pay(ResourceTypeEnum.Electron, 1000);
        Game.Pay(ResourceTypeEnum.Nucleon, 1000);
        Assert.Empty(Waiting); // The player has no atoms for the site.
        Assert.Equal((LayerTypeEnum.Atom, ResourceTypeEnum.Hydrogen), WayToStar());
        Game.Pay(ResourceTypeEnum.Hydrogen, 1000);
        Assert.Equal((LayerTypeEnum.Atom, ResourceTypeEnum.Helium), WayToStar());
        Game.Pay(ResourceTypeEnum.Helium, 1000);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.None), WayToStar());
        Assert.Equal(["Star site"], Waiting);

        _player.Deliver(Vector3.Zero, 1000, 1000);
        // The star has been begun and there is no core yet, so nothing waits. The star is
        // nevertheless the one landmark.
        Assert.Empty(Waiting);
        var star = Game.Get<StarMediator>().GetFirstStarData()!;
        Assert.Equal(star.StarPosition, Assert.Single(Game.Get<Landmarks>().FindAll()).Place);

        // Writing the state skips the minutes of burning. The goals follow the saved record, so no
        // signal is needed here.
        star.CurrentStarState = StarStateEnum.StarCore;
        Assert.Equal(["Star core"], Waiting);
        _player.Enter(star.StarUID);
        Game.Play(3);
        // Being inside the star's system must not hide its core from the goals.
        Assert.Equal(["Star core"], Waiting);

        star.CurrentStarState = StarStateEnum.SupernovaRemnant;
        star.SupernovaRemnantType = StructureTypeEnum.WhiteDwarf;
        // The state alone makes no orbit. This signal creates the planet slot that becomes the
        // free orbit.
        Game.Fire(new CreateFirstPlanetSlotSignal { ParentUID = star.StarUID });
        Assert.Equal(["Free orbit"], Waiting);

        (LayerTypeEnum, ResourceTypeEnum) WayToStar() =>
            Game.Get<ErrandPlaces>().Find(new Errand(MissionTypeEnum.BuildStars)) is { } place ? (place.Layer, place.Lack) : default;
    }

    [Fact]
    public void A_player_who_can_only_wait_for_a_star_reads_which_one_explodes_and_when()
    {
        _player.Configure(_player.Region);
        _player.Deliver(Vector3.Zero, 1000, 1000);
        var texts = Game.Get<ErrandTexts>();
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.CollectStarCore };
        Assert.StartsWith("Ovandel explodes in 3m", texts.TellWait(mission.Errand), StringComparison.Ordinal); // The burning begins after a minute.
        // After 190 seconds, forty-odd seconds remain. The prefix "4" accepts 40 to 49, so the
        // test doesn't depend on the exact second.
        Game.LetPass(TimeSpan.FromSeconds(190));
        Assert.StartsWith("Ovandel explodes in 4", texts.TellWait(mission.Errand), StringComparison.Ordinal);
        // Sixty seconds are more than what was left, so the star has exploded. There is nothing to
        // wait for, which the empty text tells, and the core becomes a goal.
        Game.LetPass(TimeSpan.FromSeconds(60));
        Game.Play(5);
        Assert.Equal("", texts.TellWait(mission.Errand));
        Assert.Equal(["Star core"], Waiting);
    }

    [Fact]
    public void A_player_with_the_star_for_their_first_planet_reads_when_it_explodes_and_is_not_sent_to_another_region()
    {
        var texts = Game.Get<ErrandTexts>();
        var planet = new Errand(MissionTypeEnum.OwnPlanets);
        Assert.Equal("Now: Build a Population II star", texts.TellFirstStep(planet));
        // Both stars begin as Population III, which is the type that BuildStar sets. The ten
        // seconds between them keep their events in a known order.
        _player.BuildStar(uid: "earlier");
        Game.LetPass(TimeSpan.FromSeconds(10));
        _player.BuildStar();
        Assert.Contains("Free region", Waiting); // The remnants of the first stars have no orbits for planets.
        var younger = Game.Get<StarMediator>().GetDataFromSave("star")!;
        // Only the type of the younger star changes, and with it the answer: a star that can bring
        // planets is now under way, so no further region is needed.
        younger.StarType = StructureTypeEnum.StarPopulationIIBlueStraggler;
        Assert.DoesNotContain("Free region", Waiting);
        var name = Game.Get<StarMediator>().GetStarName(younger.NameIndex);
        Assert.StartsWith($"{name} explodes in ", texts.TellWait(planet), StringComparison.Ordinal);
        // MustWait and IsAwaited are both asked for: the player can do nothing now, but something
        // that will help is already coming.
        Assert.True(Game.Get<ErrandPlaces>().Find(planet) is { MustWait: true, IsAwaited: true });

        // Listening has to start before time passes, or the first titles would be missed.
        var calls = Game.Listen<TriumphSignal>();
        // Stars begin to burn after a minute, so the first step brings both "shines" titles and
        // the second brings the end of the younger star.
        Game.LetPass(TimeSpan.FromMinutes(1));
        Game.LetPass(TimeSpan.FromMinutes(3));
        Game.Play(5);
        // The list is compared as a whole, so it also proves that no title announces the end of
        // the earlier star, which isn't the one this player waits for.
        Assert.Equal(["Ovandel shines", $"{name} shines", $"{name} has burned out"], calls.Select(static call => call.Title));
        Assert.Equal($"Now: See what is left of {name}", texts.TellFirstStep(planet));
        // The goal must hold the younger star itself, although the earlier one was built first.
        Assert.Equal([younger], Game.Get<ErrandGoals>().Find(planet).Select(static goal => goal.Star));
        // With the same type, both stars serve the errand, so the text can't name one of them any
        // longer.
        Game.Get<StarMediator>().GetDataFromSave("earlier")!.StarType = younger.StarType;
        Assert.Equal("Now: Use a star core", texts.TellFirstStep(planet)); // The way may lead to either.
    }

    [Fact]
    public void Before_their_first_planet_a_player_lights_one_region_and_reads_when_its_star_explodes()
    {
        var planet = new Errand(MissionTypeEnum.OwnPlanets);
        // A second region is saved beside the first, so that a region is left over after one has
        // its star.
        Game.Get<StarburstRegionManager>().GetDataFromSave().Add(new StarburstRegionData
        {
            UID = "far", ParentUID = GalaxySectorData.FirstUID, StarburstRegionState = StarburstRegionStateEnum.Small,
        });
        Assert.Equal("Now: Build a Population II star", Game.Get<ErrandTexts>().TellFirstStep(planet));
        Assert.Contains("Free region", Waiting);
        // The star gets the UID of the region that was just added.
        _player.BuildStar(uid: "far");
        Game.Play(1);
        Assert.StartsWith("Ovandel explodes in ", Game.Get<ErrandTexts>().TellWait(planet), StringComparison.Ordinal);
        Assert.True(Game.Get<ErrandPlaces>().Find(planet) is { MustWait: true, IsAwaited: true });
        // The first region was never configured, yet it is no longer offered while the star in the
        // other one is on its way.
        Assert.DoesNotContain("Free region", Waiting);
    }

    [Fact]
    public void A_player_who_can_begin_the_star_for_their_first_planet_hears_of_none_that_brings_no_planet()
    {
        // The star is built directly and the sites are opened afterwards, so the player has a
        // burning star and an affordable site at once.
        _player.BuildStar();
        OpenSites();
        Game.Play(0.5);
        Assert.Contains("Star site", Waiting);
        Assert.Contains(" explodes in ", TellWait(MissionTypeEnum.CollectStarCore), StringComparison.Ordinal);
        // For planets there is something to do now, the site, so no waiting text may appear.
        // Collecting a core still depends on the burning star.
        Assert.Equal("", TellWait(MissionTypeEnum.OwnPlanets));

        string TellWait(MissionTypeEnum mission) => Game.Get<ErrandTexts>().TellWait(new Errand(mission));
    }

    [Fact]
    public void A_star_core_is_a_more_important_goal_than_a_new_star()
    {
        _player.BuildStar();
        OpenSites();
        Game.Play(0.5);
        // A burning star is no goal by itself, so only the site is listed. Once the core is there,
        // it replaces the site instead of joining it.
        Assert.Equal(["Star site"], Waiting);
        Game.Get<StarMediator>().GetDataFromSave("star")!.CurrentStarState = StarStateEnum.StarCore;
        Assert.Equal(["Star core"], Waiting);
    }

    /// <summary>
    /// The rows differ in whether the black hole can still use a star and whether the player has
    /// remnants for planets. A growing hole gives the first use even with two remnants, a
    /// supermassive one with no remnants leaves planets as the use, and a supermassive one with two
    /// remnants leaves none.
    /// </summary>
    [Theory]
    [InlineData(BlackHoleStateEnum.BlackHole, 2, "Meanwhile, a star for a black hole")]
    [InlineData(BlackHoleStateEnum.SupermassiveBlackHole, 0, "Meanwhile, a star for more planets")]
    [InlineData(BlackHoleStateEnum.SupermassiveBlackHole, 2, null)]
    public void While_a_mission_waits_the_player_is_led_to_a_star_site_only_if_the_star_is_good_for_something(
        BlackHoleStateEnum state, int remnants, string? use)
    {
        OpenSites();
        Game.Get<BlackHoleMediator>().GetDataFromSave()
            .Add(new BlackHoleData { UID = "far", ParentUID = GalaxySectorData.FirstUID, BlackHoleState = state });
        // The opened sites are tied to the black hole of this row and get a type that can bring
        // planets. Otherwise neither the state nor the remnants would decide the use.
        foreach (var site in Game.Get<StarSites>().FindUnfinished())
            (site.BlackHoleUID, site.StructureType) = ("far", StructureTypeEnum.StarPopulationIIBlueStraggler);
        for (var remnant = 0; remnant < remnants; remnant++)
        {
            // The loop counter serves as the UID, so two remnants are "0" and "1" and don't
            // collide.
            Game.Get<StarMediator>().GetDataFromSave().Add(new StarData
            {
                StarUID = $"{remnant}", CurrentStarState = StarStateEnum.SupernovaRemnantComplete, SupernovaRemnantType = StructureTypeEnum.NeutronStar,
            });
        }

        Assert.Equal(use, Game.Get<SpaceGoals>().FindMeanwhile().Find(static goal => goal.Kind == SpaceGoalEnum.StarSite).Meanwhile);
    }

    [Fact]
    public void Whoever_is_called_for_a_star_is_led_to_the_one_that_was_meant()
    {
        _player.BuildStar();
        OpenSites();
        // Single guards the setup: the region offers just one site, so the second one added below
        // is the only rival.
        var useful = Assert.Single(_player.Sites);
        Game.Get<BlackHoleMediator>().GetDataFromSave().AddRange(
        [
            new BlackHoleData { UID = "young", ParentUID = GalaxySectorData.FirstUID, BlackHoleState = BlackHoleStateEnum.BlackHole },
            new BlackHoleData { UID = "grown", ParentUID = GalaxySectorData.FirstUID, BlackHoleState = BlackHoleStateEnum.SupermassiveBlackHole },
        ]);
        useful.BlackHoleUID = "young";
        // This site belongs to the supermassive black hole and stands elsewhere, so the place in
        // the answer shows which of the two sites was chosen.
        Game.Get<StructureManager>().GetDataFromSave().Add(new StructureData
        {
            UID = "useless", ParentUID = useful.ParentUID, BlackHoleUID = "grown", StructureType = useful.StructureType, WorldPosition = new Vector3(500, 0, 0),
        });
        Assert.Equal(("A star for a black hole", useful.WorldPosition), FindCall());

        // BuildStar returns the UID it was given, which is used at once to look up the saved star.
        // Its place differs from both sites.
        var core = Game.Get<StarMediator>().GetDataFromSave(_player.BuildStar(uid: _player.Region.UID, place: new Vector3(0, 0, 700)))!;
        core.CurrentStarState = StarStateEnum.StarCore;
        Game.Pay(ResourceTypeEnum.Nucleon, 1_000_000);
        Assert.Equal(("A star core waits", core.StarPosition), FindCall());

        (string, Vector3) FindCall()
        {
            // The title is passed on in the errand, and the goal has to match it. With the mission
            // alone, the call could name one star and the sign lead to another.
            var title = Game.Get<SpaceGoals>().TellStarWork();
            return (title, Assert.Single(Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CollectStarCore, title))).Place);
        }
    }

    [Fact]
    public void After_lighting_a_far_region_the_player_does_something_else_before_the_next()
    {
        var places = Game.Get<ErrandPlaces>();
        var errand = new Errand(MissionTypeEnum.BuildSupernovaRemnants);
        OpenSites();
        Game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData { UID = "far", ParentUID = GalaxySectorData.FirstUID });
        var needed = Game.Get<BlackHoleUpgrades>().StarsNeeded;
        // The loop starts at 1 and so builds one star fewer than needed. If 3 were needed, it
        // would build "star 1" and "star 2", and "last star" would be the third.
        for (var star = 1; star < needed; star++) _player.BuildStar("far", $"star {star}");
        Game.Play(0.5);
        Assert.Contains("Star site", Waiting);
        Assert.True(places.Find(errand) is { MustWait: false });

        // This star completes the number for the far black hole. Until the stars burn, the site is
        // withheld and the errand has to wait.
        _player.BuildStar("far", "last star");
        Assert.DoesNotContain("Star site", Waiting);
        Assert.True(places.Find(errand) is { MustWait: true });

        Game.LetPass(TimeSpan.FromSeconds(70)); // By now, all of them burn.
        Assert.Contains("Star site", Waiting);
        Assert.True(places.Find(errand) is { MustWait: false });
    }

    [Fact]
    public void A_delivery_of_its_region_does_not_announce_the_explosion_of_a_star_that_has_long_burned_out()
    {
        _player.BuildStar();
        Game.Get<StarMediator>().GetDataFromSave("star")!.CurrentStarState = StarStateEnum.SupernovaRemnantComplete;
        // The star's own timer goes, and a timer of another kind is registered under the same UID.
        // The text must therefore look at the kind of a timer and not only at whose it is.
        Game.Fire(new RemoveTimeSignal { GUID = "star", CompletedActionTypeID = CompletedActionTypeEnum.StarBuild });
        Game.Fire(new RegisterTimeSignal { UID = "star", Id = CompletedActionTypeEnum.StarburstRegionProduction, Duration = 130 });
        Assert.Equal("", Game.Get<ErrandTexts>().TellWait(new Errand(MissionTypeEnum.CollectStarCore)));
    }

    [Theory]
    [InlineData(StructureTypeEnum.StarPopulationIII, true)] // The player only collects this core.
    [InlineData(StructureTypeEnum.StarPopulationIIBlueStraggler, false)]
    public void A_bare_core_is_a_goal_for_a_player_without_resources_only_if_it_is_free(StructureTypeEnum type, bool isWaiting)
    {
        _player.BuildStar();
        var star = Game.Get<StarMediator>().GetDataFromSave("star")!;
        star.StarType = type;
        star.CurrentStarState = StarStateEnum.StarCore;
        // With no particles left to collect, the core is bare. Nothing is paid in this test, so
        // only a core that costs nothing can be a goal.
        star.PersistentParticlesToCollect = [];
        Assert.Equal(isWaiting, Waiting.Contains("Star core"));
    }

    [Fact]
    public void A_player_with_nothing_left_to_do_in_a_solar_system_is_led_out_and_not_to_a_free_orbit()
    {
        _player.Configure(_player.Region);
        _player.Deliver(Vector3.Zero, 1000, 1000);
        var star = Game.Get<StarMediator>().GetFirstStarData()!;
        star.CurrentStarState = StarStateEnum.SupernovaRemnant;
        star.SupernovaRemnantType = StructureTypeEnum.WhiteDwarf;
        // The player has to be inside the system, because the answers below depend on whether a
        // way leads out of it.
        _player.Enter(star.StarUID);
        Game.Play(3);
        Game.Fire(new CreateFirstPlanetSlotSignal { ParentUID = star.StarUID });
        Assert.Equal("Free orbit", NameFor(MissionTypeEnum.BuildSupernovaRemnants)); // There is no way out yet.

        // The black hole gives the sector something to return for. From here on the answer depends
        // on the mission: planets keep the player at the orbit, while the other two lead out.
        Game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData
        {
            UID = "hole",
            ParentUID = GalaxySectorData.FirstUID,
            WorldPosition = new Vector3(0, 0, 900),
        });
        Assert.Equal("Free orbit", NameFor(MissionTypeEnum.OwnPlanets));
        Assert.Equal("Black hole: to the sector", NameFor(MissionTypeEnum.BuildSupernovaRemnants));
        Assert.Equal("Black hole: to the sector", NameFor(MissionTypeEnum.CreateStarburstRegion));
        // The general goals know no mission and still name the orbit.
        Assert.Equal(["Free orbit"], Waiting);

        Game.Fire(new BackToGalaxyViewSignal());
        Game.Play(3);
        Assert.NotEqual("Free orbit", NameFor(MissionTypeEnum.BuildSupernovaRemnants)); // The orbit would lead the player back into the system.
    }

    [Fact]
    public void A_player_who_lacks_atoms_for_the_next_black_hole_is_led_to_them_once_its_core_is_bare()
    {
        // The star takes the UID of its region, and the region's state is set to match.
        _player.BuildStar(uid: _player.Region.UID);
        _player.Region.StarburstRegionState = StarburstRegionStateEnum.Small;
        var star = Game.Get<StarMediator>().GetDataFromSave(_player.Region.UID)!;
        star.CurrentStarState = StarStateEnum.StarCore;
        // Ten nickel atoms still lie at the star, so gathering comes before any question of what
        // the core costs.
        star.PersistentParticlesToCollect = new() { [ParticleTypeEnum.Nickel] = 10 };
        Game.Pay(ResourceTypeEnum.Electron, 1000);
        Game.Pay(ResourceTypeEnum.Nucleon, 1000);
        Assert.Equal(new MissionPlace(LayerTypeEnum.Space, default) { FirstStep = "Gather the star's atoms" }, Place());

        // Now the core is bare and its price counts. Hydrogen is named first, then helium once 300
        // hydrogen are paid. With 100 helium as well, the core can be used.
        star.PersistentParticlesToCollect.Clear();
        Assert.Equal((LayerTypeEnum.Atom, ResourceTypeEnum.Hydrogen), (Place().Layer, Place().Lack));
        Game.Pay(ResourceTypeEnum.Hydrogen, 300);
        Assert.Equal((LayerTypeEnum.Atom, ResourceTypeEnum.Helium), (Place().Layer, Place().Lack));
        Game.Pay(ResourceTypeEnum.Helium, 100);
        Assert.Equal(new MissionPlace(LayerTypeEnum.Space, default) { FirstStep = "Use the star core" }, Place());

        // Value throws if there is no place, so each call also checks that the errand leads
        // somewhere.
        MissionPlace Place() => Game.Get<ErrandPlaces>().Find(new Errand(MissionTypeEnum.OwnPlanets))!.Value;
    }

    [Fact]
    public void The_player_is_led_to_where_a_free_planet_is_and_not_to_where_it_was_built()
    {
        using var there = new PlayerAtRemnant();
        var planet = there.Finish();
        // Ten seconds let the planet travel on its orbit. Without them, the place where it was
        // built would pass as well.
        there.Game.Play(10);
        Assert.Equal(there.PlaceOf(planet.UID), there.Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CreateCivilization))[0].Place);
    }

    [Fact]
    public void A_player_who_builds_a_planet_for_a_people_is_led_to_a_star_where_it_would_live()
    {
        using var there = new PlayerAtRemnant(StructureTypeEnum.NeutronStar);
        var game = there.Game;
        // The black hole is the way out to the sector, and the slot at the white dwarf is the free
        // orbit that waits outside. The neutron star where the player stands has a free orbit too,
        // so only the guest decides between the two.
        game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData { UID = "hole", ParentUID = GalaxySectorData.FirstUID });
        game.Get<StarMediator>().GetDataFromSave()
            .Add(new StarData { StarUID = "dwarf", StarPosition = new Vector3(900, 0, 0), SupernovaRemnantType = StructureTypeEnum.WhiteDwarf });
        game.Get<PlanetMediator>().GetDataFromSave()
            .Add(new PlanetData { UID = "free", ParentUID = "dwarf", StructureType = StructureTypeEnum.PlanetSlot });
        // The addition "to the sector" shows that the orbit is at another star.
        Assert.Equal("Free orbit: to the sector", NameFor(CivilizationTypeEnum.SelenoSymbionts));
        Assert.Equal("Free orbit", NameFor(CivilizationTypeEnum.PhosphoBacteria));

        string NameFor(CivilizationTypeEnum people) => game.Get<ErrandGoals>()
            .Find(new Errand(MissionTypeEnum.OwnPlanets) { Guest = game.Get<CivilizationsSO>().Civilizations[people] })[0].Name;
    }

    [Fact]
    public void A_player_with_a_mission_for_deliveries_is_also_led_to_wishes_that_they_cannot_grant_yet()
    {
        _player.Configure(_player.Region);
        _player.Deliver(Vector3.Zero, 1000, 1000);
        var star = Game.Get<StarMediator>().GetFirstStarData()!;
        Game.Get<CivilizationManager>().GetDataFromSave().Add(new CivilizationData
        {
            UID = "planet",
            ParentUID = star.StarUID,
            CivilizationType = CivilizationTypeEnum.SulfuricThermobionts,
        });
        // The general goals leave out a wish that can't be granted. The errand for deliveries
        // lists it as "Open wish", and enough iron turns it into "Grant a wish".
        Assert.Empty(Waiting);
        Assert.Equal("Open wish", Assert.Single(Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CivilizationTask))).Name);
        Game.Fire(ResourcesSignal.Add(new() { [ResourceTypeEnum.Iron] = 2000 }));
        Assert.Equal("Grant a wish", Assert.Single(Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CivilizationTask))).Name);
    }

    [Fact]
    public void A_player_who_wants_to_raise_metropolises_is_led_to_a_people_that_has_none()
    {
        _player.Configure(_player.Region);
        _player.Deliver(Vector3.Zero, 1000, 1000);
        var star = Game.Get<StarMediator>().GetFirstStarData()!;
        // The two peoples differ in their deliveries: 1000 for the old one, none for the young
        // one. The resources paid below let the player grant the wishes of both.
        Game.Get<CivilizationManager>().GetDataFromSave().AddRange(
        [
            new CivilizationData { UID = "old", ParentUID = star.StarUID, CivilizationType = CivilizationTypeEnum.AmmoniaSwarmers, DeliveryCount = 1000 },
            new CivilizationData { UID = "young", ParentUID = star.StarUID, CivilizationType = CivilizationTypeEnum.SulfuricThermobionts },
        ]);
        Game.Pay(ResourceTypeEnum.NH3, 1000);
        Game.Pay(ResourceTypeEnum.Iron, 2000);
        // Without the wish for a metropolis, the old people comes first. With it, the people that
        // already has 1000 deliveries is passed over.
        Assert.Equal("Grant a wish: Ammonia Swarmers", Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CivilizationTask))[0].Text);
        Assert.Equal("Grant a wish: Sulfuric Thermobionts", TellWay());

        // Of two towns, the player is led to the one that the quest window names. It stays the same while the player can do something there.
        Game.Get<CivilizationManager>().GetDataFromSave().Add(
            new CivilizationData { UID = "large", ParentUID = star.StarUID, CivilizationType = CivilizationTypeEnum.Ferrumcrafters, DeliveryCount = 5 });
        // The new town's wish can now be granted too, but the answer must not jump to it.
        Game.Pay(ResourceTypeEnum.Iron56, 1000);
        Assert.Equal("Grant a wish: Sulfuric Thermobionts", TellWay());
        // A negative payment takes the iron away again. The young people's wish can't be granted
        // any more, so the sign moves to the other town.
        Game.Pay(ResourceTypeEnum.Iron, -2000);
        Assert.Equal("Grant a wish: Ferrumcrafters", TellWay());
        // The text of the loose end must name the same people as the sign.
        Assert.StartsWith(
            "The Ferrumcrafters come next", Game.Get<LooseEndProgress>().FindAll().Single(static end => end.Name == "Raise metropolises").Describe(),
            StringComparison.Ordinal);

        // Single demands one goal, so a sign for a metropolis never offers a choice.
        string TellWay() => Assert.Single(Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CivilizationTask) { IsForMetropolis = true })).Text;
    }

    [Fact]
    public void A_player_among_their_peoples_is_not_led_away_to_others_that_pay_tachyons()
    {
        using var there = new PlayerAtRemnant();
        var planet = there.Finish();
        there.Game.Get<StarMediator>().GetDataFromSave().Add(new StarData { StarUID = "far", StarPosition = new Vector3(900, 0, 0) });
        there.Game.Get<BlackHoleMediator>().GetDataFromSave().Add(new BlackHoleData { UID = "hole", ParentUID = GalaxySectorData.FirstUID });
        // One people lives on the planet at the player's own star, the other at the far star.
        there.Game.Get<CivilizationManager>().GetDataFromSave().AddRange(
        [
            new CivilizationData { UID = planet.UID, ParentUID = PlayerAtRemnant.Star, CivilizationType = CivilizationTypeEnum.SulfuricThermobionts },
            new CivilizationData { UID = "planet", ParentUID = "far", CivilizationType = CivilizationTypeEnum.AmmoniaSwarmers },
        ]);
        // Only the far people's wish can be granted at first, so the player is sent there. As soon
        // as iron allows the wish at home, that one comes first, although the other stays
        // possible.
        there.Game.Pay(ResourceTypeEnum.NH3, 1000);
        Assert.Equal("Grant a wish: Ammonia Swarmers", Sign());
        there.Game.Pay(ResourceTypeEnum.Iron, 2000);
        Assert.Equal("Grant a wish", Sign());

        string Sign() => there.Game.Get<ErrandGoals>().Find(new Errand(MissionTypeEnum.CivilizationTask))[0].Name;
    }

    /// <summary>
    /// Takes the first goal, so the order of the list counts. An empty list throws and fails the
    /// test.
    /// </summary>
    private string NameFor(MissionTypeEnum mission) => Game.Get<ErrandGoals>().Find(new Errand(mission))[0].Name;

    /// <summary>Opens the star sites of the region, and gives the player enough for them.</summary>
    private void OpenSites()
    {
        _player.Configure(_player.Region);
        Game.Pay(ResourceTypeEnum.Hydrogen, 100_000);
        Game.Pay(ResourceTypeEnum.Helium, 100_000);
    }
}
