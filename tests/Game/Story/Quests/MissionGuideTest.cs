/*
 * Checks where the game sends a player who wants to get on. MissionGuide picks the next mission
 * and the place for it, while MissionGoals gives the named goals of the signpost. The tests begin
 * with chosen quests claimed and missions completed, change the state and ask again. Two stocks
 * must be kept apart: game.Pay fills the wallet, whereas UpdatePlayerStorage adds to the load that
 * the player still has to bring home. Tests that read MissionGoals first open the world and show a
 * layer, or play through PlayerInWorld. Vector3.Zero is the place of the singularity, but also
 * that of a goal which leads to another layer.
 */
using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;

namespace Quenvell.Tests;

public sealed class MissionGuideTest
{
    /// <summary>
    /// With missions 01 to 03 done, the order of the rest shows the rule: 05 can be worked on at
    /// once, 04 is the level and serves only as a fallback, and 06 overtakes it as soon as the site
    /// is open.
    /// </summary>
    [Fact]
    public void The_player_is_led_to_the_first_mission_for_which_he_can_do_something()
    {
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03);
        Assert.Equal(Quest002Mission05, game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum); // Not to the next level, which comes by itself.

        // What is bought in a building waits until that stands.
        game.Get<QuestManager>().GetMissionByType(Quest002Mission05)!.IsCompleted = true;
        Assert.Equal(Quest002Mission04, game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum);
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.EquationStructure));
        Assert.Equal(Quest002Mission06, game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum);
    }

    /// <summary>
    /// The same mission, 02, is asked for three times: it leads while there is something to gather
    /// for it, gives way to 03 when it can only wait, and returns when 03 and 04 are completed too.
    /// Following it does not override the second case.
    /// </summary>
    [Fact]
    public void A_mission_that_can_only_wait_lets_others_go_first_though_the_player_has_chosen_it()
    {
        using var game = Begin([.. Enum.GetValues<QuestTypeEnum>().Except([quest_primordial_civilization])], Quest015Mission01);
        var (quests, guide) = (game.Get<QuestManager>(), game.Get<MissionGuide>());
        game.Build(StructureTypeEnum.EquationStructure);
        game.Build(StructureTypeEnum.ResearchStationStructure);
        // Nothing has been paid yet, so the mission still offers work and is not passed over.
        Assert.Equal(Quest015Mission02, guide.FindNext()!.MissionIDTypeEnum);

        // All that peoples breathe is there, so that only star cores are missing.
        var price = game.Get<CivilizationsSO>().Civilizations.Values.SelectMany(static kind => kind.CivilizationElementDataArray[0].ResourcesUpgrade.Keys)
            .Distinct().ToList();
        foreach (var resource in price.Where(static resource => resource != ResourceTypeEnum.StarCore)) game.Pay(resource, 100);
        quests.Follow(quests.GetMissionByType(Quest015Mission02)!);
        Assert.Equal(Quest015Mission03, guide.FindNext()!.MissionIDTypeEnum);

        // When nothing else is left he is shown a machine without work.
        foreach (var other in (MissionIDTypeEnum[])[Quest015Mission03, Quest015Mission04]) quests.GetMissionByType(other)!.IsCompleted = true;
        Assert.Equal(Quest015Mission02, guide.FindNext()!.MissionIDTypeEnum);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        // Checked before the mixer stands, so that the same question afterwards shows what the
        // machine, its recipe and the two ingredients change.
        Assert.DoesNotContain(game.Get<MissionGoals>().Find(), static goal => goal.Name.Contains("idle", StringComparison.Ordinal));
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        game.Pay(ResourceTypeEnum.Hydrogen, 1000);
        game.Pay(ResourceTypeEnum.Sulfur, 1000);
        Assert.Equal("DirizoZud is idle", Assert.Single(game.Get<MissionGoals>().Find()).Name);
    }

    /// <summary>
    /// The mixer, the recipe and the ingredients come first, so that H2S is something the player
    /// can make by the time the orders arrive.
    /// </summary>
    [Fact]
    public void What_several_peoples_have_ordered_is_made_at_once()
    {
        using var game = Begin([.. Enum.GetValues<QuestTypeEnum>().Except([quest_research_station])]);
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        foreach (var part in (ResourceTypeEnum[])[ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Sulfur]) game.Pay(part, 500);
        foreach (var planet in (string[])["one", "other"])
            game.Fire(new CreateCivilizationSignal { UID = planet, CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        game.Pay(ResourceTypeEnum.H2S, 10);
        // Each of the two peoples orders 60, and the 10 already in the wallet are taken off the
        // sum, which leaves 110 to make.
        Assert.Equal((ResourceTypeEnum.H2S, 2 * 60 - 10), game.Get<WantedProduct>().Find());
    }

    /// <summary>
    /// A full storage has two outcomes. A gluon field still takes quarks, so that goal may stay
    /// away from home; once the player follows mission 05, the only way left is to the singularity
    /// at Vector3.Zero.
    /// </summary>
    [Fact]
    public void Without_room_for_more_the_signpost_leads_home()
    {
        using var game = Begin([quest_halvik_vantor_six_number]);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        Assert.NotEqual(Vector3.Zero, Assert.Single(game.Get<MissionGoals>().Find()).Place);
        var storage = game.Get<PlayerStorageManager>();
        // Adding exactly FreeSpace fills the storage to the brim whatever its capacity is, so the
        // test does not depend on that number.
        game.Do(() => storage.UpdatePlayerStorage(new() { [ResourceTypeEnum.Quark] = storage.FreeSpace }));
        Assert.Equal("Feed a gluon field", Assert.Single(game.Get<MissionGoals>().Find()).Name); // Which takes the load.
        var quests = game.Get<QuestManager>();
        quests.Follow(quests.GetMissionByType(Quest002Mission05)!);
        Assert.Equal(Vector3.Zero, Assert.Single(game.Get<MissionGoals>().Find()).Place);
    }

    /// <summary>
    /// The storage stays full throughout; only the wallet changes. The goal moves from home to the
    /// site because the price is now paid from the wallet, for which the load does not matter.
    /// </summary>
    [Fact]
    public void Who_can_pay_a_site_is_led_there_with_any_load()
    {
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03, Quest002Mission05);
        var structures = game.Get<StructureManager>();
        game.Do(() => structures.OpenSite(StructureTypeEnum.EquationStructure));
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var storage = game.Get<PlayerStorageManager>();
        game.Do(() => storage.UpdatePlayerStorage(new() { [ResourceTypeEnum.Quark] = storage.FreeSpace }));
        Assert.Equal(Vector3.Zero, Assert.Single(game.Get<MissionGoals>().Find()).Place);
        foreach (var (resource, amount) in structures.GetStructureResources(StructureTypeEnum.EquationStructure)) game.Pay(resource, amount);
        Assert.NotEqual(Vector3.Zero, Assert.Single(game.Get<MissionGoals>().Find()).Place);
    }

    /// <summary>
    /// Missions 01, 02, 03, 05 and 06 are completed, so the level, mission 04, is what remains. It
    /// has no place of its own, and the goal names a way to earn experience instead.
    /// </summary>
    [Fact]
    public void Who_has_only_a_level_to_reach_is_led_to_what_brings_experience()
    {
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03, Quest002Mission05, Quest002Mission06);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var goal = Assert.Single(game.Get<MissionGoals>().Find());
        Assert.Equal("Experience: fill your storage", goal.Name);
        Assert.NotEqual(Vector3.Zero, goal.Place);

        var (guide, quests) = (game.Get<MissionGuide>(), game.Get<QuestManager>());
        var next = guide.FindNext()!;
        // The amounts add up to 661, sent in one signal. The progress reports that whole sum
        // against 840, so experience is counted as a total and does not start again from zero.
        game.Fire(new ExperienceSignal { Experience = 60 + 70 + 75 + 85 + 150 + 221 });
        Assert.Equal(new MissionProgress(661, 840), guide.TellProgress(next, quests.GetMissionFromSO(next.MissionIDTypeEnum)!));
        var storage = game.Get<PlayerStorageManager>();
        // Filling the storage is what the goal asked for, so the next step has to be unloading.
        game.Do(() => storage.UpdatePlayerStorage(new() { [ResourceTypeEnum.Quark] = storage.FreeSpace }));
        Assert.Equal("Unload at the singularity", Assert.Single(game.Get<MissionGoals>().Find()).Name);
    }

    /// <summary>
    /// One mission is seen from three layers. From QGP and Space the goal is the way to Atom, and
    /// in Atom it is a real place; the way from QGP has the sign "up", while from Space it carries
    /// a Leave action.
    /// </summary>
    [Fact]
    public void The_signpost_shows_the_place_in_its_layer_and_else_the_way_there()
    {
        using var game = Begin([quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale]);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var up = Assert.Single(game.Get<MissionGoals>().Find());
        Assert.Equal(("Travel to Atom", "up", Vector3.Zero), (up.Name, up.Sign, up.Place));
        game.Show(LayerTypeEnum.Atom);
        var goal = Assert.Single(game.Get<MissionGoals>().Find());
        Assert.Equal("Catch electrons", goal.Name);
        Assert.NotEqual(Vector3.Zero, goal.Place);

        // His health goes before everything, as soon as it can be bought.
        game.Fire(new ChangePlayerHealthSignal { HealthValue = -70 });
        // The pod alone does not change the goal, since nothing can be bought there yet. Two
        // electrons in the wallet are enough to put health first.
        game.Build(StructureTypeEnum.HealingStructure);
        Assert.Equal("Catch electrons", Goal());
        game.Pay(ResourceTypeEnum.Electron, 2);
        Assert.Equal("Health is low: med pod", Goal());

        // Who has rushed ahead finds back, though there is no black hole yet through which he could go.
        game.Show(LayerTypeEnum.Space);
        var way = Assert.Single(game.Get<MissionGoals>().Find());
        Assert.Equal(("Travel to Atom", true), (way.Name, way.Leave is not null));

        // Assert.Single makes each reading also check that the signpost shows exactly one goal.
        string Goal() => Assert.Single(game.Get<MissionGoals>().Find()).Name;
    }

    /// <summary>
    /// The goal has to be steady: it may not jump to another field in mid-flight, but should follow
    /// the player once he has come to rest nearer to another one.
    /// </summary>
    [Fact]
    public void The_signpost_keeps_to_a_field_while_the_player_flies_and_leads_who_rests_to_the_nearest()
    {
        using var player = new PlayerInWorld(NewGame([]));
        var game = player.Game;
        var fields = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .FindAll(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity);
        Vector3 Goal() => Assert.Single(game.Get<MissionGoals>().Find()).Place;
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime()); // With a full one he would have to go home.

        var first = Goal();
        // The nearest neighbour of the first field is taken, which leaves no other gravity field
        // closer to the first than the one the player moves towards.
        var next = fields.Where(field => field.Place != first).MinBy(field => Vector3.Distance(field.Place, first))!;
        // Halfway, both fields are equally far, so the first one is kept.
        player.FlyTo(Vector3.Lerp(first, next.Place, 0.5f));
        Assert.Equal(first, Goal());
        // A flight to the other field has begun, and after 0.15 seconds it is still under way, so
        // the goal must not have changed.
        game.Do(() => game.Get<CameraModel>().InvokeFly(next.Place));
        game.Play(0.15);
        Assert.Equal(first, Goal());
        // At 0.65 of the way the first field is 65 percent of the gap away and the next one 35
        // percent, so the nearer one wins.
        player.FlyTo(Vector3.Lerp(first, next.Place, 0.65f));
        Assert.Equal(next.Place, Goal());
        // A field that is no longer a gravity field must drop out at once, even with the player
        // close to it.
        next.FieldType = HotSpotFieldTypeEnum.Magnetic;
        Assert.NotEqual(next.Place, Goal());
    }

    /// <summary>
    /// FlightWithRoom blocks the gathering of resources from its start, and there are two ways to
    /// lift the block: arriving, or taking over the controls. The loop tries one after the other in
    /// the same world.
    /// </summary>
    [Fact]
    public void Who_is_flown_to_something_to_bring_home_gathers_nothing_else_until_he_is_there_or_steers()
    {
        using var player = new PlayerInWorld(NewGame([]));
        var (game, storage) = (player.Game, player.Game.Get<PlayerStorageManager>());
        foreach (var takesOver in (bool[])[false, true])
        {
            // The first pass flies out to 150 and has ten seconds to arrive. The second heads back
            // to 0 from there, so there is a real distance to fly when the joystick interrupts it.
            game.Do(() => game.Get<FlightWithRoom>().Begin(new Vector3(takesOver ? 0 : 150, 0, 0)));
            Assert.True(storage.BlockResourceGameInteractions);
            if (takesOver) game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(Vector2.UnitX));
            else game.Play(10);
            Assert.False(storage.BlockResourceGameInteractions);
        }
    }

    /// <summary>
    /// The player stands at the field when it is fed, and the goal stays there while it works.
    /// Moving 40 units off ends the wait, and the goal goes elsewhere.
    /// </summary>
    [Fact]
    public void Who_waits_for_a_gluon_field_to_finish_is_not_sent_to_another()
    {
        using var player = new PlayerInWorld(NewGame([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03));
        var game = player.Game;
        var field = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).Find(static field =>
            field.FieldType == HotSpotFieldTypeEnum.Magnetic)!;
        // The hold on the storage keeps a full load from turning the goal towards home, which
        // would hide what is tested here.
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime());
        game.Pay(ResourceTypeEnum.Quark, 100);
        player.FlyTo(field.Place);
        game.Do(() => game.Get<MagneticFieldsManager>().FeedFromWallet(field.OwnerUID));
        Assert.Equal(field.Place, Assert.Single(game.Get<MissionGoals>().Find()).Place);
        player.FlyTo(field.Place + new Vector3(0, 0, 40));
        Assert.NotEqual(field.Place, Assert.Single(game.Get<MissionGoals>().Find()).Place);
    }

    /// <summary>
    /// Follows one star by the clock. Counted from its building, the guide points to mission 05
    /// after 61 seconds, is back at 04 after 206, and after 266, with a few seconds of play on top,
    /// the star has become a core.
    /// </summary>
    [Fact]
    public void While_his_first_star_burns_he_does_something_else_and_is_led_back_before_it_bursts_and_needs_nothing_for_its_black_hole()
    {
        // These two lessons stay open, as they would for a player with his first star. Begin
        // finishes all the past lessons, so this test has to bind its own start.
        TutorialTypeEnum[] unlearned = [TutorialTypeEnum.StarCoreTutorial, TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial];
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new NewGameSO
        {
            FinishedTutorials = [.. NewGameSO.PastLessons.FinishedTutorials.Except(unlearned)],
            ClaimedQuests =
            [
                quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale, quest_healing,
                quest_complete_the_automation,
            ],
            CompletedMissions = [Quest007Mission01, Quest007Mission02, Quest007Mission03],
        })));
        game.OpenWorld();
        game.Show(LayerTypeEnum.Space);
        game.Play(2.5);
        game.Build(StructureTypeEnum.EntropyStructure);
        var region = game.Get<StarburstRegionManager>().GetDataFromSave()[0];
        region.StarburstRegionState = StarburstRegionStateEnum.Small;
        // The signal places the star in the region directly, without a price or a building site.
        // The star is kept under the UID of its region, by which it is looked up below.
        game.Fire(new StructureBuildSignal
        {
            UID = region.UID,
            ParentUID = region.ParentUID,
            StructureGroupType = StructureGroupTypeEnum.Star,
            StructureType = StructureTypeEnum.StarPopulationIII,
            WorldPosition = region.WorldPosition,
        });
        game.LetPass(TimeSpan.FromSeconds(61));
        Assert.Equal(Quest007Mission05, Next());
        game.LetPass(TimeSpan.FromSeconds(145));
        Assert.Equal(Quest007Mission04, Next());

        game.LetPass(TimeSpan.FromSeconds(60));
        game.Play(5);
        var star = game.Get<StarMediator>().GetDataFromSave(region.UID)!;
        Assert.Equal(StarStateEnum.StarCore, star.CurrentStarState);
        // With no particles left to collect from the star, the guide must still stay with mission
        // 04, and SpaceSupplies must name no lacking resource for it.
        star.PersistentParticlesToCollect.Clear();
        Assert.Equal((Quest007Mission04, ResourceTypeEnum.None), (Next(), game.Get<SpaceSupplies>().FindWork(MissionTypeEnum.StructureOwning).Lack));

        MissionIDTypeEnum Next() => game.Get<MissionGuide>().FindNext()!.MissionIDTypeEnum;
    }

    /// <summary>
    /// Walks through a chain of needs. Electrons can be caught here, nucleons have to be made in
    /// another layer, and only then can a field among the atoms be fed. The name of the goal tells
    /// the link that is missing, with the resource in front when the step serves another one.
    /// </summary>
    [Fact]
    public void Who_has_nothing_for_the_gluon_fields_among_the_atoms_is_led_to_what_he_lacks()
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale], Quest005Mission01);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        string Goal() => Assert.Single(game.Get<MissionGoals>().Find()).Name;

        Assert.Equal("Get more Electrons", Goal());
        // Electrons and quarks are given together: the first settle the need just shown, the
        // second are there to feed a field in QGP, so that nucleons are all that is left to get.
        game.Pay(ResourceTypeEnum.Electron, 15);
        game.Pay(ResourceTypeEnum.Quark, 15);
        Assert.Equal("Nucleons: travel to Planck", Goal());
        game.Show(LayerTypeEnum.QGP);
        Assert.Equal("Nucleons: feed a gluon field", Goal());
        // The nucleons are put in the wallet instead of being made, so the way back to Atom must
        // follow from owning them and not from having fed a field.
        game.Pay(ResourceTypeEnum.Nucleon, 15);
        Assert.Equal("Travel to Atom", Goal());
        game.Show(LayerTypeEnum.Atom);
        Assert.Equal("Feed a gluon field", Goal());

        // While one of them works there is something to wait for.
        var field = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.Atom).Find(static field =>
            field.FieldType == HotSpotFieldTypeEnum.Magnetic)!;
        game.Do(() => game.Get<MagneticFieldsManager>().FeedFromWallet(field.OwnerUID));
        Assert.Equal("Make atoms", Goal());
    }

    /// <summary>
    /// Three cases for a healing mission: without a pod there is no place at all, with a pod and
    /// full health the place is somewhere else, and after a loss of only 10 it is the pod.
    /// </summary>
    [Fact]
    public void Who_is_well_is_led_to_atoms_before_the_med_pod()
    {
        using var game = Begin([]);
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.Healing };
        var pod = game.Get<StructureSitesSO>().Sites[StructureTypeEnum.HealingStructure].Position;
        Assert.Null(game.Get<MissionGuide>().FindPlace(mission));
        game.Build(StructureTypeEnum.HealingStructure);
        Assert.NotEqual(pod, game.Get<MissionGuide>().FindPlace(mission)!.Value.Position);
        game.Fire(new ChangePlayerHealthSignal { HealthValue = -10 });
        Assert.Equal(pod, game.Get<MissionGuide>().FindPlace(mission)!.Value.Position);
    }

    /// <summary>
    /// The mission is made by hand and belongs to no quest; its type alone is enough for FindPlace.
    /// Oxygen is what the guide looks for first, and once that is paid the place is the structure
    /// itself.
    /// </summary>
    [Fact]
    public void Who_lacks_oxygen_for_a_larger_universe_is_led_to_space()
    {
        using var game = Begin([]);
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.ExpandArea };
        game.Build(StructureTypeEnum.PlayableAreaStructure);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Oxygen), SourceFor(game, mission));
        game.Pay(ResourceTypeEnum.Oxygen, game.Get<PlayableAreaManager>().NextLevelRequirements[ResourceTypeEnum.Oxygen]);
        Assert.Equal(
            game.Get<StructureSitesSO>().Sites[StructureTypeEnum.PlayableAreaStructure].Position, game.Get<MissionGuide>().FindPlace(mission)!.Value.Position);
    }

    /// <summary>
    /// Tachyons come from towns that pay for deliveries, so the way to them changes with the towns:
    /// first none exists, then the ordered H2S has to be made, then it can be delivered, and at
    /// last there is only the payment to wait for.
    /// </summary>
    [Fact]
    public void Who_lacks_tachyons_for_a_number_is_led_to_what_brings_some_and_else_reads_when_they_come()
    {
        using var game = Begin([.. Enum.GetValues<QuestTypeEnum>().Except([quest_primordial_civilization])]);
        game.Build(StructureTypeEnum.EntropyStructure);
        while (game.Get<EntropyManager>().NextCost.GetValueOrDefault(ResourceTypeEnum.Tachyon) < 10) game.Fire(new ClaimVantorNumberDebugSignal());
        // By now the loop has claimed numbers until the next one costs at least 10 tachyons; a
        // cost that lists none counts as 0 there.
        var (guide, peoples, errand) = (game.Get<MissionGuide>(), game.Get<CivilizationManager>(), new Errand(MissionTypeEnum.UnlockVantor));
        Assert.Equal(LayerTypeEnum.QGP, guide.FindPlace(errand)!.Value.Layer); // Nobody pays any.

        game.Fire(new CreateCivilizationSignal { UID = "planet", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts });
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        foreach (var part in (ResourceTypeEnum[])[ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Sulfur]) game.Pay(part, 500);
        // The lack is that of the step at hand, not of the errand: 60 H2S for the order, and not
        // the 10 tachyons it is made for.
        Assert.Equal((LayerTypeEnum.Atom, ResourceTypeEnum.H2S, 60), Way());
        var quests = game.Get<QuestManager>();
        quests.Follow(quests.GetMissionByType(Quest015Mission04)!);
        Assert.Equal((ResourceTypeEnum.H2S, 60), game.Get<WantedProduct>().Find());

        game.Pay(ResourceTypeEnum.H2S, 60);
        // With the order covered, the lack turns back to the 10 tachyons, and the place is in
        // Space, where the town is.
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Tachyon, 10), Way());
        game.Do(() => peoples.Deliver("planet", 0));
        Assert.True(guide.FindPlace(errand)!.Value.MustWait);
        Assert.Equal("Tachyons in about 2d", guide.TellWait(errand));
        Assert.Equal(Quest015Mission02, guide.FindPaying(errand)?.MissionIDTypeEnum); // Meanwhile he can found another town.

        (LayerTypeEnum, ResourceTypeEnum, double) Way() => guide.FindPlace(errand) is { } place ? (place.Layer, place.Lack, place.Missing) : default;
    }

    /// <summary>
    /// Tells apart three places of the same million quarks: not gathered at all leads to QGP,
    /// carried leads home, and owned in the wallet leaves nowhere to go, which is the layer None.
    /// </summary>
    [Fact]
    public void Who_lacks_something_for_an_epoch_is_led_to_that_and_else_nowhere()
    {
        using var game = Begin([]);
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.GameProgress };
        Assert.Equal(
            (LayerTypeEnum.QGP, ResourceTypeEnum.Quark),
            (game.Get<MissionGuide>().FindPlace(mission)!.Value.Layer, game.Get<MissionGuide>().FindPlace(mission)!.Value.Lack));
        // Written into the dictionary itself, so nothing that UpdatePlayerStorage does applies to
        // this load.
        game.Get<PlayerStorageManager>().PlayerStorage[ResourceTypeEnum.Quark] = 1_000_000;
        Assert.Equal(Vector3.Zero, game.Get<MissionGuide>().FindPlace(mission)!.Value.Position); // He has only to unload.
        game.Pay(ResourceTypeEnum.Quark, 1_000_000);
        Assert.Equal(LayerTypeEnum.None, game.Get<MissionGuide>().FindPlace(mission)!.Value.Layer);
    }

    /// <summary>
    /// A product needs its recipe first and its ingredients second, and each has a price. So
    /// calcium is lacking twice: once for the research, and again for making the product after the
    /// recipe is known.
    /// </summary>
    [Fact]
    public void Who_lacks_the_recipe_is_led_to_the_research_station_before_the_mixer()
    {
        using var game = Begin([]);
        game.Build(StructureTypeEnum.MixerStructure);
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.NaCl));
        var (guide, sites) = (game.Get<MissionGuide>(), game.Get<StructureSitesSO>().Sites);
        var first = new MissionSO { MissionTypeEnum = MissionTypeEnum.ResourceType, TargetMissionResourceType = ResourceTypeEnum.H2S };
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.ResourceType, TargetMissionResourceType = ResourceTypeEnum.CaCO3 };
        Assert.Equal(sites[StructureTypeEnum.MixerStructure].Position, guide.FindPlace(first)!.Value.Position); // There the guide has a capsule for him.
        Assert.Null(guide.FindPlace(mission));
        game.Build(StructureTypeEnum.ResearchStationStructure);
        var (station, chalk) =
            (game.Get<Machines>()[StructureTypeEnum.ResearchStationStructure], game.Get<BlueprintManager>().GetBlueprintSO(BlueprintTypeEnum.CaCO3)!);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Calcium), SourceFor(game, mission));
        // This is the price of the research at the station; the ingredients for the mixer are paid
        // separately further down.
        foreach (var (resource, amount) in station.CostOf(chalk, 1)) game.Pay(resource, amount);
        Assert.Equal(sites[StructureTypeEnum.ResearchStationStructure].Position, guide.FindPlace(mission)!.Value.Position);

        // While that is at work he is told how long it takes.
        Assert.Equal("", guide.TellWait(mission.Errand));
        // Starting needs the price paid above. The wait is told only after the start, so it has to
        // be empty just before.
        game.Do(() => station.TryStart(chalk));
        game.Tick();
        Assert.StartsWith("Research station: ", guide.TellWait(mission.Errand), StringComparison.Ordinal);
        // The signal gives the recipe at once, without waiting for the station to finish.
        game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.CaCO3));
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Calcium), SourceFor(game, mission));
        foreach (var (resource, amount) in chalk.CostOf(1)) game.Pay(resource, amount);
        Assert.Equal(sites[StructureTypeEnum.MixerStructure].Position, guide.FindPlace(mission)!.Value.Position);
    }

    /// <summary>
    /// The guide weighs whether a trip to the site is worth it. With 1000 silicon it still sends
    /// the player for oxygen; with 10000 in all it sends him to the site, although no oxygen has
    /// been paid.
    /// </summary>
    [Fact]
    public void Who_has_given_a_site_all_that_he_had_is_led_to_what_brings_more()
    {
        using var game = Begin([]);
        var (guide, sites, structures) = (game.Get<MissionGuide>(), game.Get<StructureSitesSO>().Sites, game.Get<StructureManager>());
        var mission = new MissionSO { MissionTypeEnum = MissionTypeEnum.BuildCorrect, TargetMissionStructureType = StructureTypeEnum.MixerStructure };
        Assert.Null(guide.FindPlace(mission));
        game.Do(() => structures.OpenSite(StructureTypeEnum.MixerStructure));
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Oxygen), SourceFor(game, mission));
        game.Pay(ResourceTypeEnum.Silicon, 1000);
        Assert.Equal((LayerTypeEnum.Space, ResourceTypeEnum.Oxygen), SourceFor(game, mission)); // Else he would fly to and fro with each handful.
        game.Pay(ResourceTypeEnum.Silicon, 9000);
        Assert.Equal(sites[StructureTypeEnum.MixerStructure].Position, guide.FindPlace(mission)!.Value.Position);

        // What he can gather himself he knows where to find.
        game.Do(() => structures.OpenSite(StructureTypeEnum.EquationStructure));
        // The same mission is given a new target, and the guide has to answer for the new one
        // without keeping anything of the old.
        mission.TargetMissionStructureType = StructureTypeEnum.EquationStructure;
        Assert.Equal(ResourceTypeEnum.None, guide.FindPlace(mission)!.Value.Lack);

        // What he carries he has to take home first.
        game.Pay(ResourceTypeEnum.Quark, 290);
        // With 290 in the wallet and 10 in the storage the answer is the singularity and not the
        // site, since the load counts only after unloading.
        game.Do(() => game.Get<PlayerStorageManager>().UpdatePlayerStorage(new() { [ResourceTypeEnum.Quark] = 10 }));
        Assert.Equal(MissionPlace.Singularity(LayerTypeEnum.QGP), guide.FindPlace(mission));
    }

    /// <summary>
    /// Unloading is worth the way from half of the capacity on. The five steps are: empty, one
    /// below half, exactly half, more paid into the wallet, and unloaded.
    /// </summary>
    [Fact]
    public void Who_has_only_a_load_for_a_site_unloads_once_it_is_worth_the_way_whatever_his_gravitons_bring_meanwhile()
    {
        using var game = Begin([], Quest001Mission01, Quest001Mission02);
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.EntropyStructure));
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var storage = game.Get<PlayerStorageManager>();
        var half = storage.PlayerStorageCapacity / 2;
        (string, bool)[] steps = [.. Enumerable.Range(0, 5).Select(step =>
        {
            // Step 1 loads half minus 1 and step 2 adds the last 1. Step 3 puts more into the
            // wallet than the storage holds, which must not make the load seem small. The steps
            // build on each other, and the spread into an array runs them once and in order.
            if (step is 1 or 2) game.Do(() => storage.UpdatePlayerStorage(new() { [ResourceTypeEnum.Quark] = step == 1 ? half - 1 : 1 }));
            else if (step == 3) game.Pay(ResourceTypeEnum.Quark, half + 1);
            else if (step == 4) game.Do(() => storage.UnloadPlayerStorage());
            var goal = Assert.Single(game.Get<MissionGoals>().Find());
            return (goal.Name, goal.IsStop);
        })];
        var (build, unload) = (("Build the entropy structure", false), ("Unload at the singularity", true));
        Assert.Equal([build, build, unload, unload, build], steps);
    }

    /// <summary>
    /// The number costs 100 quarks. With 80 in the wallet 20 are missing, and as soon as the load
    /// holds those 20 the goal becomes unloading, however small a part of the storage they fill.
    /// </summary>
    [Fact]
    public void Who_lacks_something_for_a_number_reads_how_much_and_unloads_once_he_carries_it()
    {
        using var game = Begin([quest_halvik_vantor_six_number]);
        game.Build(StructureTypeEnum.EntropyStructure);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var (guide, storage) = (game.Get<MissionGuide>(), game.Get<PlayerStorageManager>());
        var errand = game.Get<QuestManager>().GetMissionFromSO(Quest002Mission01)!.Errand;
        game.Pay(ResourceTypeEnum.Quark, 80);
        Assert.Equal(("20 Quarks missing", "Roll the first number"), (guide.TellMissing(errand), Goal()));
        game.Do(() => storage.UpdatePlayerStorage(new() { [ResourceTypeEnum.Quark] = 20 }));
        Assert.Equal("Unload at the singularity", Goal());
        game.Do(() => storage.UnloadPlayerStorage());
        Assert.Equal(("", "Roll the first number"), (guide.TellMissing(errand), Goal()));

        string Goal() => Assert.Single(game.Get<MissionGoals>().Find()).Name;
    }

    /// <summary>
    /// Filled first, so that unloading is the goal; then 100 quarks in the wallet are enough to put
    /// the upgrade before it.
    /// </summary>
    [Fact]
    public void A_full_storage_keeps_nobody_from_an_upgrade_that_he_can_pay()
    {
        using var game = Begin([], Quest001Mission01);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var storage = game.Get<PlayerStorageManager>();
        game.Do(() => storage.UpdatePlayerStorage(new() { [ResourceTypeEnum.Quark] = storage.FreeSpace }));
        Assert.Equal("Unload at the singularity", Assert.Single(game.Get<MissionGoals>().Find()).Name);
        game.Pay(ResourceTypeEnum.Quark, 100);
        Assert.Equal("Upgrade a gravity field", Assert.Single(game.Get<MissionGoals>().Find()).Name);
    }

    /// <summary>
    /// Two flights are compared: during the first a hit does no harm, and the second is broken off
    /// by the joystick, after which the same hit hurts.
    /// </summary>
    [Fact]
    public void A_press_on_the_signpost_flies_there_unhurt_until_the_player_steers()
    {
        using var player = new PlayerInWorld();
        var health = player.Game.Get<PlayerHealthManager>();
        var place = new Vector3(60, 0, -40);
        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeFly(place));
        player.Game.Play(0.4);
        // Seen from the origin the place is about 72 away, so a distance between 5 and 70 means
        // that he has set off but not arrived.
        Assert.InRange(Vector3.Distance(player.Place, place), 5, 70);
        Hit();
        Assert.True(health.IsFullHealth);
        player.Game.Play(4);
        Assert.InRange(Vector3.Distance(player.Place, place), 0, 2);

        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeFly(Vector3.Zero));
        player.Game.Do(() => player.Game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(CameraModel.FullStick, 0)));
        player.Game.Play(4);
        // Had the flight to the origin gone on, he would now be some 72 away. Staying within 10
        // shows that steering ended it.
        Assert.InRange(Vector3.Distance(player.Place, place), 0, 10);
        Hit();
        Assert.False(health.IsFullHealth);

        void Hit()
        {
            player.Game.Fire(new ParticleDamageSignal(new() { [ResourceTypeEnum.Hydrogen] = 5 }));
            player.Game.Tick(2);
        }
    }

    /// <summary>
    /// Gives the layer and the resource that the guide sends the player for. No place, or one where
    /// he could only wait, yields the default pair, so neither passes for a source.
    /// </summary>
    private static (LayerTypeEnum, ResourceTypeEnum) SourceFor(PlayedGame game, MissionSO mission) =>
        game.Get<MissionGuide>().FindPlace(mission) is { MustWait: false } place ? (place.Layer, place.Lack) : default;

    /// <summary>
    /// Starts the game at once, and the caller has to dispose of it. Without further arguments the
    /// list of completed missions is empty.
    /// </summary>
    private static PlayedGame Begin(List<QuestTypeEnum> claimed, params List<MissionIDTypeEnum> completed) => new(NewGame(claimed, completed));

    /// <summary>
    /// Kept apart from Begin because PlayerInWorld takes the bindings and not a running game.
    /// </summary>
    private static TestBindings NewGame(List<QuestTypeEnum> claimed, params List<MissionIDTypeEnum> completed) =>
        new(bind =>
            bind.Given(new NewGameSO { FinishedTutorials = NewGameSO.PastLessons.FinishedTutorials, ClaimedQuests = claimed, CompletedMissions = completed }));
}
