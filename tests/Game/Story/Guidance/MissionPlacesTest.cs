/*
 * Checks the place to which the player is sent for an errand, and the texts that go with it. Most
 * tests set up buildings, open sites and stock, ask ErrandPlaces or FieldPurchases for a place,
 * then change one thing and ask again. What the player carries, what is in stock and what a site
 * has already received are kept apart, because each leads to a different answer. A place can also
 * name the resource that is lacking, a first step, a spot to rest, or that the player must wait.
 * Many missions are made on the spot with just a type and a target.
 */
using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;
using static Quenvell.Tests.BegunStory;

namespace Quenvell.Tests;

/// <summary>Where the player works on a mission, or gets the resources for it.</summary>
public sealed class MissionPlacesTest
{
    [Fact]
    public void A_healthy_player_is_led_to_atoms_before_the_med_pod()
    {
        using var game = Begin([]);
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.Healing };
        var pod = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.HealingStructure].Position;
        // Without the building there is no place at all, so the result is null. Once it stands, a
        // healthy player gets some place other than the pod, and the loss of 10 health turns the
        // answer to the pod.
        Assert.Null(game.Get<ErrandPlaces>().Find(mission));
        game.Build(StructureTypeEnum.HealingStructure);
        Assert.NotEqual(pod, game.Get<ErrandPlaces>().Find(mission)!.Value.Position);
        game.Fire(new ChangePlayerHealthSignal { HealthValue = -10 });
        Assert.Equal(pod, game.Get<ErrandPlaces>().Find(mission)!.Value.Position);
    }

    [Fact]
    public void A_player_who_cannot_pay_for_the_rest_of_their_healing_gathers_it_and_brings_it_home_first()
    {
        using var game = Begin(QuestsBefore(quest_healing));
        var places = game.Get<ErrandPlaces>();
        var texts = game.Get<ErrandTexts>();
        var quests = game.Get<QuestManager>();
        // GetMissionFromSO gives the settings of a mission, which hold its errand.
        // GetMissionByType, used below, gives the player's own state of it, which holds the
        // progress. The test needs both for the same ID.
        var errand = quests.GetMissionFromSO(Quest005Mission06)!.Errand;
        game.Build(StructureTypeEnum.HealingStructure);
        game.Fire(new ChangePlayerHealthSignal { HealthValue = -25 });
        quests.GetMissionByType(Quest005Mission06)!.CurrentTargetMissionValue = 14;
        Assert.Equal((ResourceTypeEnum.Electron, "12 electrons missing"), (places.FindLack(errand), texts.TellMissing(errand)));

        // Carried electrons count towards the price but can't be spent yet, so the way leads to
        // the singularity. Only when 12 are in stock, after the next payment, does the errand lead
        // to the pod.
        game.Carry(ResourceTypeEnum.Electron, 12);
        Assert.Equal((true, "You carry enough: fly home"), (places.Find(errand)!.Value.IsSingularity, texts.TellMissing(errand)));

        game.Pay(ResourceTypeEnum.Electron, 12);
        Assert.Equal(game.Get<StructureSitesSO>().Sites[StructureTypeEnum.HealingStructure].Position, places.Find(errand)!.Value.Position);
    }

    [Fact]
    public void A_player_who_carries_part_of_a_price_reads_what_else_they_lack()
    {
        using var game = Begin([]);
        // The 20 carried quarks cover the first part of the price, although none are in stock.
        // That leaves 20 - 20 = 0 quarks and 5 - 0 = 5 nucleons, and the text names only what is
        // still lacking.
        var price = new Dictionary<ResourceTypeEnum, double> { [ResourceTypeEnum.Quark] = 20, [ResourceTypeEnum.Nucleon] = 5 };
        game.Carry(ResourceTypeEnum.Quark, 20);
        Assert.Equal("5 nucleons missing", game.Get<PriceProgress>().TellMissing(price));
    }

    [Fact]
    public void A_player_who_lacks_oxygen_for_a_larger_universe_is_led_to_space()
    {
        using var game = Begin([]);
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.ExpandArea };
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Oxygen), SourceFor(game, mission));
        // Exactly the oxygen for the next level is paid, and that alone turns the answer from a
        // source in space to the building itself.
        game.Pay(ResourceTypeEnum.Oxygen, game.Get<PlayableAreaManager>().NextLevelRequirements[ResourceTypeEnum.Oxygen]);
        Assert.Equal(
            game.Get<StructureSitesSO>().Sites[StructureTypeEnum.PlayableAreaStructure].Position, game.Get<ErrandPlaces>().Find(mission)!.Value.Position);
    }

    [Fact]
    public void A_payment_leads_the_player_on_within_the_same_tick()
    {
        using var game = Begin([]);
        var (places, waits) = (game.Get<ErrandPlaces>(), game.Get<Waits>());
        var errand = new Errand(MissionTypeEnum.ExpandArea);
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        var oxygen = game.Get<PlayableAreaManager>().NextLevelRequirements[ResourceTypeEnum.Oxygen];
        var lacks = new List<ResourceTypeEnum>();
        // Nothing is awaited between the two reads, so both fall into one tick with the payment
        // between them. If the first answer were kept for the rest of the tick, the list would
        // hold oxygen twice and the test would fail.
        game.Do(() => waits.Start(async () =>
        {
            await waits.NextTick(game.Get<Lifetime>());
            lacks.Add(places.FindLack(errand));
            game.Get<SignalBus>().Fire(ResourceSignal.Add(ResourceTypeEnum.Oxygen, oxygen));
            lacks.Add(places.FindLack(errand));
        }));
        // The code above waits for a tick before it does anything, so the game has to be ticked
        // before the list is compared. An empty list would fail too, so the test can't pass
        // without both reads.
        game.Tick(2);
        Assert.Equal([ResourceTypeEnum.Oxygen, ResourceTypeEnum.None], lacks);
    }

    [Fact]
    public void A_player_who_lacks_tachyons_for_a_number_is_led_to_what_brings_some_or_reads_when_they_come()
    {
        using var game = Begin([.. Enum.GetValues<QuestTypeEnum>().Except([quest_primordial_civilization])]);
        // The loop below claims numbers until the next one costs at least 10 tachyons. A price
        // without tachyons counts as 0, so the loop goes on past it.
        game.Build(StructureTypeEnum.EntropyStructure);
        while (game.Get<EntropyManager>().NextCost.GetValueOrDefault(ResourceTypeEnum.Tachyon) < 10) game.Fire(new ClaimVantorNumberDebugSignal());
        var places = game.Get<ErrandPlaces>();
        var errand = new Errand(MissionTypeEnum.UnlockVantor);
        Assert.Equal(LayerTypeEnum.QGP, places.Find(errand)!.Value.Layer); // No civilization pays tachyons yet.

        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        game.PayEach(500, ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Sulfur);
        // The town wants hydrogen sulfide and the player has the mixer, the recipe and the raw
        // materials. The errand for tachyons therefore leads to the product that can be traded for
        // them, with the whole order of 60 still missing.
        Assert.Equal((LayerTypeEnum.Atom, ResourceTypeEnum.H2S, 60), Way());
        var quests = game.Get<QuestManager>();
        quests.Follow(quests.GetMissionByType(Quest015Mission04)!);
        // Following another mission must not change the amount: the order is still counted once,
        // as 60.
        Assert.Equal((ResourceTypeEnum.H2S, 60), game.Get<WantedProduct>().Find());

        // With the product in stock, the way turns from making it to delivering it. The lack named
        // is now the 10 tachyons themselves.
        game.Pay(ResourceTypeEnum.H2S, 60);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Tachyon, 10), Way());
        // Granting the first wish of the town uses up the quick way to tachyons. The place then
        // says that the player must wait, and the text tells how long.
        game.Do(() => game.Get<TownWishes>().Grant("planet", 0));
        Assert.True(places.Find(errand)!.Value.MustWait);
        Assert.Equal("Tachyons in about 1d 20h", game.Get<ErrandTexts>().TellWait(errand));
        Assert.Equal(Quest015Mission02, game.Get<MissionGuide>().FindPaying(errand)?.MissionIDTypeEnum); // Meanwhile, the player can found another town.
        game.Fire(new ExperienceSignal { Experience = 900_000 });
        // The planet goes straight into the saved data, already in production and without a town.
        // Together with the price paid below, it lets the player found a second one.
        game.Get<PlanetManager>().GetDataFromSave().Add(new PlanetData
        {
            UID = "new", StructureType = StructureTypeEnum.PlanetGas2, CurrentPlanetState = PlanetStateEnum.Production,
        });
        game.Pay(UnmetPeoples.PriceOf(game.Get<CivilizationsSO>().Civilizations[CivilizationTypeEnum.MethanogenicArchaea]));
        // Assert.Single returns the only goal and fails on none or several, so this also checks
        // that no second goal is shown beside the journey.
        Assert.Equal("Travel to Space", Assert.Single(game.Get<MissionGoals>().Find(errand)).Text);

        (LayerTypeEnum, ResourceTypeEnum, double) Way() => places.Find(errand) is { } place ? (place.Layer, place.Lack, place.Missing) : default;
    }

    [Fact]
    public void A_player_who_lacks_something_for_an_epoch_is_led_to_that_and_otherwise_nowhere()
    {
        using var game = Begin([]);
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.GameProgress };
        Assert.Equal(
            (LayerTypeEnum.QGP, ResourceTypeEnum.Quark),
            (game.Get<ErrandPlaces>().Find(mission)!.Value.Layer, game.Get<ErrandPlaces>().Find(mission)!.Value.Lack));
        // PlayerStorage is what the player carries, unlike the stock that Pay fills. The quarks
        // are therefore at hand but not unloaded, and the way leads to the centre.
        game.Get<PlayerStorageManager>().PlayerStorage[ResourceTypeEnum.Quark] = 1_000_000;
        Assert.Equal(Vector3.Zero, game.Get<ErrandPlaces>().Find(mission)!.Value.Position); // The player only has to unload.
        game.Pay(ResourceTypeEnum.Quark, 1_000_000);
        // "Nowhere" is not null here. The errand still has a place, but its layer is None, so
        // callers have to look at the layer as well.
        Assert.Equal(LayerTypeEnum.None, game.Get<ErrandPlaces>().Find(mission)!.Value.Layer);
    }

    [Fact]
    public void A_player_without_the_recipe_is_led_to_the_research_station_before_the_mixer()
    {
        using var game = Begin([]);
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.NaCl));
        var places = game.Get<ErrandPlaces>();
        var texts = game.Get<ErrandTexts>();
        var sites = game.Get<StructureSitesSO>().Sites;
        var first = new MissionSO { MissionTypeEnum = MissionTypeEnum.ResourceType, TargetMissionResourceType = ResourceTypeEnum.H2S };
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.ResourceType, TargetMissionResourceType = ResourceTypeEnum.CaCO3 };
        Assert.Equal(sites[StructureTypeEnum.MixerStructure].Position, places.Find(first)!.Value.Position); // The guide has a capsule for the player there.
        // The recipe is unknown and no research station stands yet, so nothing can be done for
        // this mission and there is no place. The station built next changes that.
        Assert.Null(places.Find(mission));
        game.Build(StructureTypeEnum.ResearchStationStructure);
        var (station, chalk) =
            (game.Get<Machines>()[StructureTypeEnum.ResearchStationStructure], game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.CaCO3)!);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Calcium), SourceFor(game, mission));
        // This is the cost of researching the recipe. The cost of making one piece is a different
        // one, paid further below with chalk.CostOf(1).
        game.Pay(station.CostOf(chalk, 1));
        Assert.Equal(sites[StructureTypeEnum.ResearchStationStructure].Position, places.Find(mission)!.Value.Position);

        // While the station works, the player reads how long that takes.
        Assert.Equal("", texts.TellWait(mission.Errand));
        game.Do(() => station.TryStart(chalk));
        game.Tick();
        Assert.StartsWith("Research station is done in ", texts.TellWait(mission.Errand), StringComparison.Ordinal);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.CaCO3));
        // With the recipe known, the errand starts over for the product itself: first to calcium
        // in space, then, once one piece can be paid for, to the mixer.
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Calcium), SourceFor(game, mission));
        game.Pay(chalk.CostOf(1));
        Assert.Equal(sites[StructureTypeEnum.MixerStructure].Position, places.Find(mission)!.Value.Position);
    }

    [Fact]
    public void A_player_is_led_to_a_site_only_with_its_whole_price()
    {
        using var game = Begin([]);
        var places = game.Get<ErrandPlaces>();
        var sites = game.Get<StructureSitesSO>().Sites;
        var structures = game.Get<StructureManager>();
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.BuildCorrect, TargetMissionStructureType = StructureTypeEnum.MixerStructure };
        // As long as the site isn't open, the mission has no place, not even a source for the
        // price.
        Assert.Null(places.Find(mission));
        game.Do(() => structures.OpenSite(StructureTypeEnum.MixerStructure));
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Oxygen), SourceFor(game, mission));
        game.Pay(ResourceTypeEnum.Silicon, 10_000);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Oxygen), SourceFor(game, mission)); // The site would take all the silicon.
        game.Pay(structures.GetStructureResources(StructureTypeEnum.MixerStructure));
        Assert.Equal(sites[StructureTypeEnum.MixerStructure].Position, places.Find(mission)!.Value.Position);

        // Resources of fields are gathered in a field.
        game.Do(() => structures.OpenSite(StructureTypeEnum.EquationStructure));
        // The same mission object gets a new target, so the next call must read the target afresh.
        mission.TargetMissionStructureType = StructureTypeEnum.EquationStructure;
        Assert.Equal((LayerTypeEnum.QGP, ResourceTypeEnum.Quark), SourceFor(game, mission));

        // The player must first unload what they carry.
        game.Pay(ResourceTypeEnum.Quark, 490);
        game.Carry(ResourceTypeEnum.Quark, 10);
        Assert.Equal(MissionPlace.Singularity(LayerTypeEnum.QGP), places.Find(mission));
    }

    [Fact]
    public void If_a_site_needs_several_things_the_player_reads_what_they_lack_most()
    {
        using var game = Begin([]);
        var priceProgress = game.Get<PriceProgress>();
        var floor = StructureTypeEnum.MemoryGameStructure;
        game.Do(() => game.Get<StructureManager>().OpenSite(floor));
        game.Pay(ResourceTypeEnum.Quark, 1000);
        // The site already holds 61 electrons, while the 100 paid next go into the stock. Of a
        // price of 200, 200 - 61 - 100 = 39 are lacking, and "61 paid" counts only what the site
        // has received. The 1000 quarks keep quarks from being the larger lack.
        game.Get<StructureManager>().GetDataFromSave(floor)!.Resources[ResourceTypeEnum.Electron] = 61;
        game.Pay(ResourceTypeEnum.Electron, 100);
        var progress = new MissionProgress(61, 200, 100, ResourceTypeEnum.Electron);
        Assert.Equal((progress, "61 paid, 39 electrons to go"), (priceProgress.Count(floor), priceProgress.TellMissing(floor)));
        game.Pay(ResourceTypeEnum.Electron, 39);
        Assert.True(priceProgress.Count(floor)!.Value.HasAll);
    }

    /// <summary>
    /// Both rows have 200 nitrogen and differ only in carbon. With 400 carbon the nitrogen takes
    /// longest, with 100 the carbon does. The last value is the stock of the awaited resource,
    /// which the progress must show instead of that of the other.
    /// </summary>
    [Theory]
    [InlineData(400, 200, "Nitrogen in about 1h ", 200)]
    [InlineData(100, 200, "Carbon in about 3h ", 100)]
    public void A_player_who_waits_for_a_building_sees_the_amount_of_what_takes_longest(int carbon, int nitrogen, string wait, int awaited)
    {
        using var game = Begin([]);
        AddRegion(game);
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.HadronColliderStructure));
        game.Pay(ResourceTypeEnum.Carbon, carbon);
        game.Pay(ResourceTypeEnum.Nitrogen, nitrogen);
        var quests = game.Get<QuestManager>();
        var mission = quests.GetMissionFromSO(Quest011Mission02)!;
        var texts = game.Get<ErrandTexts>();
        // The expected texts end in a space after the hours, so the minutes that follow are left
        // open.
        Assert.StartsWith(wait, texts.TellWait(mission.Errand), StringComparison.Ordinal);
        Assert.Equal(awaited, texts.CountProgress(quests.GetMissionByType(Quest011Mission02)!).Reach);
    }

    /// <summary>
    /// At a price of 400 each, the first row lacks 10 nitrogen and 300 carbon: about 7 minutes at
    /// 90 an hour against 2.5 hours at 120. The second row lacks 10 carbon and 300 nitrogen, about
    /// 5 minutes against 3 hours 20 minutes. Nitrogen comes first in these rows, unlike in the test
    /// above.
    /// </summary>
    [Theory]
    [InlineData(390, 100, ResourceTypeEnum.Carbon)]
    [InlineData(100, 390, ResourceTypeEnum.Nitrogen)]
    public void A_player_who_saves_for_a_purchase_reads_what_takes_longest(int nitrogen, int carbon, ResourceTypeEnum awaited)
    {
        using var game = Begin([]);
        AddRegion(game);
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        game.Pay(ResourceTypeEnum.Nitrogen, nitrogen);
        game.Pay(ResourceTypeEnum.Carbon, carbon);
        var price = new Dictionary<ResourceTypeEnum, int> { [ResourceTypeEnum.Nitrogen] = 400, [ResourceTypeEnum.Carbon] = 400 };
        Assert.Equal(awaited, game.Get<SiteSupplies>().FindPurchase(StructureTypeEnum.PlayableAreaStructure, price)?.Lack);
    }

    [Fact]
    public void What_an_epoch_lacks_and_no_field_yields_comes_from_the_factory_if_that_is_faster_than_waiting()
    {
        using var game = Begin(QuestsBefore(quest_the_first_planet));
        var progress = game.Get<GameProgressManager>();
        progress.CheckQuestCompletions();
        game.PayEach(100_000, ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Electron, ResourceTypeEnum.Helium);
        AddRegion(game);
        // Stops at the epoch of star formation, or after 1000 rounds at the latest, so a stuck
        // epoch shows up as a failed assert below and not as an endless loop.
        for (var i = 0; i < 1000 && progress.CurrentGameProgressLayer < GameProgressLayerTypeEnum.StarFormation; i++) game.Do(() => progress.Fill());
        game.Pay(ResourceTypeEnum.Oxygen, 500);
        game.Pay(ResourceTypeEnum.Carbon, 120);
        var quests = game.Get<QuestManager>();
        var mission = quests.GetMissionFromSO(Quest012Mission01)!;
        var texts = game.Get<ErrandTexts>();
        // Carbon lacks 500 - 120 = 380, which at 120 an hour takes about 3 hours 10 minutes.
        // Oxygen is paid in advance, so that carbon is the resource that counts.
        Assert.Equal(new MissionProgress(0, 500, 120, ResourceTypeEnum.Carbon), texts.CountProgress(quests.GetMissionByType(Quest012Mission01)!));
        Assert.StartsWith("Carbon in about 3h ", texts.TellWait(mission.Errand), StringComparison.Ordinal);
        // The scene has to be loaded before the work is begun, because the test presses a button
        // in the factory window afterwards.
        game.Load(SceneTypeEnum.UI);
        var atHand = game.Get<WorkAtHand>();
        var (note, begin) = atHand.Find(mission.Errand)!.Value;
        Assert.Equal("Make carbon in about 7m", note);
        // Runs the action that came with the note. The ticks after it give the window time to
        // appear before its button is looked up.
        game.Do(begin);
        game.Tick(20);
        game.Press(game.FindWindow(WindowTypeEnum.FactoryWindow).Object.Find<Button>("StartButton"));
        // Once the factory runs, there is nothing more to do at hand, so the note is gone. The
        // waiting text now goes by the factory, 7 minutes, and no longer by the region, 3 hours.
        Assert.Equal((null, "Carbon in about 7m"), (atHand.Find(mission.Errand)?.Note, texts.TellWait(mission.Errand)));
        game.Play(7 * 60);
        Assert.Equal("You have enough: pour it in", atHand.Find(mission.Errand)?.Note);
    }

    /// <summary>
    /// The stock is the same in both rows, and the site lacks both resources: 400 - 50 = 350 quarks
    /// and 200 - 100 = 100 electrons. Only the layer shown decides which of them is named, even
    /// where the other lack is larger.
    /// </summary>
    [Theory]
    [InlineData(LayerTypeEnum.QGP, ResourceTypeEnum.Quark, "350 quarks missing")]
    [InlineData(LayerTypeEnum.Atom, ResourceTypeEnum.Electron, "100 electrons missing")]
    public void The_player_first_gathers_what_a_site_lacks_in_the_current_layer_and_reads_the_amount(LayerTypeEnum layer, ResourceTypeEnum lack, string missing)
    {
        using var game = Begin([]);
        game.OpenWorld();
        game.Show(layer);
        var errand = new Errand(MissionTypeEnum.BuildCorrect) { Structure = StructureTypeEnum.MemoryGameStructure };
        game.Do(() => game.Get<StructureManager>().OpenSite(errand.Structure));
        game.Pay(ResourceTypeEnum.Quark, 50);
        game.Pay(ResourceTypeEnum.Electron, 100);
        Assert.Equal((lack, missing), (game.Get<ErrandPlaces>().FindLack(errand), game.Get<ErrandTexts>().TellMissing(errand)));
    }

    [Theory]
    [InlineData(MissionTypeEnum.UpgradeGravityField)]
    [InlineData(MissionTypeEnum.UpgradeMagneticField)]
    public void A_player_who_cannot_pay_for_an_upgrade_yet_flies_into_a_field_with_quarks_and_not_beside_it(MissionTypeEnum upgrade)
    {
        using var game = Begin([], Quest001Mission01);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var errand = new Errand(upgrade);
        // No spot to rest means that the player flies into the field itself to gather. With enough
        // quarks for the upgrade, a spot to stop at is given instead.
        Assert.Null(game.Get<ErrandPlaces>().Find(errand)!.Value.Rest);
        game.Pay(ResourceTypeEnum.Quark, 1000);
        Assert.NotNull(game.Get<ErrandPlaces>().Find(errand)!.Value.Rest);
    }

    [Fact]
    public void A_player_who_tends_a_field_beside_a_building_stops_on_its_other_side()
    {
        using var game = Begin([], Quest003Mission01);
        game.Build(StructureTypeEnum.MemoryGameStructure);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        var fields = game.Get<NearestFields>();
        var floor = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.MemoryGameStructure].Position;
        // Find starts from the building and not from the player, so it picks the gravity field
        // nearest to the building, where the two are most likely to get in each other's way.
        var field = fields.At(fields.Find(LayerTypeEnum.Atom, static field => field.FieldType == HotSpotFieldTypeEnum.Gravity, floor)!.Value)!;
        // The spot to rest must be farther from the building than the field is. If the field were
        // 10 away from it, a spot at 8 would fail and one at 12 would pass.
        Assert.True(Vector3.Distance(fields.FindRest(field, LayerTypeEnum.Atom), floor) > Vector3.Distance(field.Place, floor));
    }

    [Fact]
    public void Where_no_graviton_waits_for_a_string_the_player_builds_one_first()
    {
        using var game = Begin([], Quest003Mission01, Quest006Mission03);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        // The range takes the eight values at index 1 to 8 and leaves out the first one. With
        // 10,000 of each, a lack of resources can't be what decides the place.
        foreach (var paid in Enum.GetValues<ResourceTypeEnum>()[1..9]) game.Pay(paid, 10_000);
        var bare = game.Get<FieldPurchases>().FindFree(StructureTypeEnum.ConveyorBelt)!.Value;
        Assert.Equal((LayerTypeEnum.QGP, "Build a graviton"), (bare.Layer, bare.FirstStep));

        // The graviton goes to the very field that was just found. The second answer must keep the
        // position and differ only in the first step, which is no longer needed.
        game.PutGraviton(game.Get<NearestFields>().At(bare)!);
        var ready = game.Get<FieldPurchases>().FindFree(StructureTypeEnum.ConveyorBelt)!.Value;
        Assert.Equal((bare.Position, null), (ready.Position, ready.FirstStep));
    }

    [Fact]
    public void A_player_at_a_field_stays_there_for_a_string_though_it_needs_a_graviton_first()
    {
        using var world = new FieldsInWorld(NewGame([], Quest003Mission01, Quest006Mission03));
        var game = world.Game;
        var automation = world.Game.Get<FieldAutomation>();
        foreach (var paid in Enum.GetValues<ResourceTypeEnum>()[1..9]) game.Pay(paid, 10_000);
        // One field gets a graviton, so a string could be placed there at once. The test then
        // takes the player to another field without one, to see that being there counts for more.
        game.Do(() => automation.Place(StructureTypeEnum.Graviton, world.Field(HotSpotFieldTypeEnum.Magnetic)));
        game.Show(LayerTypeEnum.Atom);
        Assert.Equal(LayerTypeEnum.QGP, Find().Layer);

        var field = world.Field(HotSpotFieldTypeEnum.Magnetic, number: 1);
        world.FlyTo(field);
        game.Play(1);
        Assert.Equal((field.Place, "Build a graviton"), (Find().Position, Find().FirstStep));
        // A negative payment takes the electrons out of the stock again. The field must then name
        // electrons as lacking and no longer propose a graviton, until the same amount is paid
        // back below.
        game.Pay(ResourceTypeEnum.Electron, -10_000);
        Assert.Equal((ResourceTypeEnum.Electron, null), (Find().Lack, Find().FirstStep)); // The player may be here for electrons, which a graviton would take.
        game.Pay(ResourceTypeEnum.Electron, 10_000);
        game.Do(() => automation.Place(StructureTypeEnum.Graviton, field));
        Assert.Equal((field.Place, null), (Find().Position, Find().FirstStep));

        // Asks anew on each call, so two calls in one assert describe the same moment only because
        // nothing happens between them.
        MissionPlace Find() => game.Get<FieldPurchases>().FindFree(StructureTypeEnum.ConveyorBelt, HotSpotFieldTypeEnum.Magnetic)!.Value;
    }

    [Fact]
    public void A_player_at_another_gluon_field_buys_the_stock_for_the_graviton_that_needs_it()
    {
        using var world = new FieldsInWorld(NewGame([], Quest003Mission01));
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic, number: 1);
        world.Game.Pay(ResourceTypeEnum.Quark, 10_000);
        // The graviton stands at field number 1, while the player flies to a different field. The
        // stock must be meant for the field with the graviton, although the player is at the
        // other.
        world.Game.PutGraviton(field);
        world.FlyTo(world.Field(HotSpotFieldTypeEnum.Magnetic));
        world.Game.Play(1);
        Assert.Equal(field.Place, world.Game.Get<FieldPurchases>().FindToStock()!.Value.Position);
    }

    [Fact]
    public void A_player_who_can_pay_for_a_graviton_is_led_to_the_nearest_field()
    {
        using var player = new PlayerInWorld(NewGame([], Quest003Mission01));
        var game = player.Game;
        var fields = player.Game.Get<GenericFieldsManager>();
        game.PayEach(10_000, ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon);
        var far = fields.GetHotSpots(LayerTypeEnum.QGP).Where(field => fields.IsPlayable(field.TilePosition)).MaxBy(static field => field.Place.Length())!;
        // The target is the playable field farthest from the centre, and the player stops at nine
        // tenths of the way. With a field at 100 they would be at 90, so an answer measured from
        // the centre would name another field.
        player.FlyTo(far.Place * 0.9f);
        Assert.Equal(far.Place, game.Get<FieldPurchases>().FindFree(StructureTypeEnum.Graviton)!.Value.Position);
    }

    [Fact]
    public void The_player_is_not_led_to_gluon_fields_that_still_sleep()
    {
        using var game = new PlayedGame(From(new NewGameSO { ClaimedQuests = [quest_halvik_vantor_six_number] }));
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        // The quarks make sure that the missions are not refused for lack of resources. After
        // that, a single claimed number is the only change between the two checks.
        game.Pay(ResourceTypeEnum.Quark, 1000);
        var (quests, guide) = (game.Get<QuestManager>(), game.Get<MissionGuide>());
        var missions = ((MissionIDTypeEnum[])[Quest002Mission02, Quest002Mission03, Quest002Mission05]).Select(id => quests.GetMissionFromSO(id)!).ToList();
        Assert.All(missions, mission => Assert.False(guide.CanLeadTo(mission)));
        game.Fire(new ClaimVantorNumberDebugSignal());
        Assert.All(missions, mission => Assert.True(guide.CanLeadTo(mission)));
    }

    /// <summary>
    /// A missing place and one where the player must wait both become the default pair. A test that
    /// expects a real source therefore fails if the errand only tells the player to wait.
    /// </summary>
    private static (LayerTypeEnum, ResourceTypeEnum) SourceFor(PlayedGame game, MissionSO mission) =>
        game.Get<ErrandPlaces>().Find(mission) is { MustWait: false } place ? (place.Layer, place.Lack) : default;

    /// <summary>Adds a region that makes 120 carbon and 90 nitrogen an hour.</summary>
    private static void AddRegion(PlayedGame game)
    {
        game.Get<StarburstRegionMediator>().GetDataFromSave().Add(new StarburstRegionData
        {
            UID = "region", StarburstRegionState = StarburstRegionStateEnum.Small, StructureType = StructureTypeEnum.StarburstRegionPopulationIII,
        });
        game.Pay(ResourceTypeEnum.Hydrogen, 100_000);
    }
}
