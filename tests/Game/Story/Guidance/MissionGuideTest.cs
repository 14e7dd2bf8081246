/*
 * Starts a game at a chosen point of the story and checks which mission the guide names next. Each
 * test builds its own game, changes stock, buildings or mission state, and asks FindNext again
 * after each change, so the answers depend on the order of the steps. Quests and missions handed
 * over at the start are treated as behind the player. Some tests also follow a mission first, to
 * show when the player's own choice gives way. The later ones compare the guide with the goals,
 * notes and waiting texts that the player reads.
 */
using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;
using static Quenvell.Tests.BegunStory;

namespace Quenvell.Tests;

/// <summary>The order of missions.</summary>
public sealed class MissionGuideTest
{
    [Fact]
    public void The_player_is_led_to_the_first_mission_for_which_they_can_do_something()
    {
        // Three missions are behind the player, which leaves 04, 05 and 06 open. The asserts
        // expect them in the order 05, 04, 06, so the guide doesn't simply go by mission number.
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03);
        Assert.Equal(Quest002Mission05, game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum); // The next level comes by itself.

        // Purchases in a building wait until the building is finished.
        game.Get<QuestManager>().GetMissionByType(Quest002Mission05)!.IsCompleted = true;
        Assert.Equal(Quest002Mission04, game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum);
        // Opening the site is enough to move the guide from 04 to 06. Mission 04 is still not
        // completed at this point, and nothing has been paid into the site.
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.EquationStructure));
        Assert.Equal(Quest002Mission06, game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum);
    }

    [Fact]
    public void While_no_region_is_open_the_player_is_led_to_the_epoch_that_opens_some_and_not_to_planets()
    {
        using var game = Begin(QuestsBefore(quest_the_first_planet));
        game.Do(() => game.Get<SpaceShortcuts>().MakeBlackHole());
        for (var i = 0; i < 2; i++) game.Do(() => game.Get<SpaceShortcuts>().Grow());
        game.OpenWorld();
        game.Show(LayerTypeEnum.Space);
        var (guide, quests) = (game.Get<MissionGuide>(), game.Get<QuestManager>());
        // Each of the three is followed in turn, so the guide has to override the player's choice
        // three times. FindNext must answer with mission 01, CanLeadTo must refuse the followed
        // one, and TellWait must give the reason in words.
        foreach (var id in (MissionIDTypeEnum[])[Quest012Mission02, Quest012Mission03, Quest012Mission04])
        {
            var mission = quests.GetMissionByType(id)!;
            quests.Follow(mission);
            Assert.Equal(Quest012Mission01, guide.FindNext()!.MissionIDTypeEnum);
            Assert.False(guide.CanLeadTo(mission.Settings));
            Assert.Equal("Far regions open after the epoch \"Star formation\"", game.Get<ErrandTexts>().TellWait(mission.Settings.Errand));
        }
    }

    [Fact]
    public void A_building_that_the_player_can_pay_for_comes_first_even_if_they_have_chosen_a_level()
    {
        // Missions 01, 04 and 06 stay open. The test follows 04, yet expects 01 while the price of
        // the site is lacking and 06 as soon as the player has it.
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission02, Quest002Mission03, Quest002Mission05);
        var quests = game.Get<QuestManager>();
        var guide = game.Get<MissionGuide>();
        var structures = game.Get<StructureManager>();
        game.Build(StructureTypeEnum.EntropyStructure);
        game.Do(() => structures.OpenSite(StructureTypeEnum.EquationStructure));
        quests.Follow(quests.GetMissionByType(Quest002Mission04)!);
        Assert.Equal(Quest002Mission01, guide.FindNext()!.MissionIDTypeEnum);
        var price = structures.GetStructureResources(StructureTypeEnum.EquationStructure);
        // Pay adds to the player's stock and delivers nothing to the site. The site is therefore
        // affordable but still unpaid when the guide is asked.
        game.Pay(price);
        Assert.Equal(Quest002Mission06, guide.FindNext()!.MissionIDTypeEnum);

        // The mission stays the same while the site becomes a building.
        game.Fire(new StructureResourcesUpdateSignal { UID = $"{StructureTypeEnum.EquationStructure}", Resources = new(price) });
        Assert.Equal(Quest002Mission06, guide.FindNext()!.MissionIDTypeEnum);
        // The mission isn't checked for completion straight after the delivery, but only after two
        // seconds of play. The assert before this line covers the time between, when the guide
        // must not jump to another mission.
        game.Play(2);
        Assert.True(quests.GetMissionByType(Quest002Mission06)!.IsCompleted);
    }

    [Fact]
    public void A_player_who_catches_atoms_is_not_called_away_to_an_affordable_building()
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale],
            Quest005Mission01, Quest005Mission02);
        var guide = game.Get<MissionGuide>();
        var quests = game.Get<QuestManager>();
        var structures = game.Get<StructureManager>();
        game.Do(() => structures.OpenSite(StructureTypeEnum.HealingStructure));
        // The open site can be paid for from here on, which would tempt the guide away. It still
        // has to name 03, and reaches 05 only after both 03 and 04 are completed.
        game.Pay(structures.GetStructureResources(StructureTypeEnum.HealingStructure));
        Assert.Equal(Quest005Mission03, guide.FindNext()!.MissionIDTypeEnum);
        foreach (var mission in (MissionIDTypeEnum[])[Quest005Mission03, Quest005Mission04]) quests.GetMissionByType(mission)!.IsCompleted = true;
        Assert.Equal(Quest005Mission05, guide.FindNext()!.MissionIDTypeEnum);
    }

    [Fact]
    public void The_first_hydrogen_comes_before_the_rest_of_the_atoms()
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale], Quest005Mission01);
        // The array holds the expected order, 03, 02, 04, which differs from the numbers. Each
        // mission is completed only after its assert, so every round asks the guide about a new
        // state.
        foreach (var mission in (MissionIDTypeEnum[])[Quest005Mission03, Quest005Mission02, Quest005Mission04])
        {
            Assert.Equal(mission, game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum);
            game.Get<QuestManager>().GetMissionByType(mission)!.IsCompleted = true;
        }
    }

    [Fact]
    public void An_affordable_graviton_comes_before_errands_for_a_building()
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale, quest_healing]);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        game.Play(1);
        var guide = game.Get<MissionGuide>();
        Assert.Equal(Quest006Mission01, guide.FindNext()!.MissionIDTypeEnum);
        // Quarks and nucleons alone bring 03 forward, and electrons on top of them bring 01 back.
        // Mission 03 thus has no fixed rank above 01: the answer follows the stock, and the three
        // payments can't be reordered.
        game.Pay(ResourceTypeEnum.Quark, 2000);
        game.Pay(ResourceTypeEnum.Nucleon, 2000);
        Assert.Equal(Quest006Mission03, guide.FindNext()!.MissionIDTypeEnum);
        game.Pay(ResourceTypeEnum.Electron, 2000);
        Assert.Equal(Quest006Mission01, guide.FindNext()!.MissionIDTypeEnum);
    }

    [Fact]
    public void An_epoch_that_can_be_filled_and_then_space_come_before_an_equation_that_is_too_expensive()
    {
        using var game = Begin(
        [
            quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale, quest_healing,
            quest_complete_the_automation,
        ]);
        var epochs = game.Get<GameProgressManager>();
        game.Build(StructureTypeEnum.EquationStructure);
        // The stock has to be there before the loop below, which goes on filling epochs until the
        // Atom epoch is reached.
        game.Pay(ResourceTypeEnum.Quark, 2400);
        game.Pay(ResourceTypeEnum.Nucleon, 1000);
        game.Do(epochs.CheckQuestCompletions);
        while (epochs.CurrentGameProgressLayer < GameProgressLayerTypeEnum.Atom) game.Do(() => epochs.Fill());
        var guide = game.Get<MissionGuide>();
        Assert.Equal(Quest007Mission01, guide.FindNext()!.MissionIDTypeEnum);
        // This only puts the lacking amounts into the stock and doesn't fill the epoch. Being able
        // to fill it is what moves the guide from 01 to 02.
        foreach (var (resource, amount) in epochs.GetMissingResources()) game.Pay(resource, (int)amount);
        Assert.Equal(Quest007Mission02, guide.FindNext()!.MissionIDTypeEnum);

        // Space is unlocked now, and the journey there comes first.
        game.Get<QuestManager>().GetMissionByType(Quest007Mission02)!.IsCompleted = true;
        Assert.Equal(Quest007Mission03, guide.FindNext()!.MissionIDTypeEnum);
    }

    [Fact]
    public void A_mission_that_can_only_wait_lets_others_go_first_though_the_player_has_chosen_it()
    {
        // Of the missions asked about here, 02 and 04 remain open. The test makes 02 wait for star
        // cores, so that 04 can overtake it.
        using var game = Begin([.. Enum.GetValues<QuestTypeEnum>().Except([quest_primordial_civilization])], Quest015Mission01, Quest015Mission03);
        var (quests, guide) = (game.Get<QuestManager>(), game.Get<MissionGuide>());
        game.Build(StructureTypeEnum.EntropyStructure);
        game.Build(StructureTypeEnum.ResearchStationStructure);
        Assert.Equal(Quest015Mission02, guide.FindNext()!.MissionIDTypeEnum);

        // The player has everything except star cores.
        var price = game.Get<CivilizationsSO>().Civilizations.Values.SelectMany(static kind => kind.CivilizationElementDataArray[0].ResourcesUpgrade.Keys)
            .Distinct().ToList();
        // The list joins the resource kinds in the first price of every civilization, each kind
        // once. The player gets 100 of each but no star cores, so star cores are the one thing
        // that keeps mission 02 waiting.
        foreach (var resource in price.Where(static resource => resource != ResourceTypeEnum.StarCore)) game.Pay(resource, 100);
        quests.Follow(quests.GetMissionByType(Quest015Mission02)!);
        Assert.Equal(Quest015Mission04, guide.FindNext()!.MissionIDTypeEnum);
        Assert.Null(FindAtHand());

        // If nothing else is left, the player is led to a machine that could make something new.
        quests.GetMissionByType(Quest015Mission04)!.IsCompleted = true;
        // Mission 02 still lacks star cores, but with 04 completed it is named again. Waiting
        // moves a mission back in the order and doesn't remove it.
        Assert.Equal(Quest015Mission02, guide.FindNext()!.MissionIDTypeEnum);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        // No goal may speak of idle machines yet. The collider, a recipe and the helium follow
        // below, and only with them does the goal for the meantime appear.
        Assert.DoesNotContain(game.Get<MissionGoals>().Find(), static goal => goal.Name.Contains("idle", StringComparison.Ordinal));
        game.Build(StructureTypeEnum.HadronColliderStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.Carbon12));
        game.Pay(ResourceTypeEnum.Helium, 1000);
        Assert.Equal("Meanwhile, make carbon-12", game.Goal().Name);
        Assert.Equal("Give the Particle collider something to do.", game.Get<GuideNotes>().Answer("Which machines are idle?"));

        // Rewards for levels are closer than that.
        game.Fire(new ExperienceSignal { Experience = int.MaxValue });
        Assert.Equal("Star cores in the level pass", FindAtHand());
        Assert.Empty(game.Get<MissionGoals>().Find());

        // Asks for the current aim first and then for work that serves it. The result is null if
        // there is no such work, but a missing aim throws, so call this only while the guide has
        // something to aim at.
        string? FindAtHand() => game.Get<WorkAtHand>().Find(game.Get<NextWork>().FindAim()!.Value)?.Note;
    }

    [Fact]
    public void The_orders_of_several_peoples_are_added_up()
    {
        using var game = Begin([.. Enum.GetValues<QuestTypeEnum>().Except([quest_research_station])]);
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        game.PayEach(500, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Sulfur);
        // Both towns are of the same kind, so both can order the same product. Only their UIDs
        // tell them apart.
        foreach (var planet in (string[])["one", "other"])
            game.Fire(new CreateCivilizationSignal { UID = planet, CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        game.Pay(ResourceTypeEnum.H2S, 10);
        var wishes = game.Get<CivilizationManager>().GetDataFromSave().SelectMany(game.Get<TownWishes>().FindOpen);
        var wanted = wishes.Where(static wish => wish.DeliveryResourceType == ResourceTypeEnum.H2S);
        // The stock is taken off the sum once and not once for each town. With two orders of 60
        // and 10 in stock, 60 + 60 - 10 = 110 would be wanted.
        Assert.Equal((ResourceTypeEnum.H2S, wanted.Sum(static order => order.Value) - 10), game.Get<WantedProduct>().Find());
    }

    [Fact]
    public void While_the_first_star_burns_the_player_does_something_else_and_is_led_back_before_it_explodes()
    {
        // These two lessons are taken out of the finished ones, so the game starts with them still
        // to be learned. That is why this test fills a NewGameSO itself instead of calling Begin.
        TutorialTypeEnum[] unlearned = [TutorialTypeEnum.StarCoreTutorial, TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial];
        using var game = new PlayedGame(From(new NewGameSO
        {
            FinishedTutorials = [.. NewGameSO.PastLessons.FinishedTutorials.Except(unlearned)],
            ClaimedQuests =
            [
                quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale, quest_healing,
                quest_complete_the_automation,
            ],
            CompletedMissions = [Quest007Mission01, Quest007Mission02, Quest007Mission03],
        }));
        game.OpenWorld();
        game.Show(LayerTypeEnum.Space);
        game.Play(2.5);
        game.Build(StructureTypeEnum.EntropyStructure);
        var region = game.Get<StarburstRegionManager>().GetDataFromSave()[0];
        region.StarburstRegionState = StarburstRegionStateEnum.Small;
        // The star is built under the UID of its region, and the test later looks it up by that
        // same UID.
        game.Fire(new StructureBuildSignal
        {
            UID = region.UID,
            ParentUID = region.ParentUID,
            StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = StructureTypeEnum.StarPopulationIII,
            WorldPosition = region.WorldPosition,
        });
        // The waits add up. After 61 seconds the star burns and the guide names 05, after 61 + 145
        // = 206 seconds it calls the player back to 04, and after about 273 seconds the star has
        // become a core.
        game.LetPass(TimeSpan.FromSeconds(61));
        Assert.Equal(Quest007Mission05, Next());
        game.LetPass(TimeSpan.FromSeconds(145));
        Assert.Equal(Quest007Mission04, Next());
        game.Play(2);
        var star = game.Get<StarMediator>().GetDataFromSave(region.UID)!;
        var name = game.Get<StarMediator>().GetStarName(star.NameIndex);
        Assert.Equal($"{name}: explodes soon", game.Goal().Text); // Although the next star lacks atoms.

        game.LetPass(TimeSpan.FromSeconds(60));
        game.Play(5);
        Assert.Equal(StarStateEnum.StarCore, star.CurrentStarState);
        // Without particles left to collect, the core has nothing more to offer. The guide must
        // still stay on 04, and the errand must report no lacking resource.
        star.PersistentParticlesToCollect.Clear();
        Assert.Equal((Quest007Mission04, ResourceTypeEnum.None), (Next(), game.Get<SpaceWork>().Find(new Errand(MissionTypeEnum.StructureOwning)).Lack));

        MissionIDTypeEnum Next() => game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum;
    }
}
