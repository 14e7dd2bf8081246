namespace Quenvell.Tests;

public sealed class PeopleErrandsTest
{
    /// <summary>From the first recipe to the first inhabitant, one thing after another.</summary>
    [Fact]
    public void After_the_story_the_player_is_led_to_the_next_people_step_by_step()
    {
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new NewGameSO { ClaimedQuests = [.. Enum.GetValues<QuestTypeEnum>()] })));
        foreach (var structure in (StructureTypeEnum[])[StructureTypeEnum.ResearchStationStructure, StructureTypeEnum.MixerStructure]) game.Build(structure);
        var price = game.Get<UnmetPeoples>().FindAll().First().CivilizationElementDataArray[0].ResourcesUpgrade;
        Assert.Equal("Research hydrogen sulfide", Next().MissionTitle);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        Assert.Equal("Make hydrogen sulfide", Next().MissionTitle);
        game.Fire(new ResourcesSignal { ResourceOperationType = ResourceOperationTypeEnum.Add, Resources = price });
        Assert.Equal(MissionTypeEnum.OwnPlanets, Next().MissionTypeEnum);
        game.Fire(new ExperienceSignal { Experience = 90_000 });
        game.Get<PlanetMediator>().GetDataFromSave().Add(new PlanetData { UID = "home", StructureType = StructureTypeEnum.PlanetGas1, CurrentPlanetState = PlanetStateEnum.Production });
        Assert.Equal(MissionTypeEnum.CreateCivilization, Next().MissionTypeEnum);

        MissionSO Next()
        {
            var errand = game.Get<PeopleErrands>().Find()!;
            Assert.NotNull(game.Get<MissionGuide>().FindPlace(errand));
            return errand;
        }
    }
}
