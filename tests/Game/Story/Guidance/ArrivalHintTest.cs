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
        game.Press(hud.Find<Button>("QuestButton"));
        game.Play(1);
        Assert.Equal((100, "UnloadButton"), (game.Owned(ResourceTypeEnum.Quark), Assert.Single(shown).Beside.Name));
        game.Type(Key.Space);
        game.Play(1);
        Assert.Equal(85, game.Owned(ResourceTypeEnum.Quark));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_press_at_a_field_leads_home_as_soon_as_the_storage_is_nearly_full(bool isFullBefore)
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest001Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Fire(new UnlockFeatureSignal { FeatureType = UITypeEnum.QuestButton, IsUnlocked = true });
        game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Storage, new Lifetime());
        player.FlyTo(game.Goal().Place);
        game.Play(4);
        Assert.True(game.Get<GuidedWay>().IsReached);
        var shown = game.Listen<NoteSignal>();
        if (isFullBefore) game.FillStorage(room: 2);
        game.Press(game.Scene(SceneTypeEnum.UI).Find<Button>("QuestButton"));
        game.Play(0.5);
        if (!isFullBefore) game.FillStorage(room: 2);
        game.Play(2);
        Assert.Equal(isFullBefore ? [] : ["Stay here for a moment", ""], shown.Select(static note => note.Text));
        Assert.InRange(player.Place.Length(), 0, 10);
    }

    [Fact]
    public void At_a_star_core_the_quest_button_opens_its_window()
    {
        using var player = new PlayerAtRemnant();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var star = game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!;
        (star.CurrentStarState, star.StarType) = (StarStateEnum.StarCore, StructureTypeEnum.StarPopulationIIBlueStraggler);
        star.PersistentParticlesToCollect.Clear();
        var goal = game.Get<SpaceGoalFinder>().FindAround(star, WantedPay.Best).First(goal => goal.Star == star);
        player.FlyTo(goal.Place);
        var way = game.Get<GuidedWay>();
        way.LeadTo(goal);
        way.IsReached = true;
        game.Do(() => game.Get<ArrivalHint>().Find((Widget)game.Scene(SceneTypeEnum.UI).Find("QuestButton")!)!.Value.Begin());
        game.Play(5);
        Assert.True(game.FindWindow(WindowTypeEnum.SupernovaRemnantWindow).IsOpen);
    }
}
