/*
 * Checks which errand the guidance chooses for a player who wants new peoples, serves the wishes
 * of known ones or looks for a planet to settle. Each test owns its game and brings it into a
 * state by building, paying, firing signals or adding planets and civilizations straight to the
 * saved lists. It then asks GuestErrands, PeopleErrands or UnmetPeoples for the next step.
 * ErrandPlaces turns such an errand into a place, and ErrandTexts tells what the player is waiting
 * for.
 */
namespace Quenvell.Tests;

public sealed class PeopleErrandsTest
{
    /// <summary>From the first recipe to the first inhabitant, step by step.</summary>
    [Fact]
    public void After_the_story_the_player_is_led_to_the_next_people_step_by_step()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.MixerStructure);
        // Taken at the start, while this people is still the first unmet one. The same price is
        // granted further down, so that nothing but a planet is missing then.
        var price = game.Get<UnmetPeoples>().FindAll().First().CivilizationElementDataArray[0].ResourcesUpgrade;
        game.PayEach(500, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Sulfur);
        // The title stays the same for both steps of the product, so the place has to tell them
        // apart: first the station that finds the recipe, later the mixer that uses it.
        Assert.Equal(("Hydrogen sulfide for a new people", PlaceOf(StructureTypeEnum.ResearchStationStructure)), Sign());
        var station = game.Get<Machines>()[StructureTypeEnum.ResearchStationStructure];
        game.Do(() => Assert.True(station.TryStart(game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.H2S)!)));
        // While the station works on the recipe there is nothing to lead the player to, so there
        // is no errand, only a text that tells the wait.
        Assert.Null(game.Get<GuestErrands>().Find());
        var wait = game.Get<ErrandTexts>().TellWait(new Errand(MissionTypeEnum.CreateCivilization));
        Assert.StartsWith("Research station is done in ", wait, StringComparison.Ordinal);
        // Grants the ingredients again and unlocks the recipe by signal, which spares the test the
        // wait for the station.
        game.PayEach(500, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Sulfur);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        Assert.Equal(("Hydrogen sulfide for a new people", PlaceOf(StructureTypeEnum.MixerStructure)), Sign());
        game.Fire(ResourcesSignal.Add(price));
        Assert.Equal(MissionTypeEnum.OwnPlanets, Next().Kind);
        // Experience alone doesn't end the search for a planet. The errand changes only with the
        // planet added below.
        game.Fire(new ExperienceSignal { Experience = 90_000 });
        var home = new PlanetData { UID = "home", StructureType = StructureTypeEnum.PlanetGas1, CurrentPlanetState = PlanetStateEnum.Build };
        game.Get<PlanetMediator>().GetDataFromSave().Add(home);
        // A planet that is still being built already counts as on its way, so the player isn't
        // sent for another.
        Assert.NotEqual(MissionTypeEnum.OwnPlanets, game.Get<GuestErrands>().Find()?.Kind);
        // Changes the planet that was added to the save above, so the errands see it finished
        // without a second entry.
        home.CurrentPlanetState = PlanetStateEnum.Production;
        Assert.Equal(MissionTypeEnum.CreateCivilization, Next().Kind);

        Vector3 PlaceOf(StructureTypeEnum machine) => game.Get<StructureSitesSO>().Sites[machine].Position;

        (string, Vector3) Sign() => (Next().Title, game.Get<ErrandPlaces>().Find(Next())!.Value.Position);

        // Throws if there is no errand and fails if the errand has no place, so each step compared
        // above is also one that the player can be led to.
        Errand Next()
        {
            var errand = game.Get<GuestErrands>().Find()!.Value;
            Assert.NotNull(game.Get<ErrandPlaces>().Find(errand));
            return errand;
        }
    }

    [Fact]
    public void A_people_that_already_has_a_home_waits_only_for_the_machine_and_not_for_another_planet()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new ExperienceSignal { Experience = 90_000 });
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        // One finished planet and one still being built, each with its state as the UID.
        foreach (var state in (PlanetStateEnum[])[PlanetStateEnum.Production, PlanetStateEnum.Build])
        {
            game.Get<PlanetMediator>().GetDataFromSave()
                .Add(new PlanetData { UID = $"{state}", StructureType = StructureTypeEnum.PlanetGas1, CurrentPlanetState = state });
        }

        // Gives the unfinished planet a running timer under the UID it got above. At 9999 it
        // outlasts the test, so a wait for the wrong thing would show in the text.
        game.Fire(new RegisterTimeSignal { UID = $"{PlanetStateEnum.Build}", Id = CompletedActionTypeEnum.PlanetBuild, Duration = 9999 });
        game.Pay(ResourceTypeEnum.StarCore, 200);
        game.PayEach(500, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Sulfur);
        var mixer = game.Get<Machines>()[StructureTypeEnum.MixerStructure];
        // The recipe is known and its ingredients are in stock, so the start must succeed. A
        // failed start would leave nothing to wait for and make the check below meaningless.
        game.Do(() => Assert.True(mixer.TryStart(game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.H2S)!, 20)));
        var wait = game.Get<ErrandTexts>().TellWait(new Errand(MissionTypeEnum.CreateCivilization));
        // The text names the machine, not the planet under construction: the finished planet is
        // home enough.
        Assert.StartsWith("DirizoZud is done in ", wait, StringComparison.Ordinal);
    }

    [Fact]
    public void A_player_who_lacks_the_parts_of_an_isotope_begins_with_those()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.HadronColliderStructure);
        var peoples = game.Get<CivilizationManager>();
        // Founds a town of the first civilization in the table whose first level asks for
        // carbon-13.
        peoples.GetDataFromSave().Add(new CivilizationData
        {
            UID = "planet",
            CivilizationType = game.Get<CivilizationsSO>().Civilizations.First(static kind => Asks(kind.Value)).Key,
        });
        var wishes = game.Get<TownWishes>().FindOpen(peoples.GetDataFromSave()[0]);
        // Marks the town's other open wishes as served, by their index among the level's basic
        // tasks. Carbon-13 is then the only one left to lead the player anywhere.
        foreach (var order in wishes.Where(static wish => wish.DeliveryResourceType != ResourceTypeEnum.Carbon13))
        {
            peoples.GetDataFromSave()[0].CivilizationTaskBasicData
                .Add(new CivilizationTaskData { TaskIndex = peoples.GetLevel(peoples.GetDataFromSave()[0])!.CivilizationBasicTasksSO.IndexOf(order) });
        }

        (ResourceTypeEnum, int) Next() => game.Get<PeopleErrands>().FindFor(MissionTypeEnum.CivilizationTask) is { } next
            ? (next.Resource, next.Amount)
            : default;
        // With the recipe of the lighter isotope known, what remains before carbon-13 is its
        // ingredient: 100 carbon-12.
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        Assert.Equal((ResourceTypeEnum.Carbon12, 100), Next());
        game.Pay(ResourceTypeEnum.Carbon12, 100);
        // The 100 just paid cover the ingredient, so the errand moves on to the isotope itself.
        Assert.Equal(ResourceTypeEnum.Carbon13, Next().Item1);

        // Looks only at the first level, because that is the level a newly founded town is given
        // here.
        static bool Asks(CivilizationSO kind) =>
            kind.CivilizationElementDataArray[0].CivilizationBasicTasksSO.Exists(static order => order.DeliveryResourceType == ResourceTypeEnum.Carbon13);
    }

    [Fact]
    public void A_player_who_raises_metropolises_is_led_to_the_machine_that_makes_what_a_people_wants()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.ResearchStationStructure);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        // Gives each civilization in the table one town, so no unmet people can compete with the
        // metropolises for the player's attention.
        foreach (var people in game.Get<CivilizationsSO>().Civilizations.Keys)
            game.Get<CivilizationManager>().GetDataFromSave().Add(new CivilizationData { UID = $"{people}", CivilizationType = people });
        // Before the price of the first step is paid there is no errand. The check shows that the
        // payment below makes the difference.
        Assert.Null(game.Get<PeopleErrands>().FindFor(MissionTypeEnum.CivilizationTask, isForMetropolis: true));
        game.Pay(game.Get<MachinePlaces>().FindStep(ResourceTypeEnum.H2S, 1)!.Value.Price);
        var ends = game.Get<LooseEnds>();
        // Single throws unless exactly one loose end is paid by this flag, so the test can't go on
        // with the wrong project.
        ends.Choose(ends.FindAll().Single(static end => end.Paid == GameManagerSavableFlagKeysEnum.WasPaidForMetropolises));
        // The result isn't used. The goals are searched here before the destination and the wanted
        // product are read.
        game.Get<MissionGoals>().Find();
        var station = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.ResearchStationStructure];
        // Without a destination the tuple falls back to its default, so the test fails with a
        // comparison instead of an exception.
        Assert.Equal((station.LayerType, station.Position), game.Get<Destination>().Place is { } place ? (place.Layer, place.Position) : default);
        Assert.Equal(ResourceTypeEnum.H2S, game.Get<WantedProduct>().Find()?.Resource);
    }

    /// <summary>
    /// The player has made what the civilization asks for. They aren't led to the next recipe, nor to a civilization that pays something else.
    /// </summary>
    [Fact]
    public void A_player_who_only_lacks_star_cores_is_led_to_a_people_that_pays_them()
    {
        using var game = new PlayedGame(BegunStory.Told);
        game.Build(StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.MixerStructure);
        // Founds both towns by signal, so the game itself handles their creation.
        foreach (var people in (CivilizationTypeEnum[])[CivilizationTypeEnum.AmmoniaSwarmers, CivilizationTypeEnum.NitrateMicrophages])
            game.Fire(new CreateCivilizationSignal { UID = people.ToString(), CivilizationType = people });
        game.Pay(ResourceTypeEnum.Nitrogen, 20_000); // The Ammonia Swarmers pay quarks for nitrogen.
        var wanted = game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.PhosphoBacteria];
        game.Pay(ResourceTypeEnum.H3PO4, 30);
        // The phosphoric acid alone isn't enough: the errand is still about a resource. Only the
        // oxygen paid next turns it into a trade for star cores.
        Assert.Equal(MissionTypeEnum.ResourceType, game.Get<GuestErrands>().Find()!.Value.Kind);

        game.Pay(ResourceTypeEnum.Oxygen, 60_000);
        var errand = game.Get<GuestErrands>().Find()!.Value;
        // Wanted is the people the player is working towards, while the errand is a task for a
        // town that already exists. The two must not be confused.
        Assert.Equal((wanted, MissionTypeEnum.CivilizationTask), (game.Get<GuestErrands>().Wanted, errand.Kind));
        // The place also tells what is lacking there: 200 star cores, to be had in space.
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.StarCore, 200), Tell(game.Get<ErrandPlaces>().Find(errand)!.Value));

        static (LayerTypeEnum, ResourceTypeEnum, double) Tell(MissionPlace place) => (place.Layer, place.Lack, place.Missing);
    }

    /// <summary>
    /// New civilizations need things that the player doesn't have. A known one would found another town, so it is suggested until the player can research the
    /// recipes.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_mission_for_more_towns_can_be_done_with_a_known_people(bool hasStation)
    {
        // Starts just before this quest, with the earlier ones claimed.
        var past = new NewGameSO { ClaimedQuests = BegunStory.QuestsBefore(QuestTypeEnum.quest_dirizozud) };
        using var game = new PlayedGame(BegunStory.From(past));
        game.Fire(new ExperienceSignal { Experience = 90_000 });
        var known = game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.SulfuricThermobionts];
        game.Fire(ResourcesSignal.Add(known.CivilizationElementDataArray[0].ResourcesUpgrade));
        // Three finished planets: one becomes the known people's home, and the other two stay
        // free. They differ in orbit, since that decides who can live there.
        foreach (var planet in (string[])["home", "free", "near"])
        {
            game.Get<PlanetMediator>().GetDataFromSave().Add(new PlanetData
            {
                UID = planet,
                Orbit = planet == "near" ? 0 : 1,
                StructureType = StructureTypeEnum.PlanetGas1,
                CurrentPlanetState = PlanetStateEnum.Production,
            });
        }

        game.Fire(new CreateCivilizationSignal { UID = "home", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        if (hasStation) game.Build(StructureTypeEnum.ResearchStationStructure);
        Assert.Equal(MissionTypeEnum.CreateCivilization, game.Get<PeopleErrands>().FindFor(MissionTypeEnum.CreateCivilization)?.Kind);
        var unmet = game.Get<UnmetPeoples>();
        // Leaves out the first planet, which is the one settled above. The order of the other two,
        // outer before inner, is the order of the expected peoples below.
        var free = game.Get<PlanetMediator>().GetDataFromSave()[1..];
        Assert.All(free, planet => Assert.True(unmet.CanCome(planet)));
        // The outer planet would suit the new people, and the inner one only the known people.
        Assert.Equal([CivilizationTypeEnum.AmmoniaSwarmers, CivilizationTypeEnum.SulfuricThermobionts], free.Select(planet =>
            game.Get<CivilizationsSO>().Civilizations.Single(kind => kind.Value == unmet.FindWanted(planet)).Key));
        // Whatever a planet would suit in the end, the known people comes first on both as long as
        // the new one is out of reach.
        Assert.All(free, planet => Assert.Same(known, unmet.FindFirstInSight(planet, game.Get<GuestErrands>().IsForKnown(planet))));
        game.PayEach(5000, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Nitrogen);
        // No resource means that the errand asks for no product: founding a town of the known
        // people is enough, even with the atoms for a new recipe in stock.
        Assert.Equal(ResourceTypeEnum.None, game.Get<PeopleErrands>().FindFor(MissionTypeEnum.CreateCivilization)!.Value.Resource);
        game.Pay(ResourceTypeEnum.StarCore, 10); // New civilizations need more star cores, and no machine makes them.
        // With the cores there, a station makes the new people attainable, so its product is asked
        // for. Without a station the player couldn't find the recipe and is still sent to the
        // known people.
        Assert.Equal(
            hasStation ? ResourceTypeEnum.NH3 : ResourceTypeEnum.None,
            game.Get<PeopleErrands>().FindFor(MissionTypeEnum.CreateCivilization)!.Value.Resource);
    }

    /// <summary>Both civilizations need star cores, and the new one would live only on the outer planet.</summary>
    [Theory]
    [InlineData(140, false, "Ammonia Swarmers would come later")]
    [InlineData(139, true, "")]
    [InlineData(270, false, "")]
    public void The_player_is_not_led_to_settle_a_known_people_while_an_unknown_one_is_on_its_way(int cores, bool isKnownWanted, string loss)
    {
        var past = new NewGameSO { ClaimedQuests = BegunStory.QuestsBefore(QuestTypeEnum.quest_dirizozud) };
        using var game = new PlayedGame(BegunStory.From(past));
        game.Fire(new ExperienceSignal { Experience = 90_000 });
        var unmet = game.Get<UnmetPeoples>();
        var planets = game.Get<PlanetMediator>().GetDataFromSave();
        // The UID is also the orbit, so the first planet in the list is the inner one, where the
        // unknown people wouldn't live.
        foreach (var orbit in (int[])[0, 1])
        {
            planets.Add(new PlanetData
            {
                UID = $"{orbit}", Orbit = orbit, StructureType = StructureTypeEnum.PlanetRocky2, CurrentPlanetState = PlanetStateEnum.Production,
            });
        }

        var thermobionts = CivilizationTypeEnum.SulfuricThermobionts;
        // The known people lives under a UID that belongs to neither planet, so both remain free.
        game.Get<CivilizationMediator>().GetDataFromSave().Add(new CivilizationData { UID = "home", CivilizationType = thermobionts });
        // The products are the same in each case, so the star cores alone decide the outcome.
        game.Pay(ResourceTypeEnum.H2S, 20);
        game.Pay(ResourceTypeEnum.NH3, 25);
        game.Pay(ResourceTypeEnum.StarCore, cores);
        var known = game.Get<CivilizationsSO>().Civilizations[thermobionts];
        // The known people may come exactly when it is also the one wanted, hence the repeated
        // flag. At 139 cores it is wanted. One more core changes that, and the text warns that
        // settling it would delay the other. At 270 it still isn't wanted, but nothing would be
        // delayed.
        Assert.Equal(
            (isKnownWanted, isKnownWanted, loss),
            (unmet.CanCome(planets[0]), unmet.FindWanted(planets[0]) == known, unmet.TellLoss(known, planets[0])));
    }
}
