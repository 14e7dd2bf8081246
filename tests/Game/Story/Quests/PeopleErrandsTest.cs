/*
 * These tests check which errand PeopleErrands suggests once the story quests are claimed. Each
 * one sets up a game, removes one obstacle at a time and asks again, so the order of the steps is
 * what is tested. Obstacles are removed by signals or by writing straight into the saved data,
 * which spares the test from playing out the building and waiting.
 */
namespace Quenvell.Tests;

public sealed class PeopleErrandsTest
{
    /// <summary>From the first recipe to the first inhabitant, one thing after another.</summary>
    [Fact]
    public void After_the_story_the_player_is_led_to_the_next_people_step_by_step()
    {
        // Claiming every quest type puts the whole story in the past, so no quest stands before
        // the errands.
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new NewGameSO { ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>()] })));
        foreach (var structure in (StructureTypeEnum[])[StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.MixerStructure]) game.Build(structure);
        // This is the price of the first level of the first people not yet met. Adding exactly
        // this much later must be enough to move the errand on from making resources to owning
        // planets.
        var price = game.Get<UnmetPeoples>().FindAll().First().CivilizationElementDataArray[0].ResourcesUpgrade;
        Assert.Equal("Research hydrogen sulfide", Next().MissionTitle);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        Assert.Equal("Make hydrogen sulfide", Next().MissionTitle);
        game.Fire(new ResourcesSignal { ResourceOperationType = ResourceOperationTypeEnum.Add, Resources = price });
        Assert.Equal(MissionTypeEnum.OwnPlanets, Next().MissionTypeEnum);
        game.Fire(new ExperienceSignal { Experience = 90_000 });
        // The planet is put straight into the saved list, already in production, so nothing has to
        // be built or awaited.
        game.Get<PlanetMediator>().GetDataFromSave().Add(new PlanetData { UID = "home", StructureType = StructureTypeEnum.PlanetGas1, CurrentPlanetState = PlanetStateEnum.Production });
        Assert.Equal(MissionTypeEnum.CreateCivilization, Next().MissionTypeEnum);

        // Besides returning the errand, this checks at every step that MissionGuide can find a
        // place to lead the player to. An errand without one fails here even if its title is
        // right.
        MissionSO Next()
        {
            var errand = game.Get<PeopleErrands>().Find()!;
            Assert.NotNull(game.Get<MissionGuide>().FindPlace(errand));
            return errand;
        }
    }

    [Fact]
    public void Who_lacks_what_an_isotope_is_made_of_begins_with_that()
    {
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new NewGameSO { ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>()] })));
        foreach (var structure in (StructureTypeEnum[])[StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.HadronColliderStructure]) game.Build(structure);
        var peoples = game.Get<CivilizationManager>();
        // Takes the first people whose first level asks for carbon-13, so the test does not depend
        // on which people that is.
        peoples.GetDataFromSave().Add(new CivilizationData { UID = "planet", CivilizationType = game.Get<CivilizationsSO>().Civilizations.First(static kind => Asks(kind.Value)).Key });
        // Records a task for every other order, so that carbon-13 is the only one left to suggest.
        // TaskIndex is the order's position in the level's full task list, not in this filtered
        // sequence.
        foreach (var order in peoples.FindOrders(peoples.GetDataFromSave()[0]).Where(static order => order.DeliveryResourceType != ResourceTypeEnum.Carbon13))
            peoples.GetDataFromSave()[0].CivilizationTaskBasicData.Add(new CivilizationTaskData { TaskIndex = peoples.GetLevel(peoples.GetDataFromSave()[0])!.CivilizationBasicTasksSO.IndexOf(order) });

        string Next() => game.Get<PeopleErrands>().FindFor(MissionTypeEnum.CivilizationTask)!.MissionTitle;
        Assert.Equal("Research carbon-12", Next());
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        Assert.Equal("Make carbon-12", Next());
        // Having carbon-12 moves the errand to the isotope itself. Until then the missing
        // ingredient comes first, although the order asks only for carbon-13.
        game.Pay(ResourceTypeEnum.Carbon12, 100);
        Assert.Equal("Research carbon-13", Next());

        static bool Asks(CivilizationSO kind) => kind.CivilizationElementDataArray[0].CivilizationBasicTasksSO.Exists(static order => order.DeliveryResourceType == ResourceTypeEnum.Carbon13);
    }
}
