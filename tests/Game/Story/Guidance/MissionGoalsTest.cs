/*
 * Checks where the signpost leads and what it says as the player's means, load, health and layer
 * change. Each test begins a story with certain quests and missions behind it, opens the world or
 * builds what it needs, and asks for the goal again after each change. The goal is worked out from
 * the state at that moment, so the order of payments, loads and hits is the test itself. A place
 * at the origin means home or, for another layer, the way there.
 */
using static Quenvell.Data.MissionIDTypeEnum;
using static Quenvell.Data.QuestTypeEnum;
using static Quenvell.Tests.BegunStory;

namespace Quenvell.Tests;

/// <summary>The destination of the signpost in the current layer.</summary>
public sealed class MissionGoalsTest
{
    [Fact]
    public void Looking_up_the_next_work_does_not_change_the_destination()
    {
        using var game = Begin([quest_halvik_vantor_six_number]);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var destination = game.Get<Destination>();
        // Clears the destination so that a change can be seen. Finding the next work has to leave
        // it empty, while asking for the goal fills it with the same place.
        destination.Choose(null);
        Assert.NotNull(game.Get<NextWork>().Find());
        Assert.Null(destination.Place);
        var goal = game.Goal();
        Assert.Equal(goal.Place, destination.Place?.Position);
    }

