using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;
using static Quenvell.Tests.BegunStory;

namespace Quenvell.Tests;

/// <summary>Where the signpost leads players who gather: to which field, and when home.</summary>
public sealed class GatheringGoalsTest
{
    [Fact]
    public void With_hardly_any_room_for_more_the_signpost_leads_home()
    {
        using var game = Begin([quest_halvik_vantor_six_number]);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        Assert.NotEqual(Vector3.Zero, game.Goal().Place);
        game.FillStorage(room: 1);
        Assert.Equal("Hardly any room: fly home", game.Goal().Name); // A field takes only resources from the wallet.
        game.Pay(ResourceTypeEnum.Quark, 15);
        Assert.Equal("Feed a gluon field", game.Goal().Name);
        var quests = game.Get<QuestManager>();
        quests.Follow(quests.GetMissionByType(Quest002Mission05)!);
        Assert.Equal(Vector3.Zero, game.Goal().Place);
    }

    [Fact]
    public void The_load_gives_way_to_the_resource_of_the_mission_until_it_is_caught()
    {
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var storage = game.Get<PlayerStorageManager>();
        game.Pay(ResourceTypeEnum.Quark, 15);
        game.Carry(ResourceTypeEnum.Nucleon, 27);
        game.Play(0.5);
        game.FillStorage();
        Assert.Equal((0, 3), (storage.GivingWayTo(ResourceTypeEnum.Quark), storage.GivingWayTo(ResourceTypeEnum.Nucleon))); // Also while some are produced.
        Assert.Equal("Feed a gluon field", game.Goal().Name); // There is room for the last three.
        game.Carry(ResourceTypeEnum.Nucleon, 3);
        game.Play(0.5);
        Assert.Equal(0, storage.GivingWayTo(ResourceTypeEnum.Nucleon));
    }

