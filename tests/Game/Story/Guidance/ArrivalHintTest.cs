namespace Quenvell.Tests;

public sealed class ArrivalHintTest
{
    [Fact]
    public void At_the_goal_the_quest_button_names_the_next_button_and_leaves_it_to_the_player()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Fire(new MagneticFieldsUnlockSignal());
        game.Pay(ResourceTypeEnum.Quark, 100);
        var hud = game.Scene(SceneTypeEnum.UI);
        var food = game.Get<FieldPlaces>().FindToFeed(LayerTypeEnum.QGP)!.Value;
        player.FlyTo(food.Rest ?? food.Position);
        game.Play(3);
        Assert.True(game.Get<GuidedWay>().IsReached);
        Assert.Equal("Press \"Feed\"", hud.Find("QuestButton")!.Find<Label>("NoteText").Text);
        var shown = game.Listen<NoteSignal>();
        game.Type(Key.Q);
        game.Play(1);
        Assert.False(hud.Find("QuestButton")!.Find("KeyCap")!.Active);
        Assert.Equal((100, "UnloadButton"), (game.Owned(ResourceTypeEnum.Quark), Assert.Single(shown).Beside.Name));
        game.Type(Key.Space);
        game.Play(1);
        Assert.Equal(85, game.Owned(ResourceTypeEnum.Quark));
    }

    [Fact]
    public void A_field_for_which_the_mission_asks_is_fed_though_a_building_needs_the_food_too()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame(
            [
                QuestTypeEnum.quest_halvik_vantor_six_number, QuestTypeEnum.quest_equations, QuestTypeEnum.quest_automate_introduction,
                QuestTypeEnum.quest_travel_to_the_atomic_scale,
            ],
            MissionIDTypeEnum.Quest005Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Fire(new MagneticFieldsUnlockSignal());
        game.Pay(ResourceTypeEnum.Nucleon, 100);
        game.Pay(ResourceTypeEnum.Electron, 100);
        game.Show(LayerTypeEnum.Atom);
        game.Play(2);
        player.FlyTo(game.Goal().Place);
        game.Play(3);
        Assert.True(game.Get<SpareResources>().Count(ResourceTypeEnum.Electron) < 0);
        Assert.Equal("Press \"Feed\"", game.Scene(SceneTypeEnum.UI).Find("QuestButton")!.Find<Label>("NoteText").Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_press_at_a_field_leads_home_only_if_the_storage_is_nearly_full(bool isFull)
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest001Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime());
        var field = game.Goal().Place;
        player.FlyTo(field);
        game.Play(4);
        Assert.True(game.Get<GuidedWay>().IsReached);
        var shown = game.Listen<NoteSignal>();
        if (isFull) game.FillStorage(room: 2);
        game.Press(game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton"));
        game.Play(2.5);
        Assert.Equal(isFull ? [] : ["Stay here for a moment"], shown.Select(static note => note.Text));
        Assert.InRange(Vector3.Distance(player.Place, isFull ? Vector3.Zero : field), 0, 10);
    }

    [Fact]
    public void A_hurt_player_at_the_place_of_their_mission_is_led_to_the_med_pod()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest001Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Build(StructureTypeEnum.HealingStructure);
        game.Pay(ResourceTypeEnum.Electron, 1000);
        var pod = game.Get<StructurePlaces>().FindBuilding(StructureTypeEnum.HealingStructure)!.Value;
        game.Show(pod.Layer);
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime());
        game.Play(2);
        player.FlyTo(game.Goal().Place);
        var health = game.Get<PlayerHealthManager>();
        game.Fire(new ParticleDamageSignal(new() { [ResourceTypeEnum.Hydrogen] = health.CurrentPlayerHealth - 5 }));
        game.Play(2);
        Assert.Equal(pod.Position, game.Goal().Place);
        game.Press(game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton"));
        game.Play(3);
        Assert.InRange(Vector3.Distance(player.Place, pod.Position), 0, 10);
    }

    [Theory]
    [InlineData(StructureTypeEnum.StarPopulationIII, "Take core")]
    [InlineData(StructureTypeEnum.StarPopulationIIBlueStraggler, "Choose remnant")]
    public void At_a_star_core_the_quest_button_points_to_the_button_on_its_card(StructureTypeEnum kind, string button)
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var star = game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!;
        (star.CurrentStarState, star.StarType) = (StarStateEnum.StarCore, kind);
        star.PersistentParticlesToCollect.Clear();
        game.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = star.StarUID });
        player.FlyTo(star.StarPosition);
        game.Play(2);
        var way = game.Get<GuidedWay>();
        way.LeadTo(game.Get<SpaceGoalFinder>().FindAround(star, WantedPay.Best).First(goal => goal.Star == star));
        way.IsReached = true;
        Assert.Equal(button, game.Get<ArrivalHint>().Find()?.Button);
    }
}