    [Fact]
    public void A_player_who_can_pay_for_a_site_is_led_there_with_any_load()
    {
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03, Quest002Mission05);
        var structures = game.Get<StructureManager>();
        game.Do(() => structures.OpenSite(StructureTypeEnum.EquationStructure));
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        game.FillStorage();
        Assert.Equal(Vector3.Zero, game.Goal().Place);
        // The storage is still full here. Only the means to pay have changed, and that alone has
        // to turn the player from home to the site.
        game.Pay(structures.GetStructureResources(StructureTypeEnum.EquationStructure));
        Assert.NotEqual(Vector3.Zero, game.Goal().Place);
    }

    [Fact]
    public void A_player_who_only_needs_a_level_is_led_to_what_brings_experience()
    {
        using var game = Begin([quest_halvik_vantor_six_number], Quest002Mission01, Quest002Mission02, Quest002Mission03, Quest002Mission05, Quest002Mission06);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var goal = game.Goal();
        Assert.Equal("Experience: fill your storage", goal.Name);
        Assert.NotEqual(Vector3.Zero, goal.Place);

        var (guide, quests) = (game.Get<MissionGuide>(), game.Get<QuestManager>());
        var next = guide.FindNext()!;
        // Progress is first counted in levels, 0 of 6, and later in experience, once a single
        // level is left.
        Assert.Equal(new MissionProgress(0, 6), CountProgress());
        game.Fire(new ExperienceSignal { Experience = 60 + 70 + 75 + 85 + 150 + 221 });
        Assert.Equal(new MissionProgress(121, 300), CountProgress()); // The same figures as in the ring with the level.
        // Brings the progress from 121 to 291 of 300, so nine are missing. A field with nine
        // particles left is therefore still the goal and one with eight is not, and a load of nine
        // quarks is worth taking home.
        game.Fire(new ExperienceSignal { Experience = 170 });
        var field = game.Get<NearestFields>().At(game.Get<FieldPlaces>().FindToGather(enough: 1)!.Value)!;
        foreach (var (left, isNearest) in ((int, bool)[])[(9, true), (8, false)]) // Nine are enough.
        {
            field.ParticlesRemainToCollect = left;
            Assert.Equal(isNearest, game.Goal().Place == goal.Place);
        }

        game.Carry(ResourceTypeEnum.Quark, 9);
        Assert.Equal("Bring your load home", game.Goal().Name); // This is enough for the next level.

        MissionProgress CountProgress() => game.Get<ErrandTexts>().CountProgress(next);
    }

    [Fact]
    public void The_signpost_shows_the_place_in_its_layer_and_else_the_way_there()
    {
        using var game = Begin([quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale]);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var up = game.Goal();
        // Electrons are caught in another layer, so there is no place to show in this one: the
        // goal carries a sign and the origin instead.
        Assert.Equal(("Travel to Atom", "up", Vector3.Zero), (up.Name, up.Sign, up.Place));
        game.Show(LayerTypeEnum.Atom);
        var goal = game.Goal();
        Assert.Equal("Catch electrons", goal.Name);
        Assert.NotEqual(Vector3.Zero, goal.Place);

        // Low health comes first as soon as the player can pay for healing.
        game.Fire(new ChangePlayerHealthSignal { HealthValue = -70 });
        game.Build(StructureTypeEnum.HealingStructure);
        Assert.Equal("Catch electrons", Goal());
        // Two electrons are just the price that the text names. Before them the med pod stood
        // there, but the goal did not change.
        game.Pay(ResourceTypeEnum.Electron, 2);
        Assert.Equal("Health is low: med pod, 2 electrons", game.Goal().Text);

        // A player who is ahead of the story finds the way back, even without a black hole for the journey.
        game.Show(LayerTypeEnum.Space);
        var way = game.Goal();
        Assert.Equal(("Travel to Atom", true), (way.Name, way.Leave is not null));

        string Goal() => game.Goal().Name;
    }

    /// <summary>
    /// Healing comes first only if both numbers are high. With 60 atoms, a loss of 60 is too much
    /// and a loss of 40 is not; with 20 atoms, even a loss of 60 does not matter.
    /// </summary>
    [Theory]
    [InlineData(60, 0, "Catch hydrogen")]
    [InlineData(60, 60, "Health is low")]
    [InlineData(60, 40, "Catch hydrogen")] // The player has no room for so many.
    [InlineData(20, 60, "Catch hydrogen")]
    public void A_player_who_would_hardly_survive_the_next_gathering_is_healed_before(int atoms, int lost, string goal)
    {
        using var game = Begin(
            [quest_halvik_vantor_six_number, quest_equations, quest_automate_introduction, quest_travel_to_the_atomic_scale],
            Quest005Mission01, Quest005Mission02);
        game.OpenWorld();
        game.Show(LayerTypeEnum.Atom);
        game.Build(StructureTypeEnum.HealingStructure);
        // Healing is affordable in all rows, so the goal depends on the atoms and the lost health
        // alone.
        game.Pay(ResourceTypeEnum.Electron, 1000);
        foreach (var field in game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.Atom))
        {
            // Only the magnetic fields are made ready to collect, with the number of atoms from
            // the row; other fields stay as they are.
            if (field.FieldType == HotSpotFieldTypeEnum.Magnetic)
                (field.FieldState, field.ParticlesRemainToCollect) = (HotSpotFieldStateEnum.CollectProducts, atoms);
        }

        game.Fire(new ChangePlayerHealthSignal { HealthValue = -lost });
        // Rules out the general warning for low health, so that a goal of healing can only come
        // from the gathering ahead.
        Assert.False(game.Get<PlayerHealthManager>().IsLow);
        Assert.Equal(goal, game.Goal().Name);
    }

    [Fact]
    public void A_player_who_only_needs_a_level_is_led_to_the_equation_that_they_can_solve()
    {
        using var player = new PlayerInWorld(NewGame(
            [quest_halvik_vantor_six_number],
            Quest002Mission01, Quest002Mission02, Quest002Mission03, Quest002Mission05, Quest002Mission06));
        var game = player.Game;
        game.Build(StructureTypeEnum.EquationStructure);
        // Marks what is already complete as claimed, so that no waiting reward can take the place
        // of the goal that is tested.
        foreach (var mission in game.Get<QuestMediator>().GetQuestByType(quest_equations)!.MissionDataList) mission.IsClaimed = mission.IsCompleted;
        var board = game.Get<StructurePlaces>().FindBuilding(StructureTypeEnum.EquationStructure)!.Value.Position;
        Assert.Equal("Experience: fill your storage", game.Goal().Name);
        // Pays for exactly one equation. That moves the goal from gathering to the board, which
        // brings experience too.
        game.Pay(game.Get<EquationManager>().NextCost);
        Assert.Equal(("Solve the equation", board), (game.Goal().Name, game.Goal().Place));
    }

    [Fact]
    public void A_player_who_lacks_something_for_a_number_reads_how_much_and_unloads_once_they_carry_it()
    {
        using var game = Begin([quest_halvik_vantor_six_number]);
        game.Build(StructureTypeEnum.EntropyStructure);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var (texts, storage) = (game.Get<ErrandTexts>(), game.Get<PlayerStorageManager>());
        var errand = game.Get<QuestManager>().GetMissionFromSO(Quest002Mission01)!.Errand;
        // The number costs 100 quarks: 80 leave 20 missing, 20 in the storage make it worth going
        // home, and only unloading them makes the roll possible.
        game.Pay(ResourceTypeEnum.Quark, 80);
        Assert.Equal(("20 quarks missing", "Get more quarks"), (texts.TellMissing(errand), Goal()));
        game.Carry(ResourceTypeEnum.Quark, 20);
        Assert.Equal("Bring your load home", Goal());
        // Unloads directly instead of flying home, so only the place of the quarks changes between
        // the two goals.
        game.Do(() => storage.UnloadPlayerStorage());
        Assert.Equal(("", "Roll the first number"), (texts.TellMissing(errand), Goal()));

        string Goal() => game.Goal().Name;
    }

    /// <summary>
    /// Each row has a different purchase at a field next: an upgrade right after the first mission,
    /// and a graviton later in the story.
    /// </summary>
    [Theory]
    [InlineData(new QuestTypeEnum[0], Quest001Mission01, "Upgrade a gravity field")]
    [InlineData(new[] { quest_halvik_vantor_six_number, quest_equations }, Quest003Mission01, "Graviton on a gravity field")]
    public void A_full_storage_does_not_keep_the_player_from_a_purchase_at_a_field(QuestTypeEnum[] claimed, MissionIDTypeEnum completed, string goal)
    {
        using var game = Begin([.. claimed], completed);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        game.FillStorage();
        Assert.Equal("Fly home to unload", game.Goal().Name);
        // Nothing is unloaded in between, so the purchase has to outrank the full storage as soon
        // as it can be paid.
        game.Pay(ResourceTypeEnum.Quark, 1000);
        game.Pay(ResourceTypeEnum.Nucleon, 500);
        Assert.Equal(goal, game.Goal().Name);
    }
}