    [Fact]
    public void Nothing_is_left_in_a_field_that_yields_more_than_the_mission_asks_for()
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale], Quest005Mission01);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        game.Pay(ResourceTypeEnum.Electron, 100);
        game.Pay(ResourceTypeEnum.Nucleon, 100);
        game.Play(0.5);
        Assert.Equal(ResourceTypeEnum.Hydrogen, game.Get<NextWork>().Find()!.Value.Errand.Resource);
        Assert.Equal(0, game.Get<PlayerStorageManager>().GivingWayTo(ResourceTypeEnum.Hydrogen));
    }

    [Fact]
    public void The_signpost_keeps_to_a_field_though_the_player_stops_on_the_way_until_they_are_almost_at_another()
    {
        using var player = new PlayerInWorld(NewGame([]));
        var game = player.Game;
        var fields = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .FindAll(static field => field.FieldType == HotSpotFieldTypeEnum.Gravity);
        Vector3 Goal() => game.Goal().Place;
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime()); // With a full storage, the signpost would lead home.

        var first = Goal();
        var next = fields.Where(field => field.Place != first).MinBy(field => Vector3.Distance(field.Place, first))!;
        player.FlyTo(Vector3.Lerp(first, next.Place, 0.55f));
        Assert.Equal(first, Goal());
        game.Fire(new PlayerStorageUnloadSignal { Resources = [] });
        Assert.Equal(next.Place, Goal()); // Unloading has ended the previous flight.
        player.FlyTo(Vector3.Lerp(first, next.Place, 0.45f));
        Assert.Equal(next.Place, Goal());
        player.FlyTo(Vector3.Lerp(first, next.Place, 0.15f));
        Assert.Equal(first, Goal());
        player.FlyTo(Vector3.Lerp(first, next.Place, 0.85f));
        Assert.Equal(next.Place, Goal());
        next.FieldType = HotSpotFieldTypeEnum.Magnetic;
        Assert.NotEqual(next.Place, Goal());
    }

    [Fact]
    public void The_signpost_keeps_to_a_field_though_a_nearer_one_refills_while_the_player_rests()
    {
        using var player = new PlayerInWorld(NewGame([], Quest001Mission01, Quest001Mission02));
        var game = player.Game;
        var nearest = game.Goal().Place;
        var field = game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP).First(field => field.Place == nearest);
        game.Do(() => field.ParticlesRemainToCollect = 0);
        game.Play(2);
        var next = game.Goal().Place;
        Assert.NotEqual(nearest, next);
        game.Do(() => field.ParticlesRemainToCollect = field.ParticlesCapacity);
        game.Play(2);
        Assert.Equal(next, game.Goal().Place);
        game.Fire(new PlayerStorageUnloadSignal { Resources = [] });
        Assert.Equal(nearest, game.Goal().Place);
    }

    [Fact]
    public void Beside_the_singularity_the_way_does_not_lead_across_it_to_a_slightly_nearer_field()
    {
        using var player = new PlayerInWorld(NewGame([]));
        var nearest = player.Game.Goal().Place;
        player.FlyTo(-20 * Vector3.Normalize(nearest));
        player.Game.Fire(new PlayerStorageUnloadSignal { Resources = [] });
        Assert.InRange(Vector3.Dot(player.Game.Goal().Place, player.Place), 0, float.PositiveInfinity);
    }

    [Fact]
    public void A_field_with_little_left_is_worth_the_way_if_that_is_all_that_is_missing()
    {
        using var game = BeginWithSite(out var price);
        var nearest = game.Goal().Place;
        game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP).First(field => field.Place == nearest).ParticlesRemainToCollect = 5;
        game.Pay(ResourceTypeEnum.Quark, price - 5 - game.Owned(ResourceTypeEnum.Quark));
        Assert.Equal(nearest, game.Goal().Place);
        game.Pay(ResourceTypeEnum.Quark, -1);
        Assert.NotEqual(nearest, game.Goal().Place);
    }

    [Fact]
    public void The_player_is_led_beside_a_visible_gluon_field_though_one_before_a_sight_is_nearer()
    {
        using var player = new PlayerInWorld(NewGame([quest_halvik_vantor_six_number], Quest002Mission01));
        var game = player.Game;
        var sights = player.Game.Get<WondersSO>();
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime());
        game.Pay(ResourceTypeEnum.Quark, 100);
        var fields = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP)
            .FindAll(static field => field.FieldType == HotSpotFieldTypeEnum.Magnetic);
        var hidden = fields[0];
        sights.Layers[LayerTypeEnum.QGP].Add(new WonderSO { Place = hidden.Place, Size = 10 });
        var seen = fields.FindAll(field => !sights.AreBehind(LayerTypeEnum.QGP, field.Place)).MinBy(field => Vector3.Distance(field.Place, hidden.Place))!;
        player.FlyTo(Vector3.Lerp(hidden.Place, seen.Place, 0.4f));
        var goal = game.Goal();
        Assert.Equal(seen.Place, goal.Place);
        Assert.InRange(Vector3.Distance(goal.Rest!.Value, seen.Place), seen.Radius, seen.Radius + FieldSpawner.Surroundings);
    }

    [Fact]
    public void A_gathering_player_is_led_on_from_a_field_with_little_left_but_to_none_beyond_the_border()
    {
        using var player = new PlayerInWorld(NewGame([], Quest001Mission01, Quest001Mission02));
        var game = player.Game;
        var records = player.Game.Get<GenericFieldsManager>();
        game.Play(3); // By then, the tiles ahead have their fields.
        var fields = records.GetHotSpots(LayerTypeEnum.QGP);
        Assert.Contains(fields, field => !records.IsPlayable(field.TilePosition));
        for (var i = 0; i < fields.Count; i++)
        {
            var goal = game.Goal().Place;
            if (fields.Find(field => field.Place == goal && 2 * field.ParticlesRemainToCollect >= field.ParticlesCapacity) is not { } field) break;
            Assert.True(records.IsPlayable(field.TilePosition));
            field.ParticlesRemainToCollect = field.ParticlesCapacity / 3;
            Assert.NotEqual(goal, game.Goal().Place);
        }

        player.FlyTo(game.Goal().Place);
        game.Play(3);
        Assert.NotEqual(game.Get<VisitedField>().Current!.Place, game.Goal().Place);
    }

    [Fact]
    public void A_field_with_little_left_is_worth_the_way_if_that_fills_the_storage()
    {
        using var player = new PlayerInWorld(NewGame([], Quest001Mission01, Quest001Mission02));
        var game = player.Game;
        var nearest = game.Goal().Place;
        var field = game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP).First(field => field.Place == nearest);
        field.ParticlesRemainToCollect = field.ParticlesCapacity / 3;
        game.FillStorage(room: field.ParticlesRemainToCollect);
        Assert.Equal(nearest, game.Goal().Place);
    }

    [Fact]
    public void A_gathering_player_is_led_to_a_graviton_only_when_it_has_something_for_them()
    {
        using var player = new PlayerInWorld(NewGame([], Quest001Mission01, Quest001Mission02));
        var game = player.Game;
        var goal = game.Goal().Place;
        var field = game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP).First(field => field.Place == goal);
        game.PutGraviton(field);
        var graviton = game.Get<GravitonMediator>().GetGravitonOn(field.OwnerUID)!;
        graviton.ResourcesInStorage[ResourceTypeEnum.Quark] = field.ParticlesCapacity;
        Assert.Equal(goal, game.Goal().Place);

        graviton.ResourcesInStorage.Clear();
        Assert.NotEqual(goal, game.Goal().Place);
    }

    [Fact]
    public void A_large_load_in_a_graviton_is_worth_a_longer_way_also_for_a_player_who_rests()
    {
        using var player = new PlayerInWorld(NewGame([], Quest001Mission01, Quest001Mission02));
        var game = player.Game;
        game.Pay(ResourceTypeEnum.Quark, 5000);
        for (var i = 0; i < 6; i++) game.Do(() => game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.StorageCapacity));
        game.Pay(ResourceTypeEnum.Quark, -game.Owned(ResourceTypeEnum.Quark));
        var nearest = game.Goal().Place;
        var field = game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP)
            .Where(field => field.FieldType == HotSpotFieldTypeEnum.Gravity && field.Place != nearest).MinBy(field => field.Place.Length())!;
        game.PutGraviton(field);
        var load = game.Get<GravitonMediator>().GetGravitonOn(field.OwnerUID)!.ResourcesInStorage;
        load[ResourceTypeEnum.Quark] = field.ParticlesCapacity;
        Assert.Equal(nearest, game.Goal().Place);
        load[ResourceTypeEnum.Quark] = 8 * field.ParticlesCapacity;
        Assert.Equal(field.Place, game.Goal().Place);
    }

    [Fact]
    public void A_player_who_waits_for_a_gluon_field_is_led_to_the_next_hungry_one_while_they_can_feed_it()
    {
        using var player = new PlayerInWorld(NewGame([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03));
        var game = player.Game;
        var field = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).Find(static field =>
            field.FieldType == HotSpotFieldTypeEnum.Magnetic)!;
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime());
        game.Pay(ResourceTypeEnum.Quark, 100);
        player.FlyTo(field.Place);
        game.Do(() => game.Get<MagneticFieldSupplies>().FeedFromWallet(field.OwnerUID));
        var goal = game.Goal();
        Assert.Equal("Feed another gluon field", goal.Name);
        Assert.NotEqual(field.Place, goal.Place);
        game.Pay(ResourceTypeEnum.Quark, -game.Owned(ResourceTypeEnum.Quark));
        Assert.Equal("Get more quarks", game.Goal().Name);
        var errand = new Errand(MissionTypeEnum.MagneticFieldProduction, Resource: ResourceTypeEnum.Nucleon);
        Assert.StartsWith("Nucleons in ", game.Get<ErrandTexts>().TellWait(errand), StringComparison.Ordinal); // Although the signpost leads elsewhere.
        game.Pay(ResourceTypeEnum.Quark, 100);
        Assert.Equal(goal.Place, game.Goal().Place);
        game.Play(52);
        Assert.Equal(goal.Place, game.Goal().Place); // The player may be on their way.
        game.Pay(ResourceTypeEnum.Quark, -game.Owned(ResourceTypeEnum.Quark));
        Assert.StartsWith("Nucleons in ", game.Get<ErrandTexts>().TellWait(errand), StringComparison.Ordinal);
        Assert.Equal(("This field is nearly done", field.Place), (game.Goal().Name, game.Goal().Place));
        game.Pay(ResourceTypeEnum.Quark, 100);
        player.FlyTo(goal.Place);
        Assert.Equal(("Feed another gluon field", goal.Place), (game.Goal().Name, game.Goal().Place)); // The player is already there.
    }

    [Fact]
    public void A_player_with_two_busy_gluon_fields_fills_their_storage_meanwhile()
    {
        using var player = new PlayerInWorld(NewGame([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02));
        var game = player.Game;
        game.Pay(ResourceTypeEnum.Quark, 100);
        foreach (var name in (string[])["Feed another gluon field", "Meanwhile, fill your storage"])
        {
            var hungry = game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP).First(static field => field.WaitsForSupplies);
            game.Do(() => game.Get<MagneticFieldSupplies>().FeedFromWallet(hungry.OwnerUID));
            Assert.Equal(name, game.Goal().Name);
        }

        player.FlyTo(game.Goal().Place);
        game.FillStorage();
        game.Play(1);
        Assert.Equal("Fly home to unload", game.Goal().Name);
    }

    [Fact]
    public void The_player_is_not_led_to_nucleons_that_a_graviton_still_gathers()
    {
        using var player = new PlayerInWorld(NewGame([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03));
        var game = player.Game;
        var field = game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP).First(static field => field.FieldType == HotSpotFieldTypeEnum.Magnetic);
        game.Pay(ResourceTypeEnum.Quark, 100);
        game.PutGraviton(field);
        field.FieldState = HotSpotFieldStateEnum.CollectProducts;
        field.ParticlesRemainToCollect = 15;
        Assert.NotEqual(field.Place, game.Goal().Place);

        game.Get<GravitonMediator>().GetGravitonOn(field.OwnerUID)!.ResourcesInStorage[ResourceTypeEnum.Nucleon] = 15;
        Assert.Equal(field.Place, game.Goal().Place);
    }

    [Fact]
    public void A_player_without_supplies_for_the_gluon_fields_among_the_atoms_is_led_to_what_they_lack()
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale], Quest005Mission01);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        string Goal() => game.Goal().Name;

        Assert.Equal("Get more electrons", Goal());
        game.Pay(ResourceTypeEnum.Electron, 15);
        game.Pay(ResourceTypeEnum.Quark, 15);
        Assert.Equal("Nucleons: travel to Planck", Goal());
        game.Show(LayerTypeEnum.QGP);
        Assert.Equal("Nucleons: feed a gluon field", Goal());
        game.Pay(ResourceTypeEnum.Nucleon, 15);
        Assert.Equal("Travel to Atom", Goal());
        game.Show(LayerTypeEnum.Atom);
        Assert.Equal("Feed a gluon field", Goal());

        // While one field works, the player prepares the supplies for the next.
        var field = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.Atom).Find(static field =>
            field.FieldType == HotSpotFieldTypeEnum.Magnetic)!;
        game.Do(() => game.Get<MagneticFieldSupplies>().FeedFromWallet(field.OwnerUID));
        Assert.Equal("Get more electrons", Goal());
    }

    [Fact]
    public void A_builder_gathers_until_the_storage_is_full_or_holds_enough_and_brings_everything_to_the_site()
    {
        using var game = BeginWithSite(out var price);
        var storage = game.Get<PlayerStorageManager>();
        Assert.Equal("Get more quarks", game.Goal().Name);
        game.FillStorage();
        Assert.Equal("Fly home to unload", game.Goal().Name);
        game.Do(() => storage.UnloadPlayerStorage());
        game.Pay(ResourceTypeEnum.Quark, price - 1 - game.Owned(ResourceTypeEnum.Quark));
        Assert.Equal("Get more quarks", game.Goal().Name);
        game.Carry(ResourceTypeEnum.Quark, 1);
        Assert.Equal("Bring your load home", game.Goal().Name);
        game.Pay(ResourceTypeEnum.Quark, 1);
        Assert.Equal("Build the entropy structure", game.Goal().Name);
    }

    [Theory]
    [InlineData(300, "Booster runs: fill your storage")]
    [InlineData(15, "Bring your load home")]
    public void While_a_booster_runs_half_of_what_is_missing_is_enough_but_the_player_first_fills_their_storage(double seconds, string goal)
    {
        using var game = BeginWithSite(out var price);
        var storage = game.Get<PlayerStorageManager>();
        game.Pay(ResourceTypeEnum.Quark, price - 10 - game.Owned(ResourceTypeEnum.Quark));
        game.Carry(ResourceTypeEnum.Quark, 5);
        Assert.Equal("Get more quarks", game.Goal().Name);
        game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost2), Id = CompletedActionTypeEnum.Boost, Duration = seconds });
        Assert.Equal(goal, game.Goal().Name);
        game.Do(() => storage.UnloadPlayerStorage());
        Assert.Equal("Build the entropy structure", game.Goal().Name);
    }

    [Fact]
    public void A_running_booster_does_not_lead_away_from_an_epoch_that_the_player_can_fill()
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations], Quest003Mission01, Quest003Mission02, Quest003Mission03, Quest003Mission04);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        game.Fire(new RegisterTimeSignal { UID = nameof(ResourceTypeEnum.Boost2), Id = CompletedActionTypeEnum.Boost, Duration = 300 });
        Assert.Equal("Get more quarks", game.Goal().Name);
        game.Pay(ResourceTypeEnum.Quark, 5000);
        Assert.Empty(game.Get<MissionGoals>().Find());
        Assert.Equal("You have enough: pour it in", game.Get<QuestGoalFinder>().Find().Note);
    }

    /// <param name="price">The price of the entropy structure, whose site is open.</param>
    private static PlayedGame BeginWithSite(out int price)
    {
        var game = Begin([], Quest001Mission01, Quest001Mission02);
        game.Do(() => game.Get<StructureManager>().OpenSite(StructureTypeEnum.EntropyStructure));
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        price = game.Get<StructureManager>().GetStructureResources(StructureTypeEnum.EntropyStructure)[ResourceTypeEnum.Quark];
        return game;
    }
}
